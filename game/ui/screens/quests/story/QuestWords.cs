namespace Game.UI.Screens.Quests;

static class QuestWords
{
    /// <summary>An episode's number as texts write it, its name can follow directly.</summary>
    public static string NumberOf(QuestEpisode episode) =>
        episode.IsSub() ? TextManager.Get(TextId.QUEST_SUB_STORY) : TextManager.GetFormat(TextId.QUEST_EPISODE_NUMBER_F, episode.no);
}
