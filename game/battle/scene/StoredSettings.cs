using Game.Production;

namespace Game.Battle.Scene;

/// <summary>How the player watches battles, kept from one to the next.</summary>
static class StoredSettings
{
    static readonly Dictionary<int, float> Speeds = new() { [1] = 1, [2] = 2, [3] = 4 };

    /// <summary>What somebody changes holds at once, and for later battles, too. How a developer watches a trial is no wish of the player's.</summary>
    public static BattleSettings Open()
    {
        if (BattleSetupInfo.GetData()?.settings is { } trial && (trial.OnlyTriesCommands || !BattleLocalSaveData.IsExist()))
        {
            trial.Changed += () => Apply(trial);
            Apply(trial);
            return trial;
        }
        var options = MainLocalSaveData.Instance;
        var settings = new BattleSettings
        {
            IsAuto = options.option_battle_auto,
            RepeatType = options.GetBattleRepeatType(),
            IsSkipProduction = options.option_battle_production_skip,
            BatleSpeed = options.option_battle_speed,
        };
        settings.Changed += () =>
        {
            (options.option_battle_auto, options.option_battle_speed) = (settings.IsAuto, settings.BatleSpeed);
            options.option_battle_production_skip = settings.ChosenSkipProduction;
            options.SetBattleRepeatType(settings.RepeatType);
            Apply(settings);
        };
        Apply(settings);
        return settings;
    }

    /// <summary>Takes over what the player has changed in the options meanwhile.</summary>
    public static void Reload(BattleSettings settings)
    {
        var options = MainLocalSaveData.Instance;
        (settings.IsAuto, settings.BatleSpeed, settings.IsSkipProduction) = (options.option_battle_auto, options.option_battle_speed, options.option_battle_production_skip);
    }

    /// <summary>Whether special commands are left out, because the player wants that or has no time for them.</summary>
    public static bool SkipsProductions => new BattleSettings
    {
        BatleSpeed = MainLocalSaveData.Instance.option_battle_speed,
        IsSkipProduction = MainLocalSaveData.Instance.option_battle_production_skip,
    }.IsSkipProduction;

    /// <summary>For what is shown as a battle, and is none.</summary>
    public static void UseSpeed() => BattleHelper.UseBattleSpeed(FactorOf(MainLocalSaveData.Instance.option_battle_speed));

    /// <summary>How many times as fast battles run with that choice.</summary>
    public static float FactorOf(int speed) => Speeds.GetValueOrDefault(speed, 1);

    // The screen stays awake while the battle may go on without anybody.
    static void Apply(BattleSettings settings)
    {
        Live.Device.MaySleep = !settings.RunsUnattended;
        BattleHelper.UseBattleSpeed(FactorOf(settings.BatleSpeed));
    }
}
