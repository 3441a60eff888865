namespace Game.Data.Model;

/// <summary>A mana stone: the status it raises, and by how much at each build-up level.</summary>
public sealed class MasekiBase : IModel
{
    public string id = "";
    public int m_enchant_type;
    public int unit_type;
    public int rare;
    public int lv0, lv1, lv2, lv3, lv4, lv5, lv6, lv7, lv8, lv9, lv10, lv11, lv12, lv13, lv14, lv15;

    public string GetKey() => id;

    public List<int> MakeValueListByLevel() =>
        [lv0, lv1, lv2, lv3, lv4, lv5, lv6, lv7, lv8, lv9, lv10, lv11, lv12, lv13, lv14, lv15];
}
