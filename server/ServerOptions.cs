namespace Server;

/// <summary>What a server is started with.</summary>
public sealed class ServerOptions
{
    /// <summary>Where accounts and players are kept.</summary>
    public required string DataFolder { get; init; }

    /// <summary>What the content builder made: master data, bundles and the players that new ones are copied from.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>0 takes any free port.</summary>
    public int Port { get; init; }

    public NewPlayer NewPlayer { get; init; } = NewPlayer.Ready;

    /// <summary>How long a log-in lasts.</summary>
    public TimeSpan TokenLifetime { get; init; } = TimeSpan.FromHours(12);

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Draws lotteries, drops and chances.</summary>
    public Random Random { get; init; } = Random.Shared;

    public Action<string> Log { get; init; } = Console.Error.WriteLine;
}

/// <summary>Where a new player begins.</summary>
public enum NewPlayer
{
    /// <summary>At the beginning of the tutorial.</summary>
    New,

    /// <summary>Past it, with units, items and open quests.</summary>
    Ready,

    /// <summary>With everybody in the guild, strong enough for the world boss and the arena's best.</summary>
    Master,
}
