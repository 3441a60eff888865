namespace Server.Master;

/// <summary>Things of which chance picks some.</summary>
sealed class PrizePool : IRecord
{
    public int id;
    public List<Prize> prizes = [];

    /// <summary>Each prize comes as often as its weight beside all others says.</summary>
    public Prize Draw(Random random)
    {
        var left = random.Next(prizes.Sum(prize => prize.weight));
        return prizes.First(prize => (left -= prize.weight) < 0);
    }

    public string GetKey() => id.ToString();
}
