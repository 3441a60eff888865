namespace Game.Battle.Scene;

/// <summary>Finds the battle that the scene is to show: one that is new, one that was interrupted, or one that no server knows of.</summary>
public static class BattleOpening
{
    const int FirstSeeds = 0x10000;

    /// <summary>Keeps a battle that the server has set up until its scene opens.</summary>
    public static void Store(BattleSetup answer)
    {
        var record = BattleLocalSaveData.Instance;
        record.ClearProgress();
        record.responseType_ = answer;
        record.RandomInitValue = nsRandom.Range(0, FirstSeeds);
        BattleLocalSaveData.Save();
    }

    /// <summary>Null if what was stored is no battle any more: it is gone then, and the way leads home.</summary>
    public static BattleController? Open(BattleSettings settings, IBattleStage stage)
    {
        try
        {
            if (settings.OnlyTriesCommands || !BattleLocalSaveData.IsExist())
                return new BattleController((BattleSetupInfo.GetData() ?? new BattleSetupInfo()).MakeData(), nsRandom.Range(0, FirstSeeds), settings, stage);
            // A full disk may have kept it from its file.
            var record = BattleLocalSaveData.Load() ?? BattleLocalSaveData.Instance;
            if (!record.HasBegun)
                return new BattleController(BattleData.Read(record.responseType_), record.RandomInitValue, settings, stage);

            // Whoever comes back wants to look around first.
            (settings.IsAuto, settings.RepeatType) = (false, MainLocalSaveData.BATTLE_REPEAT_TYPE_OFF);
            return BattleController.Resume(record, settings, stage);
        }
        catch (InvalidDataException damage)
        {
            Log.Error($"The stored battle is given up: {damage.Message}");
            BattleLocalSaveData.Delete();
            return null;
        }
    }
}
