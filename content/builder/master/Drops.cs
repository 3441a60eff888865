using Game.Data;

namespace Builder.Master;

/// <summary>What enemies leave behind: the server draws from it, the game knows only its number.</summary>
public sealed class DropTable : IModel
{
    public int id;
    public string name = "";
    public List<Prize> prizes = [];

    public string GetKey() => id.ToString();
}

/// <summary>One thing that may be drawn.</summary>
public sealed class Prize
{
    public int item_type, item_id, item_num;

    /// <summary>For drops in percent, for a lottery beside the other prizes' weights.</summary>
    public int weight;
}

sealed class Drops(Tables tables, Rewards rewards)
{
    public void Read(Node file)
    {
        foreach (var (name, prizes) in file.Entries)
            tables.Add(new DropTable { id = tables.All<DropTable>().Count() + 1, name = name.Text, prizes = Prizes(prizes) }, name);
    }

    public int Find(Node name) => tables.Find<DropTable>(name, table => table.name)?.id ?? 0;

    /// <summary>Each prize with its weight: "金幣 500: 30".</summary>
    public List<Prize> Prizes(Node source) => [.. source.Entries.Select(entry =>
    {
        var (type, id, number) = rewards.Read(entry.Key);
        return new Prize { item_type = type, item_id = id, item_num = number, weight = entry.Value.Number };
    })];
}
