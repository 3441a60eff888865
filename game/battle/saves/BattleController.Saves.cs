namespace Game.Battle;

// A battle that goes on after the game was closed.
public sealed partial class BattleController
{
    /// <summary>The first unit of the current wave.</summary>
    internal int WaveCreateIndex { get; set; }

    /// <summary>Goes on with a battle from its record, which is only read.</summary>
    /// <exception cref="InvalidDataException">The record holds no battle that can go on.</exception>
    public static BattleController Resume(BattleLocalSaveData record, BattleSettings settings, IBattleStage stage)
    {
        var battle = new BattleController(BattleData.Read(record.responseType_), record.RandomInitValue, settings, stage);
        if (!record.HasBegun || record.stageInfo.currentWaveNum < 0 || record.stageInfo.currentWaveNum >= battle.Param.BattleData.WaveNum)
            throw new InvalidDataException("The record holds no battle that has begun.");
        try
        {
            battle.Restore(record);
        }
        catch (Exception damage) when (damage is not InvalidDataException)
        {
            throw new InvalidDataException("The record doesn't fit its battle.", damage);
        }
        return battle;
    }

    /// <summary>Writes into a record all that the battle needs to go on from the beginning of this turn. Nothing in it is shared.</summary>
    public void Save(BattleLocalSaveData record)
    {
        record.RandomInitValue = turnStartSeed;
        record.continueCount = processor.ContinueCount;
        record.m_continueTurnCount = Passives.ContinueTurnCount;
        record.m_continueTurnFlag = Passives.ContinueTurnFlag ? 1 : 0;
        record.m_battleStartAllyCount = Passives.BattleStartAllyCount;
        record.m_waveStartEnemyCount = Passives.WaveStartEnemyCount;
        record.stageInfo = new BattleLocalSaveData.StageInfo
        {
            currentWaveNum = Param.CurrentWaveNum,
            waveCreateIndex = WaveCreateIndex,
            createIndex = Param.CreateCharaIndex,
            battleResultDataList = results.GetResultDataParamList(),
        };
        counts.Save(record.stageInfo);
        record.orderCharaIndexList = [.. waits.GetOrderCharaIndexList()];
        record.waitingPassiveList = Passives.Store();
        record.breakGimmickInfo = [.. Param.BattleData.BreakGimmicks];
        record.charaInfoList = [.. characters.GetAll().Select(SavedUnit.Store)];
        record.gimmickInfoList = [.. map.GetManagedGimmick().OfType<GimmickBase>().Select(gimmick => gimmick.Store())];
    }

    /// <summary>The next turn, or the next wave, begins with a luck of its own. From here the battle can go on.</summary>
    internal void SaveBattle()
    {
        // A resumed battle works them out anew.
        Passives.Update();
        turnStartSeed = Dice.Random();
        Stage.Save();
    }

    // The wave is placed as at its beginning; then everybody becomes what the record says.
    void Restore(BattleLocalSaveData record)
    {
        Param.CurrentWaveNum = record.stageInfo.currentWaveNum;
        WavePlacement.PlaceParty(this);
        Param.CreateCharaIndex = record.stageInfo.waveCreateIndex;
        WavePlacement.PlaceWave(this);
        processor.ContinueCount = record.continueCount;
        (Passives.ContinueTurnCount, Passives.ContinueTurnFlag) = (record.m_continueTurnCount, record.m_continueTurnFlag != 0);
        (Passives.BattleStartAllyCount, Passives.WaveStartEnemyCount) = (record.m_battleStartAllyCount, record.m_waveStartEnemyCount);
        counts.Load(record.stageInfo);
        results.SetResultDataParamList(record.stageInfo.battleResultDataList);

        RestoreGimmicks(record.gimmickInfoList);

        // Whoever had died or broken is gone before passive effects look for their units.
        var saved = record.charaInfoList.ToDictionary(unit => unit.createIndex);
        foreach (var unit in characters.GetAll().Where(unit => !saved.ContainsKey(unit.GetCreateIndex())).ToList())
            characters.RemoveManagement(unit);
        foreach (var unit in characters.GetAll())
            SavedUnit.Restore(unit, saved[unit.GetCreateIndex()]);
        foreach (var unit in characters.GetAll())
            unit.RestorePassives(saved[unit.GetCreateIndex()]);
        Passives.Update();
        Passives.Restore(record.waitingPassiveList);
        Param.CreateCharaIndex = record.stageInfo.createIndex;
        waits.SetOrderCharaIndexList(record.orderCharaIndexList);
        Param.BattleData.BreakGimmicks.AddRange(record.breakGimmickInfo);
        Param.IsLoadBattleSaveDataJustNow = true;
        map.UpdateCharaPosition();
    }
}
