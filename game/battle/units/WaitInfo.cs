namespace Game.Battle;

/// <summary>One of those who wait for their turn, as the look ahead sees it. Whoever is smaller goes first.</summary>
sealed class WaitInfo(long id, int level, int createIndex, float speed, Wait wait) : IComparable<WaitInfo>
{
    // Speed 100 takes about 100 steps to a turn.
    readonly float step = speed * 0.01f;

    public int CreateIndex => createIndex;

    public bool IsMoving => step > 0;

    public float Current { get; set; } = wait.Get();

    /// <summary>False if that changes nothing, because the step is too small to count.</summary>
    public bool Advance()
    {
        var before = Current;
        Current = (Current + step) / 100f * 100f;
        return Current > before;
    }

    /// <summary>This is how long it has waited by now.</summary>
    public void Keep() => wait.Set(Current);

    public int CompareTo(WaitInfo? other) => other == null ? -1 : Rank().CompareTo(other.Rank());

    (float, float, int, int, long) Rank() => (-Current, -speed, -level, -createIndex, id);
}
