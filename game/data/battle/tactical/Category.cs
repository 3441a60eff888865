namespace Game.Data.Battle.Tactical;

/// <summary>The values of a unit that states change.</summary>
public enum Category
{
    HpMax = 1,
    Attack = 2,
    Defense = 3,
    Speed = 4,
    CriPer = 5,
    CriDmg = 6,
    Move = 7,
    HitPer = 8,
}
