/*
 * Fills one row of the ranking from one entry. RecordRankingWindow binds it to its scrolling list,
 * which passes the entry at the row's index to SetRecord.
 */
namespace Game.UI.Screens.Exploration;

/// <summary>A line in the ranking of explorers: whose party has come how far down.</summary>
public sealed class RecordPanel : Component
{
    public CommonIcon Icon = null!;
    public Text RankingText = null!;
    public Text NameText = null!;
    public Text LvText = null!;
    public Text FloorText = null!;

    /// <summary>Marks the player's own line.</summary>
    public SceneNode MyPanel = null!;

    public void SetRecord(ExplorationRanking entry)
    {
        Icon.CreateIcon(entry.m_card_id, ServerConst.ITEM_TYPE_CARD, 0);
        RankingText.Value = TextManager.GetFormat(TextId.EXPLORATION_RECORD_RANKING, entry.rank);
        NameText.Value = TextManager.GetFormat(TextId.EXPLORATION_RECORD_NAME, entry.name);
        LvText.Value = TextManager.GetFormat(TextId.EXPLORATION_RECORD_LV, entry.lv);
        FloorText.Value = TextManager.GetFormat(TextId.EXPLORATION_RECORD_FLOOR, entry.floor_no);
        // Compared as text, so the entry's id is written out first. It is set on each call, so a
        // row filled again with somebody else's entry loses the mark.
        MyPanel.Active = DatabaseUser.CreateAsMyAccount().GetMemberId() == $"{entry.t_member_id}";
    }
}
