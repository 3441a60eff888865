namespace Game.Data.Battle.Tactical;

/// <summary>Whom a state acts on, seen from its holder.</summary>
public static class Target
{
    public enum Id
    {
        Teki = 1,
        Mikata = 2,
        Self = 3,
        MikataLowestHPPer = 4,
        MikataWithInRange1 = 10,
        TekiWithInRange1 = 11,
        MikataWithInRange2 = 12,
        TekiWithInRange2 = 13,
    }
}
