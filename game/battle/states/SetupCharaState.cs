namespace Game.Battle;

/// <summary>Places everybody on the first wave, or on one that is tried again. A resumed battle has its units already.</summary>
sealed class SetupCharaState : BattleState
{
    protected override IEnumerator Run()
    {
        if (Param.IsLoadBattleSaveDataJustNow)
            Resume();
        else
            Begin();
        yield break;
    }

    void Begin()
    {
        var counts = Battle.GetBehaviourCountController();
        if (Processor.IsContinue)
        {
            counts.RestoreCount();
            Map.ForgetBroken();
        }
        else
            counts.Reset();
        Units.RemoveManagementAll();
        Map.ClearGimmick();
        Passives.Reset();
        Battle.GetWaitManager().SetOrderCharaIndexList([]);
        Battle.GetResultDataManager().ResetResultDataParam(Param.CurrentWaveNum);
        Param.CreateCharaIndex = 0;
        WavePlacement.PlaceParty(Battle);
        WavePlacement.PlaceWave(Battle);
        if (Processor.IsContinue)
            Battle.SaveBattle();
        Processor.IsContinue = false;
        Request(STATE.ADMISSION);
    }

    // A wave that nobody has entered yet has no order of turns.
    void Resume()
    {
        if (Battle.GetWaitManager().GetOrderCharaIndexList().Count == 0)
        {
            Param.IsLoadBattleSaveDataJustNow = false;
            Request(STATE.ADMISSION);
            return;
        }
        Stage.Build(Param.CurrentWaveNum);
        Stage.Enter(Units.GetByFaction(FACTION.PLAYER | FACTION.ENEMY), Entrance.AtOnce);
        Request(STATE.WAVE_START);
    }
}
