namespace Game.UI.Screens.WorldBoss;

/// <summary>Somebody on the ranking: place, what the best attack was worth, who it is, and the score. The player's own line is gold.</summary>
public sealed class WorldBossRankingItem : Component
{
    public Text rankingText = null!;
    public Image Rank = null!;
    public UnitIconController iconParent = null!;
    public Text lvText = null!;
    public Text nameText = null!;
    public Text scoreText = null!;
    public SceneNode myImage = null!;
    public Button detailButton = null!;

    /// <param name="tellMore">Leads to the party; none for who has no score, or is looked at already.</param>
    public void SetData(WorldBossRanking.RankingList entry, bool isMine, Action? tellMore)
    {
        var hasPlace = entry is { ranking: > 0, score: > 0 };
        rankingText.Value = TextManager.GetFormat(TextId.WORLDBOSS_RANKING_ITEM_RANKING_TEXT, hasPlace ? entry.ranking : "-");
        Rank.Sprite = WorldBossSprites.OfRank(hasPlace ? entry.score_rank : 0);
        iconParent.UpdateItem(UICharacter.CreateForShow(entry.m_card_id));
        iconParent.HideLabel();
        lvText.Value = TextManager.GetFormat(TextId.WORLDBOSS_RANKING_ITEM_LV_TEXT, entry.lv);
        nameText.Value = entry.name;
        scoreText.Value = TextManager.GetFormat(TextId.WORLDBOSS_RANKING_ITEM_SCORE_TEXT, entry.score);
        myImage.Active = isMine;
        detailButton.Node.Active = tellMore != null;
        detailButton.SetButtonOnClick(tellMore);
    }
}
