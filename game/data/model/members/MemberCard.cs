/*
 * Holds the state of one owned unit, keyed by its own id and not by m_card_id, which several owned
 * units may share. Clone gives a copy that can be changed freely.
 */
using Account = Game.Data.MemberAccount;

namespace Game.Data.Model;

/// <summary>A unit that a player owns.</summary>
public sealed class MemberCard : IModel
{
    public int id;
    public string t_member_id = "";
    public int m_card_id;
    public int rare;
    public int attribute;
    public int lv;
    public int lv_max;
    public int exp;
    public int exp_evo;
    public int limit_break_num;
    public int[] acommands = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1];    // levels, by the command's place in the unit's list
    public int[] pcommands = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1];
    public int price;
    public int soul_eq_flg;
    public string created = "1970-01-01 00:00:00";

    public string GetKey() => id.ToString();

    public bool IsOwnerYourself() => Account.IsMe(t_member_id);

    public MemberCard Clone()
    {
        // MemberwiseClone copies only the references to the arrays; without the two new arrays, a
        // level raised in the copy would rise in the source too.
        var copy = (MemberCard)MemberwiseClone();
        copy.acommands = [.. acommands];
        copy.pcommands = [.. pcommands];
        return copy;
    }
}
