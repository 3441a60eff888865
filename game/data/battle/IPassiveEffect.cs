namespace Game.Data;

/// <summary>The sum of the passive effects that change a unit's status. Without any, ratios are 100 and the rest is 0.</summary>
public interface IPassiveEffect
{
    int Atk { get; }

    int Def { get; }

    int Spd { get; }

    int AtkRatio { get; }

    int DefRatio { get; }

    int SpdRatio { get; }

    int CriPer { get; }

    /// <summary>The critical rate that holds whatever else there is; -1 for none.</summary>
    int CriPerFixed { get; }

    int CriDamage { get; }

    int CriDamageRatio { get; }

    int Move { get; }
}
