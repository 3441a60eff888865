namespace Game.Data.Model;

/// <summary>What a chain attack does to those it strikes.</summary>
public static class ChainAttackType
{
    public const int KNOCK_BACK = 0;
    public const int THROUGH = 1;
}

/// <summary>The parts in a chain pattern; a square's own number is added to its part's.</summary>
public static class ChainPositionType
{
    public const int NONE = 0;
    public const int TARGERT = 1000;
    public const int EXECUTOR = 2000;
    public const int HELPER = 3000;

    /// <summary>Numbers that belong to each part.</summary>
    public const int CHECK_TYPE_RANGE = 1000;
}

/// <summary>The side of the target that a chain attack needs.</summary>
public static class ChainTargetDirectionType
{
    public const int NONE = 0;
    public const int BACK = 1;
    public const int FRONT = 2;
}
