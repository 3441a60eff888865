namespace Game.Battle;

/// <summary>The battle is over. What comes of it is no longer its own affair.</summary>
sealed class ResultState : BattleState
{
    protected override IEnumerator Run()
    {
        if (Processor.WinLose == BattleWinLose.WIN)
        {
            Stage.Announce(Notice.StageClear);
            yield return null;
        }
        Stage.End(Processor.WinLose);
        yield return null;
    }
}
