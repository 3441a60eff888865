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

    /// <summary>Plays a scene of the story again; "" for none.</summary>
    protected void PlayStory(string number) => StartRoutine(DemoScriptPlayer.Show(number));
}
