namespace Server.Master;

/// <summary>When world bosses come, how strong they are, and what scores are worth.</summary>
sealed class WorldBossRule : IRecord
{
    public int id;

    /// <summary>How long a boss stays, and how long until the next one.</summary>
    public int days;
    public int rest_days;

    /// <summary>A day.</summary>
    public int attacks;

    public int atk;
    public int def;

    /// <summary>The score at which each rank begins.</summary>
    public List<int> score_ranks = [];

    /// <summary>Each with its own chance in percent.</summary>
    public List<Prize> prizes = [];

    public string GetKey() => id.ToString();
}
