namespace Game.Data.Model;

/// <summary>The equipment that is sold as soon as a battle brings it: a switch for each rank, by rarity.</summary>
public sealed class AutoSaleConfig : IModel
{
    public List<int>? common;
    public List<int>? rare;
    public List<int>? legend;

    public string GetKey() => "AutoSaleConfig";
}
