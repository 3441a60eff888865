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
        Stage.Announce(Notice.WaveWon);
        yield return null;
        Request(STATE.WAVE_CHANGE);
    }
}
