using Game.Net.Api.Entryj;

namespace Game.Net;

/// <summary>Makes this machine known at the gateway, if it isn't yet, and a new player at the game server.</summary>
public static class TemporaryRegistration
{
    /// <summary>Says whether it worked. After a failure the player has been told, and may try again.</summary>
    public static void Execute(Action<bool> onFinished)
    {
        if (!Authentication.Instance!.ShouldSignUp)
            Enter(onFinished);
        else
            Authentication.Instance.Execute(hasSucceeded =>
            {
                if (hasSucceeded)
                    Enter(onFinished);
                else
                    onFinished(false);
            });
    }

    static void Enter(Action<bool> onFinished) =>
        Entry.Request.Fetch(ResponseHandling<Entry.Response>.Create(
            _ => onFinished(true),
            _ => MessageDialogCanvas.Create().ShowSubmitDialog(TextManager.Get(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED), _ => onFinished(false))));
}
