namespace Game.Battle;

/// <summary>What somebody wants: a player's tap, a script's line or the AI's decision.</summary>
public abstract record Order
{
    /// <summary>Stand there; nothing is final yet.</summary>
    public sealed record Place(int Square) : Order;

    /// <summary>Stand where the chosen command reaches that square.</summary>
    public sealed record Approach(int Square) : Order;

    public sealed record Choose(int Command) : Order;

    /// <summary>Shows whom the command would hit there.</summary>
    public sealed record Preview(int Square) : Order;

    /// <summary>Ends the choice.</summary>
    public sealed record Aim(int Square) : Order;

    /// <summary>Ends it too.</summary>
    public sealed record Wait : Order;

    /// <summary>Answers a lost wave.</summary>
    public sealed record Continue : Order;

    /// <summary>At any time.</summary>
    public sealed record GiveUp : Order;
}

/// <summary>What a battle waits for.</summary>
public enum Question
{
    None,
    Turn,
    LostWave,
}
