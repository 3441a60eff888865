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

    /// <summary>Act points for each of them.</summary>
    public int act;

    /// <summary>The scene before the first attack.</summary>
    public int story_no;

    public int atk;
    public int def;

    /// <summary>Percent of the attack that come to it with each round of the boss's commands.</summary>
    public int fury;

    /// <summary>The score at which each rank begins.</summary>
    public List<int> score_ranks = [];

    /// <summary>Each with its own chance in percent.</summary>
    public List<Prize> prizes = [];

    /// <summary>For each rank that the player's best score has reached, when the boss has gone.</summary>
    public Prize reward = new();

    public string GetKey() => id.ToString();
}
