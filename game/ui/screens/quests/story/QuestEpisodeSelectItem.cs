namespace Game.UI.Screens.Quests;

/// <summary>An episode on the map: its station, the trail that leads to it, and its name, or what opens it.</summary>
public sealed class QuestEpisodeSelectItem : Component
{
    public SceneNode LeftRouteImage = null!, RightRouteImage = null!;
    public Text EpisodeNumberText = null!;
    public Text EpisodeNameText = null!;
    public Button TouchAreaButton = null!;
    public SceneNode StandPointObj = null!;
    public Image StatusIcon = null!;

    public QuestEpisode Episode { get; private set; } = null!;

    /// <summary>Whether the trail comes from the left; whoever walks it looks to the right.</summary>
    public bool IsOnRight { get; private set; }

    /// <param name="index">The episode's place on the trail.</param>
    public void Setup(QuestEpisode episode, int index, Action<QuestEpisodeSelectItem> select)
    {
        (Episode, IsOnRight) = (episode, index % 2 == 1);
        (RightRouteImage.Active, LeftRouteImage.Active) = (IsOnRight, index > 0 && !IsOnRight);
        if (!episode.CanSelect())
        {
            EpisodeNameText.Value = TextManager.GetFormat(TextId.QUEST_EPISODE_NAME_F, episode.no - 1);
            return;
        }
        EpisodeNumberText.Value = QuestWords.NumberOf(episode);
        EpisodeNameText.Value = episode.name;
        StatusIcon.Show(StatusOf(episode));
        TouchAreaButton.SetButtonOnClick(() => select(this));
    }

    static QuestStatus StatusOf(QuestEpisode episode) => episode switch
    {
        _ when episode.HasNewStage() => QuestStatus.New,
        _ when episode.IsCompletedAll() => QuestStatus.Complete,
        _ when episode.IsCompletedNormalOrHard() => QuestStatus.ClearGold,
        _ when episode.IsClearedAllNormal() => QuestStatus.Clear,
        _ => QuestStatus.None,
    };
}
