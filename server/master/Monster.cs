/*
 * Holds one enemy row of the game's data as plain fields that deserialization fills, with no logic
 * beyond its key. Fields absent from the JSON keep their defaults: zero, or the texts given here.
 */
namespace Server.Master;

/// <summary>An enemy on its square.</summary>
sealed class Monster : IRecord
{
    public string id = "";
    public int px;
    public int py;
    public int m_card_id;
    public int ai_id;
    public int ai_condition;
    public int next_ai_id;
    public string name = "";
    public int scale;
    public int is_boss;
    public int object_type;
    public int lv;
    public string hp = "0";
    public int atk;
    public int def;
    public int spd;
    public int cri_per;
    public int move;

    // What it leaves: coins, mana, and experience for the player's rank and units.
    public int point;
    public int mana;
    public int exp;
    public int exp_evo;
    public int exp_card;

    public int m_acommand_id1, m_acommand_id2, m_acommand_id3, m_acommand_id4, m_acommand_id5;
    public int m_acommand_lv1, m_acommand_lv2, m_acommand_lv3, m_acommand_lv4, m_acommand_lv5;
    public int m_pcommand_id1, m_pcommand_id2, m_pcommand_id3;
    public int m_pcommand_lv1, m_pcommand_lv2, m_pcommand_lv3;
    public string def_status = "";
    public int m_drop_id;

    /// <summary>
    /// The text is used as it stands: a lookup by number matches only an id in plain decimal, so 7
    /// doesn't find "007".
    /// </summary>
    public string GetKey() => id;
}
