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

    public string GetKey() => id;
}
