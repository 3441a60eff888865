namespace Game.Battle;

/// <summary>The party leaves for the next wave, and what belonged to the last one is over.</summary>
sealed class WaveChangeState : BattleState
{
    protected override IEnumerator Run()
    {
        Map.ClearAllState();
        Stage.Refresh(Shown.Ranges);
        Passives.Reset();
        foreach (var unit in Units.GetAll())
        {
            unit.clearPassiveUseCountInWave();
            unit.EffectDamages.Clear();
            unit.ResetPassiveDataOnWaveChange();
        }
        Passives.Update();
        Stage.Leave(Units.GetPlayerFaction());
        yield return null;
        Request(STATE.NEXTWAVE_SETUP);
    }
}
