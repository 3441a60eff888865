/*
 * Carries the placement, values, commands and rewards of one enemy as plain fields, keyed by id.
 * Only hit points need converting, through GetHp.
 */
namespace Game.Data.Model;

/// <summary>An enemy as it stands on a wave of a story stage.</summary>
public sealed class Monster : IModel
{
    public string id = "";
    public int m_quest_wave_map_id;
    public int px, py;
    public int m_card_id;
    public int ai_id, ai_condition, next_ai_id;
    public string name = "";
    public int scale;
    public int is_boss;
    public int object_type;
    public int lv;
    public string hp = "";          // as text: it may pass 32 bits
    public int atk, def, spd, cri_per, move;
    public int point, mana, exp, exp_evo, exp_card;
    public int m_acommand_id1, m_acommand_id2, m_acommand_id3, m_acommand_id4, m_acommand_id5;
    public int m_acommand_lv1, m_acommand_lv2, m_acommand_lv3, m_acommand_lv4, m_acommand_lv5;
    public int m_pcommand_id1, m_pcommand_id2, m_pcommand_id3;
    public int m_pcommand_lv1, m_pcommand_lv2, m_pcommand_lv3;
    public string def_status = "";
    public int m_drop_id;
    public int m_release_id;
    public int del_flg;

    public string GetKey() => id;

    /// <summary>
    /// Parses on each call and throws if the text is empty, as in a new object, or not a whole
    /// number. "3000000000" works here, though it exceeds the int maximum of 2147483647.
    /// </summary>
    public long GetHp() => long.Parse(hp);
}
