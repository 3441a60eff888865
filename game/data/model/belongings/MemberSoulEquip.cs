namespace Game.Data.Model;

/// <summary>A piece of soul equipment that a player owns.</summary>
public sealed class MemberSoulEquip : IModel
{
    public string id = "";
    public string t_member_id = "";
    public string m_eq_id = "";
    public string t_member_card_id = "";        // who wears it
    public int lv;
    public int lv_max;
    public int command_lv;
    public int set_command_no;
    public int price;
    public int lock_flg;
    public int piece;
    public string created = "1970-01-01 00:00:00";

    public string GetKey() => id;
}
