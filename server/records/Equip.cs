namespace Server.Records;

/// <summary>A piece of equipment that the player owns.</summary>
sealed class Equip : IRecord
{
    public string id = "";
    public string t_member_id = "";
    public string m_eq_id = "";
    public int eq_category;
    public int eq_type;
    public int eq_kind;
    public int rare;
    public int rank;
    public int enh_num;
    public int reset_num;
    public int reset_max_num;
    public int reset_item_id;
    public int reset_item_num;

    /// <summary>Who wears it; empty for nobody.</summary>
    public string t_member_card_id = "";

    public int lock_flg;
    public int position;
    public int price;
    public int enh_mana;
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

    public string created = "";

    public string GetKey() => id;
}
