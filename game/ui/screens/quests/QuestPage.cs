using Game.Net.Api.Questj;
using Game.Story;

namespace Game.UI.Screens.Quests;

/// <summary>Base of the pages on the way into a quest. All of them have the music of adventure.</summary>
public abstract class QuestPage : BasePagePrefab
{
    protected static QuestSelectionData Selection => DataStorageWhenChangeScenePrefab.Instance!.QuestSelection;

    protected static QuestDataStorage Quests => DataStorageWhenChangeScenePrefab.Instance!.Quest;

    public override IEnumerator? DidShow()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.ADVANCED);
        return null;
    }

    /// <summary>A new day or week opens events again, also for whoever has not come home since.</summary>
    protected static IEnumerator RenewEvents()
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

    /// <summary>Plays a scene of the story again; "" for none.</summary>
    protected void PlayStory(string number) => StartRoutine(DemoScriptPlayer.Show(number));
}
