/*
 * Carries one line of the ranking, whose five units arrive as numbered fields and are gathered
 * into a list once the record has been read.
 */
namespace Game.Data.Model;

/// <summary>A player in the arena's ranking, with their five units.</summary>
public sealed class ArenaRankingData : IModel, IRecordHooks
{
    public string t_member_id = "";
    public string m_arena_id = "";
    public int point;
    public int rank;
    public int pic_id;
    public string name = "";
    public int lv;
    public string card_id1 = "", card_id2 = "", card_id3 = "", card_id4 = "", card_id5 = "";
    public int card_rare1, card_rare2, card_rare3, card_rare4, card_rare5;
    public int card_lv1, card_lv2, card_lv3, card_lv4, card_lv5;
    public int ace_card_id;

    /// <summary>
    /// Public fields are stored by default; this one is derived from the others and must stay out
    /// of the JSON.
    /// </summary>
    [NotStored] public List<RankingDataCharUnit> CardDataList = [];

    public string GetKey() => "0";

    /// <summary>
    /// Builds the list anew after each reading; a record made in code keeps an empty one.
    /// </summary>
    void IRecordHooks.OnAfterReading() => CardDataList =
    [
        new(card_id1, card_rare1, card_lv1),
        new(card_id2, card_rare2, card_lv2),
        new(card_id3, card_rare3, card_lv3),
        new(card_id4, card_rare4, card_lv4),
        new(card_id5, card_rare5, card_lv5),
    ];

    /// <summary>A unit; its id is 0 where a player sent fewer than five.</summary>
    public sealed class RankingDataCharUnit(string cardId, int rare, int lv)
    {
        /// <summary>
        /// An empty or unreadable id gives 0 instead of an exception.
        /// </summary>
        public readonly int id = int.TryParse(cardId, out var number) ? number : 0;
        public readonly int rare = rare;
        public readonly int lv = lv;
    }
}
