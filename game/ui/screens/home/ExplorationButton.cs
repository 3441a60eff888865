using Game.UI.Screens.Exploration;

namespace Game.UI.Screens.Home;

/// <summary>The way to those who explore: how much they have sent home already, and when more comes.</summary>
public sealed class ExplorationButton : BatchButton
{
    const int MostWaiting = 10;

    DateTime? since;
    int shownMinute = -1;

    /// <param name="dateString">Since when they have been away; "" while nobody is.</param>
    public void SetExplorationBatch(string dateString)
    {
        since = dateString == "" ? null : dateString.ToFormattedTime();
        shownMinute = -1;
        Refresh();
    }

    protected override void FrameStep() => Refresh();

    void Refresh()
    {
        var away = since is { } start ? ServerSyncTime.Instance!.DateTimeNow - start : TimeSpan.Zero;
        if ((int)away.TotalMinutes == shownMinute)
            return;
        shownMinute = (int)away.TotalMinutes;
        var waiting = Math.Clamp((int)(away - ExplorationTime.Delivery).TotalHours / ExplorationTime.HoursBetween, 0, MostWaiting);
        SetBatchNum(waiting);
        text = since != null && waiting < MostWaiting
            ? ExplorationTime.Write(
                TimeSpan.FromHours(ExplorationTime.HoursBetween * (waiting + 1)) + ExplorationTime.Delivery - away, TextId.HOME_EXPLORATION_TIME_H_MM, TextId.HOME_EXPLORATION_TIME_MM)
            : TextManager.Get(TextId.HOME_BUTTON_EXPLORATION);
    }
}
