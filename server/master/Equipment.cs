namespace Server.Master;

/// <summary>A kind of equipment.</summary>
sealed class Equipment : IRecord
{
    public const int ManaStone = 4;

    public string id = "";
    public string name = "";
    public int eq_category;
    public int eq_type;
    public int eq_kind;
    public int rare;
    public int rank;
    public int attribute;
    public int m_pcommand_id;

    // When it is new, and at the highest build-up.
    public int hp_def;
    public int hp_max;
    public int atk_def;
    public int atk_max;
    public int def_def;
    public int def_max;

    public string GetKey() => id;
}
