namespace Server.Master;

/// <summary>A kind of unit, of the guild or against it.</summary>
sealed class Unit : IRecord
{
    const int FirstId = 1000000;

    public int id;
    public string name = "";
    public string description = "";
    public int is_monster;
    public int rare;

    /// <summary>Medals for one of it.</summary>
    public int sell;

    public int phylon;
    public int version;
    public int attribute;

    /// <summary>How many of its stones call it, or awaken it once.</summary>
    public int piece_num;

    // At the first level and at the highest.
    public int hp_def;
    public int hp_max;
    public int atk_def;
    public int atk_max;
    public int def_def;
    public int def_max;

    /// <summary>The equipment that it can become.</summary>
    public string m_eq_id = "";

    public int m_acommand_id1;
    public int m_acommand_id2;
    public int m_acommand_id3;
    public int m_acommand_id4;
    public int m_acommand_id5;
    public int m_pcommand_id1;
    public int m_pcommand_id2;
    public int m_pcommand_id3;

    /// <summary>Somebody whom players can call. The first day's battles have doubles, with low numbers.</summary>
    public bool IsHero => is_monster == 0 && id >= FirstId;

    public List<int> Commands => new List<int> { m_acommand_id1, m_acommand_id2, m_acommand_id3, m_acommand_id4, m_acommand_id5 }.FindAll(id => id != 0);

    public List<int> Passives => [m_pcommand_id1, m_pcommand_id2, m_pcommand_id3];

    public string GetKey() => id.ToString();
}
