namespace Game.Production;

/// <summary>
/// The numbered places of a production, by what stands in them. A bank's next places follow its first one:
/// <c>EFFECT + 7</c> is the eighth effect.
/// </summary>
public enum ObjectListID
{
    /// <summary>Who acts.</summary>
    ATTACKER = 0,

    /// <summary>Partners and further characters.</summary>
    HELPER = 1,

    /// <summary>The square at which the action is aimed.</summary>
    BASEPOINT = 41,
    TARGET = 42,
    EFFECT = 92,
    PARTICLE = 192,

    /// <summary>Centres to turn things around, and other helpers without a picture.</summary>
    OTHER = 292,
    GROUND = 342,

    /// <summary>Damage that belongs to no production.</summary>
    TEMPORARY = 352,

    /// <summary>Characters whom the action doesn't concern.</summary>
    NON_TARGET = 353,
    MANA = 383,
    COIN = 583,
    WORLD_BOSS_MEMBER = 603,
    SYSTEM = 653,

    /// <summary>No place: what is made for it is only shown.</summary>
    MAX = 654,

    /// <summary>Beyond the table: nothing can be kept here.</summary>
    ITEM = 783,
}

/// <summary>How many places each bank has.</summary>
public static class ObjectListIDBankMax
{
    public const int HELPER = 40;
    public const int TARGET = 50;
    public const int EFFECT = 100;
    public const int PARTICLE = 100;
    public const int OTHER = 50;
    public const int GROUND = 10;
    public const int NON_TARGET = 30;
}
