namespace Game.Battle;

/// <summary>What passive effects come to for one unit, or for one unit against another.</summary>
public sealed class PassiveEffect : IPassiveEffect
{
    readonly int[] sums = new int[(int)Sum.HasElementAdvantageAll + 1];

    public PassiveEffect() => Reset();

    /// <summary>The values that passive effects change. Ratios are percent of what is normal, and begin at 100.</summary>
    public enum Sum
    {
        Atk,
        Def,
        Spd,
        AtkRatio,
        DefRatio,
        SpdRatio,
        CriPer,
        CriPerFixed,
        CriDamage,
        CriDamageRatio,
        Move,
        SendDamage,
        ReceiveDamage,
        CriticalReceiveDamage,
        DefRatioThrough,
        CureActive,
        CurePassive,
        DefStatus,
        InvalidDamage,
        InvalidFatalDamage,
        Endure,
        Avoid,
        KeepSleep,
        KeepConfusion,
        IgnoreShield,
        HasElementAdvantageAll,
    }

    public int Atk => this[Sum.Atk];

    public int Def => this[Sum.Def];

    public int Spd => this[Sum.Spd];

    public int AtkRatio => this[Sum.AtkRatio];

    public int DefRatio => this[Sum.DefRatio];

    public int SpdRatio => this[Sum.SpdRatio];

    public int CriPer => this[Sum.CriPer];

    public int CriPerFixed => this[Sum.CriPerFixed];

    public int CriDamage => this[Sum.CriDamage];

    public int CriDamageRatio => this[Sum.CriDamageRatio];

    public int Move => this[Sum.Move];

    /// <summary>The next damage does nothing.</summary>
    public bool InvalidDamage => this[Sum.InvalidDamage] > 0;

    /// <summary>The next blow that would kill does nothing.</summary>
    public bool InvalidFatalDamage => this[Sum.InvalidFatalDamage] > 0;

    /// <summary>The next blow that would kill leaves 1 HP.</summary>
    public bool Endure => this[Sum.Endure] > 0;

    /// <summary>Attacks miss.</summary>
    public bool Avoid => this[Sum.Avoid] > 0;

    /// <summary>The unit has the better element, whatever the other's.</summary>
    public bool HasElementAdvantageAll => this[Sum.HasElementAdvantageAll] > 0;

    public int this[Sum sum]
    {
        get => sums[(int)sum];
        set => sums[(int)sum] = value;
    }

    public void Reset()
    {
        Array.Clear(sums);
        this[Sum.AtkRatio] = this[Sum.DefRatio] = this[Sum.SpdRatio] = this[Sum.CriDamageRatio] = 100;
        this[Sum.CriPerFixed] = -1;
    }
}
