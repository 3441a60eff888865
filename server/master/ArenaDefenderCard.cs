/*
 * Holds one unit of an arena opponent, keyed by its own id, not the opponent's.
 */
namespace Server.Master;

/// <summary>A unit of an opponent.</summary>
sealed class ArenaDefenderCard : IRecord
{
    public int id;
    public int t_arena_defender_id;
    public int no;
    public int m_card_id;
    public int rare;
    public int lv;
    public int limit_break_num;

    public string GetKey() => id.ToString();
}
