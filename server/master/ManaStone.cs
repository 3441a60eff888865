namespace Server.Master;

/// <summary>How much an enchantment is worth at each of its levels.</summary>
sealed class ManaStone : IRecord
{
    public string id = "";
    public int m_enchant_type;
    public int rare;
    public int lv0;
    public int lv15;

    public string GetKey() => id;
}
