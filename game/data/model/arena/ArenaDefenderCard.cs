/*
 * Plain values of one unit, keyed by its own id and not by its defender.
 */
namespace Game.Data.Model;

/// <summary>A unit of a defender.</summary>
public sealed class ArenaDefenderCard : IModel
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
