/*
 * Describes one kind of equipment as plain fields, keyed by an id that is already text. The six
 * statuses appear in two parallel sets, _def and _max, so a new status needs a field in both.
 */
namespace Game.Data.Model;

/// <summary>A kind of equipment.</summary>
public sealed class Equipment : IModel
{
    public string id = "";
    public int pic_id;
    public int eq_category;
    public int eq_type;
    public int eq_kind;
    public int rare;
    public string name = "";
    public int rank;
    public int hp_def, atk_def, def_def, spd_def, cri_per_def, cri_damage_def;      // before any build-up
    public int hp_max, atk_max, def_max, spd_max, cri_per_max, cri_damage_max;      // at the highest build-up
    public int move;
    public int sort;
    public int phylon;
    public int attribute;
    public int m_pcommand_id;
    public List<int> enchant = [];

    public string GetKey() => id;
}
