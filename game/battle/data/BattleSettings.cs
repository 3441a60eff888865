namespace Game.Battle;

/// <summary>How the player wants to watch and lead a battle.</summary>
public sealed class BattleSettings
{
    bool isAuto, isSkipProduction;
    int repeatType = MainLocalSaveData.BATTLE_REPEAT_TYPE_OFF;
    int battleSpeed = 1;

    /// <summary>Somebody has changed one of them. The battle's scene keeps them for the next battle.</summary>
    public event Action? Changed;

    /// <summary>The party fights by itself.</summary>
    public bool IsAuto
    {
        get => isAuto;
        set => Change(ref isAuto, value);
    }

    public int RepeatType
    {
        get => repeatType;
        set => Change(ref repeatType, value);
    }

    /// <summary>The fastest battles leave productions out, whatever the player has chosen.</summary>
    public bool IsSkipProduction
    {
        get => IsForcedSkipProduction || isSkipProduction;
        set => Change(ref isSkipProduction, value);
    }

    public bool IsForcedSkipProduction => battleSpeed >= MainLocalSaveData.BATTLE_SPEED_MAX;

    /// <summary>1, 2 or 3.</summary>
    public int BatleSpeed
    {
        get => battleSpeed;
        set => Change(ref battleSpeed, value);
    }

    /// <summary>For pages on which developers watch commands: no turn ends there.</summary>
    public bool OnlyTriesCommands { get; init; }

    /// <summary>The battle may go on while nobody touches anything.</summary>
    public bool RunsUnattended => isAuto || repeatType != MainLocalSaveData.BATTLE_REPEAT_TYPE_OFF;

    /// <summary>What the player had chosen before, without speed's part in it.</summary>
    public bool ChosenSkipProduction => isSkipProduction;

    /// <summary>Takes over how another battle is watched, and keeps its player's choices as they are.</summary>
    public void Set(BattleSettings other) =>
        (isAuto, repeatType, battleSpeed, isSkipProduction) = (other.isAuto, other.repeatType, other.battleSpeed, other.IsSkipProduction);

    /// <summary>Displays tell all that they know, also of the other side.</summary>
    public bool IsDebugable { get; init; }

    void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        Changed?.Invoke();
    }
}
