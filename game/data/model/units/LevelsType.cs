namespace Game.Data.Model;

/// <summary>The level curves that <see cref="Levels"/> rows belong to.</summary>
public enum LevelsType
{
    UserExp = 1,
    UserMaxAp = 2,
    UserMaxFriend = 3,
    UnitExp = 11,
    UnitEvoExp = 12,
}
