namespace Game.Battle;

/// <summary>Builds the next wave around the party, which has caught its breath.</summary>
sealed class NextWaveSetupState : BattleState
{
    const float Breather = 0.2f;

    protected override IEnumerator Run()
    {
        foreach (var unit in Units.GetAll().Where(unit => !unit.IsPlayer).ToList())
            Units.RemoveManagement(unit);
        Map.ClearGimmick();
        foreach (var unit in Units.GetAll())
        {
            unit.SetPosIndex(unit.InitPosIndex);
            unit.Reset();
            Cure(unit);
        }
        Battle.GetBehaviourCountController().cureTotalCount();
        WavePlacement.PlaceWave(Battle);
        Battle.GetResultDataManager().ResetResultDataParam(Param.CurrentWaveNum);
        Battle.GetWaitManager().SetOrderCharaIndexList([]);
        if (Units.GetPlayerFaction().Count == 0)
        {
            // The next wave is lost before it is seen; it is the one that can be tried again.
            Battle.GetBehaviourCountController().BackupCount();
            Request(STATE.WAVE_LOSE);
            yield break;
        }
        Battle.SaveBattle();
        Request(STATE.ADMISSION);
        yield break;
    }

    // Whoever was reborn for it has its commands ready sooner.
    static void Cure(Character unit)
    {
        unit.Cure((long)(unit.Enhanced.TotalHpMax() * Breather));
        var steps = unit.Status.characterData?.GetEnhCTCnt() ?? 0;
        if (steps > 0 && DataBaseManagerUtility.GetData<RebirthConfig>(0)?.RebirthParamList.GetValueOrDefault(RebirthConfig.TypeCT)?.ElementAtOrDefault(steps - 1) is { } step)
            unit.CureCoolTime(step.enh_value);
    }
}
