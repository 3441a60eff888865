namespace Game.Battle;

/// <summary>One passive effect that waits for its moment.</summary>
public sealed class ExecutePassiveData
{
    public required Character Owner { get; init; }

    public Character? Opponent { get; init; }

    public required Character Target { get; init; }
}
