namespace Server.Records;

/// <summary>A unit that has become a piece of equipment.</summary>
sealed class SoulEquip : IRecord
{
    public string id = "";
    public string t_member_id = "";
    public string m_eq_id = "";

    /// <summary>Who wears it; empty for nobody.</summary>
    public string t_member_card_id = "";

    public int lv = 1;
    public int lv_max;
    public int command_lv = 1;
    public int set_command_no;
    public int price;
    public int lock_flg;
    public int piece;
    public string created = "";

    public string GetKey() => id;
}
