namespace Game.Battle;

/// <summary>A wave is lost. In the arena that is all; elsewhere it can be tried again.</summary>
sealed class WaveLoseState : BattleState
{
    public override void Init(BattleController battle)
    {
        base.Init(battle);
        Processor.WinLose = BattleWinLose.LOSE;
        if (Param.BattleData.IsArena)
            Request(STATE.RESULT);
    }

    /// <summary>Nobody pays for the first day's battles.</summary>
    public override void Entry()
    {
        if (Param.BattleData.IsTutorialBattle)
            Request(STATE.SETUP_CHARA);
        else
            Param.Asks = Question.LostWave;
    }

    public override bool Give(Order order)
    {
        if (order is not Order.Continue || Param.Asks != Question.LostWave)
            return false;
        (Param.Asks, Processor.WinLose, Processor.IsContinue) = (Question.None, BattleWinLose.INVALID, true);
        Processor.ContinueCount++;
        Request(STATE.SETUP_CHARA);
        return true;
    }

    protected override IEnumerator Run()
    {
        yield break;
    }
}
