using Game.Data;

namespace Builder.Master;

/// <summary>Things to draw from. The server does so; the game knows only the number.</summary>
public abstract class PrizePool : IModel
{
    public int id;
    public string name = "";
    public List<Prize> prizes = [];

    public string GetKey() => id.ToString();
}

/// <summary>What enemies leave behind: each prize has a chance of its own, in percent.</summary>
public sealed class DropTable : PrizePool;

/// <summary>What a lottery holds: a prize's weight counts beside those of the others.</summary>
public sealed class LotteryPool : PrizePool;

/// <summary>One thing that may be drawn.</summary>
public sealed class Prize
{
    public int item_type, item_id, item_num;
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

    /// <summary>The same prizes, some of them with another weight.</summary>
    public List<Prize> Prizes(Node source, Node? raised)
    {
        var others = raised == null ? [] : Prizes(raised);
        return [.. Prizes(source).Select(prize => others.Find(other => (other.item_type, other.item_id) == (prize.item_type, prize.item_id)) ?? prize)];
    }
}
