/*
 * Keys a ranked player's deck by boss, run and member in that order, so that decks of other
 * players or other runs get keys of their own.
 */
namespace Game.Data.Model;

/// <summary>The deck of a player in the ranking.</summary>
public sealed class WorldBossRankingDeck : IModel
{
    public string m_world_boss_id = "";
    public int battle_count;
    public string t_member_id = "0";
    public DeckCard[] deck_cards = [];

    public static string CreateKey(string worldBossId, int battleCount, string memberId) =>
        $"{worldBossId}_{battleCount}_{memberId}";

    public string GetKey() => CreateKey(m_world_boss_id, battle_count, t_member_id);

    public sealed class DeckCard
    {
        public int m_card_id, rare, lv;
    }
}
