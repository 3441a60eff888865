namespace Server.Records;

/// <summary>A unit that the player owns.</summary>
sealed class Card : IRecord
{
    public int id;
    public string t_member_id = "";
    public int m_card_id;
    public int rare;
    public int attribute;
    public int lv = 1;
    public int lv_max;
    public int exp;
    public int exp_evo;
    public int limit_break_num;

    /// <summary>Levels of the unit's commands and passive skills, by their places in its lists.</summary>
    public int[] acommands = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1];
    public int[] pcommands = [1, 1, 1, 1, 1, 1, 1, 1, 1, 1];

    public int price;
    public int soul_eq_flg;
    public string created = "";

    public string GetKey() => id.ToString();
}
