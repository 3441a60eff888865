namespace Server.Master;

/// <summary>What levels take and give.</summary>
sealed class Curves(MasterTable<Level> levels)
{
    const int UserExp = 1;
    const int UserMaxAp = 2;
    const int UserMaxFriend = 3;
    const int UnitExp = 11;
    const int UnitEvoExp = 12;

    readonly Lazy<Dictionary<int, List<Level>>> curves = new(() =>
        levels.All.GroupBy(level => level.type).ToDictionary(curve => curve.Key, curve => curve.OrderBy(level => level.param1).ToList()));

    /// <summary>The level that so much experience makes.</summary>
    public int RankAt(int exp) => LevelAt(UserExp, exp);

    public int HighestRank => curves.Value[UserExp][^1].param1;

    public int RankBegins(int rank) => Value(UserExp, rank);

    public int ActPoints(int rank) => Value(UserMaxAp, rank);

    public int Friends(int rank) => Value(UserMaxFriend, rank);

    public int UnitLevelAt(int exp) => LevelAt(UnitExp, exp);

    public int UnitLevelBegins(int level) => Value(UnitExp, level);

    /// <summary>What a unit must have learned to rise to that rarity.</summary>
    public int Evolution(int rarity) => Value(UnitEvoExp, rarity);

    int LevelAt(int type, int exp) => curves.Value[type].Last(level => level.param2 <= exp).param1;

    // Beyond its end a curve stays where it is.
    int Value(int type, int level) => curves.Value[type].Last(point => point.param1 <= Math.Max(level, 1)).param2;
}
