namespace Game.Data.Battle.Tactical;

/// <summary>What states do to whoever is in them.</summary>
public static class Effect
{
    /// <summary>Those that change a value of the unit.</summary>
    public static readonly IReadOnlyList<Id> EffectiveToStatus = [Id.HPMax, Id.Attack, Id.Defense, Id.Speed, Id.CriPer, Id.CriDmg, Id.Move, Id.HitPer];

    public enum Id
    {
        HPDamage = 100,
        HPHealing = 101,

        HPMax = 500,
        Attack = 501,
        Defense = 502,
        Speed = 503,
        CriPer = 504,
        CriDmg = 505,
        Move = 506,
        CoolTime = 507,
        HitPer = 508,

        ForcingAIPlay = 1104,
        CanNotUseCommand = 1105,
        CanNotAction = 1300,
        OverHeat = 1700,
        CureInhibition = 1701,
        Shield = 1702,
        Barrier = 1703,
        Immunity = 1704,
    }
}
