namespace Game.Data.Model;

/// <summary>Something that stands on a battle map and acts or blocks.</summary>
public sealed class Gimmick : IModel
{
    public int id;                  // the thousands are its family
    public int m_card_id;
    public int gimmick_type;
    public string name = "";
    public string description_s = "";
    public string description_s_color = "000000";
    public int scale;
    public int hp, atk, def, spd, cri_per, crid_damage;
    public int geo;                 // percent that its ground adds
    public int m_acommand_id1, m_acommand_id2, m_acommand_id3, m_acommand_id4, m_acommand_id5;
    public int m_pcommand_id1, m_pcommand_id2, m_pcommand_id3;
    public int def_status;

    public string GetKey() => id.ToString();
}
