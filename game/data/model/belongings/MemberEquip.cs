namespace Game.Data.Model;

/// <summary>A piece of equipment that a player owns.</summary>
public sealed class MemberEquip : IModel
{
    public string id = "";
    public string t_member_id = "";
    public string m_eq_id = "";
    public int eq_category, eq_type, eq_kind;
    public int rare;
    public int rank;
    public int enh_num;
    public int reset_num, reset_max_num, reset_item_id, reset_item_num;
    public string t_member_card_id = "";        // who wears it
    public int pop;
    public int lock_flg;
    public int position;
    public int price;
    public int enh_mana;                        // what the next enhancement costs
    public string enh_rate = "";
    public string premium_enh_rate = "";
    public int enchant_type_base;

    // One entry a slot in each of these.
    public List<int> enchant_types = [];
    public List<int> enchant_values = [];
    public List<int> enchant_enh_nums = [];
    public int enchant_enh_max_num;
    public List<int> enchant_enh_item_ids = [];
    public List<int> enchant_enh_item_nums = [];

    public string created = "1970-01-01 00:00:00";

    public string GetKey() => id;
}
