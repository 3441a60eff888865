namespace Game.UI.Screens.Home;

/// <summary>The way to the arena: whether it is open, and how often one can still fight there.</summary>
public sealed class ArenaButton : BatchButton
{
    /// <summary>In seconds; battle points come back with the hours.</summary>
    const double Between = 1;

    ArenaButtonText? arena;
    double next;

    /// <summary>Only who has come far enough for events sees it.</summary>
    public void UpdateButton()
    {
        arena = DatabaseUser.CreateAsMyAccount().GetOrNull<ArenaButtonText>("0");
        SetActive(arena is { IsDispButton: true } && DataStorageWhenChangeScenePrefab.Instance!.Quest.IsPlayableEvent());
        next = 0;
    }

    protected override void FrameStep()
    {
        if (arena == null || Live.Clock.RealTime < next)
            return;
        next = Live.Clock.RealTime + Between;
        switch (arena.arena_open)
        {
            case ArenaButtonText.IN_SESSION:
                var me = MemberData.CreateMine();
                me.ReloadBpNow();
                SetBatchNum(me.BpNow);
                break;
            case ArenaButtonText.NOT_HELD when arena.IsResult:
                SetBatchMark(isShown: true);
                break;
            case ArenaButtonText.IN_PREPARATION:
                SetBatchText(TextManager.Get(TextId.PREPARATION));
                break;
            case ArenaButtonText.DURING_AGGREGATION:
                SetBatchText(TextManager.Get(TextId.AGGREGATE));
                break;
            default:
                SetBatchNum(0);
                break;
        }
    }
}
