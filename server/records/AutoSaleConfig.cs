namespace Server.Records;

/// <summary>The equipment that is sold as soon as a battle brings it: a switch for each rank, by rarity.</summary>
sealed class AutoSaleConfig : IRecord
{
    public List<int> common = [0, 0, 0, 0, 0];
    public List<int> rare = [0, 0, 0, 0, 0];
    public List<int> legend = [0, 0, 0, 0, 0];

    public string GetKey() => "AutoSaleConfig";
}
