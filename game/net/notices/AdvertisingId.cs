using Game.Net.Api.Adj;

namespace Game.Net;

/// <summary>Tells the server by which id advertisers know the player, where there is one.</summary>
public static class AdvertisingId
{
    /// <summary>Waits so many seconds at most; what the system answers later is told all the same.</summary>
    public static IEnumerator SendToServer(double seconds)
    {
        var answer = Live.Device.AskAdvertisingId().Then(static answer =>
        {
            if (answer.Result is { Length: > 0 } id)
                SettingId.Request.Fetch(id);
        });
        var end = Live.Clock.RealTime + seconds;
        yield return Delay.Until(() => answer.IsDone || Live.Clock.RealTime >= end);
    }
}
