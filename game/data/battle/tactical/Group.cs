namespace Game.Data.Battle.Tactical;

/// <summary>The kinds of state that a unit or a square can be in.</summary>
public static class Group
{
    /// <summary>States to be rid of. Where several are listed or tried, it is in this order.</summary>
    public static readonly IReadOnlyList<Id> BadStateList =
    [
        Id.Poison, Id.Palsy, Id.Sleep, Id.Stone, Id.Seal, Id.Confusion, Id.OverHeat, Id.Blind, Id.Slow, Id.Burn, Id.Stun, Id.CureInhibition,
    ];

    public static readonly IReadOnlyList<Id> BuffList =
    [
        Id.AutoHeal, Id.HPMaxUp, Id.ATKUp, Id.DEFUp, Id.SPDUp, Id.CRIPUp, Id.CRIDUp, Id.MOVUp, Id.Shield, Id.Barrier, Id.Immunity,
    ];

    public static readonly IReadOnlyList<Id> DebuffList =
        [Id.HPMaxDown, Id.ATKDown, Id.DEFDown, Id.SPDDown, Id.CRIPDown, Id.CRIDDown, Id.MOVDown];

    /// <summary>What players see of a unit's states, in this order.</summary>
    public static readonly IReadOnlyList<Id> DisplayTargetOfCharacter =
        [.. BadStateList.Concat(BuffList).Concat(DebuffList).Order()];

    /// <summary>Whoever is in one of these lets its turn pass, and joins no chain.</summary>
    public static readonly IReadOnlyList<Id> CanNotActionList = [Id.Stone, Id.Sleep, Id.Palsy, Id.Stun];

    public enum Id
    {
        NotSet = 0,

        Poison = 100,
        Palsy = 101,
        Sleep = 102,
        Stone = 103,
        Seal = 104,
        Confusion = 105,
        Blind = 106,
        Slow = 107,
        Burn = 108,
        Stun = 109,
        AutoHeal = 110,
        OverHeat = 111,
        CureInhibition = 112,
        Shield = 113,
        Barrier = 114,
        Immunity = 115,

        HPMaxUp = 200,
        ATKUp = 201,
        DEFUp = 202,
        SPDUp = 203,
        CRIPUp = 204,
        CRIDUp = 205,
        MOVUp = 206,

        HPMaxDown = 300,
        ATKDown = 301,
        DEFDown = 302,
        SPDDown = 303,
        CRIPDown = 304,
        CRIDDown = 305,
        MOVDown = 306,
        HitPerDown = 307,

        StateAdditionToGroundInRange1 = 1000,
        StateAdditionToGroundInRange2 = 1001,
        Passive = 1002,
        OnGround = 1003,
    }

    public static bool IsLimitByTimes(Id group) => group == Id.Barrier;
}
