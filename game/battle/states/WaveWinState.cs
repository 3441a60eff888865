namespace Game.Battle;

/// <summary>A wave is won: the next one comes, or the battle is over.</summary>
sealed class WaveWinState : BattleState
{
    protected override IEnumerator Run()
    {
        Param.CurrentWaveNum++;
        if (Param.CurrentWaveNum >= Param.BattleData.WaveNum)
        {
            Processor.WinLose = BattleWinLose.WIN;
            Request(STATE.RESULT);
            yield break;
        }
        // Whoever fell with the last enemies can't go on.
        if (Units.GetPlayerFaction().Count == 0)
        {
            Request(STATE.NEXTWAVE_SETUP);
            yield break;
        }
        Stage.Announce(Notice.WaveWon);
        yield return null;
        Request(STATE.WAVE_CHANGE);
    }
}
