using Game.Net.Api.Questj;

namespace Game.UI.Screens.Quests;

/// <summary>
/// Base of the pages that show events. A new day or week opens them again, also for whoever has not come home since, or
/// still looks at them.
/// </summary>
public abstract class QuestEventPage : QuestPage
{
    readonly ServerDay day = new();

    protected override IEnumerator StartScene()
    {
        yield return RenewEvents();
        day.Begin();
        ShowEvents();
    }

    protected abstract void ShowEvents();

    protected override void FrameStep()
    {
        if (day.IsOver && Pages.NowSceneObject == this && Pages.IsEnableSceneControl && !MinimumProgressDisplay.IsRunning)
            StartRoutine(StartScene());
    }

    static IEnumerator RenewEvents()
    {
        if (!HomeAPIChecker.Instance!.IsDue)
            yield break;
        yield return Connection.Wait<Sp.Response>(Sp.Request.Fetch, out var events);
        if (!events.HasSucceeded)
            yield break;
        QuestProgressMapper.MapAll();
        if (Selection.Event.Event is { } chosen)
            Selection.Event.Event = Quests.SelectById<Event>(chosen.id) ?? chosen;
    }
}
