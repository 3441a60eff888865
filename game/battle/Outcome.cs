namespace Game.Battle;

/// <summary>What one action did: decided, applied, and not shown yet.</summary>
public sealed class Outcome
{
    public Character? Executor;

    /// <summary>Acts in place of an executor.</summary>
    public GimmickBase? Gimmick;

    public Character_command? Command;

    /// <summary>The passive skill that acts; <c>DEFAULT</c> for a command.</summary>
    public PassiveSkill.EEffectType Passive;

    /// <summary>0: the executor's; 1 to 10: its partners', by chain type.</summary>
    public List<Result.Command>[] Results = [];

    /// <summary>In the order in which they were applied.</summary>
    public List<Hit> Hits = [];

    /// <summary>Those that came.</summary>
    public List<(Character On, State State)> States = [];

    /// <summary>Where knock-backs and run-throughs take units after the show.</summary>
    public Dictionary<Character, int> Moves = [];

    /// <summary>The square at which it was aimed.</summary>
    public int Aim;

    public bool IsSpecial, IsChain, IsCharging;
}

/// <summary>One number over one head.</summary>
public readonly record struct Hit(
    Character? By, Character On, HitKind Kind, long Amount, bool IsCritical = false, bool IsMiss = false, bool IsStrong = false, bool IsWeak = false);

public enum HitKind
{
    Damage = 1,
    Cure = 2,
    CoolTime = 3,
}
