namespace Game.Battle.StateMachine;

/// <summary>Lets the unit's own mind decide, from the square on which its turn began.</summary>
sealed class ThinkingState : BattleState
{
    protected override IEnumerator Run()
    {
        Battle.Seed(BattleController.SeedFor.Thinking);
        Unit!.SetPosIndex(Param.MoveStartGround);
        Map.UpdateCharaPosition();
        Battle.GetAIController().Execute(Unit);
        Request(STATE.MOVE);
        yield break;
    }
}
