namespace Server.Master;

/// <summary>How far a unit of a rarity can grow, and what it is worth.</summary>
sealed class RarityRule : IRecord
{
    public int rare;
    public int lv_max;

    /// <summary>Levels that each awakening adds to that.</summary>
    public int lv_awakening;

    public int price;

    public string GetKey() => rare.ToString();
}
