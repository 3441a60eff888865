namespace Game.Battle;

/// <summary>Lets the unit's own mind decide, from the square on which its turn began, wherever it has been put since.</summary>
sealed class ThinkingState : BattleState
{
    protected override IEnumerator Run()
    {
        Battle.Seed(BattleController.SeedFor.Thinking);
        var (unit, square) = (Unit!, Unit!.GetPosIndex());
        Place(unit, Param.MoveStartGround);
        Battle.GetAIController().Execute(unit);
        Place(unit, square);
        Request(STATE.MOVE);
        yield break;
    }

    // Whoever was pushed remembers from where, until it is placed anew.
    void Place(Character unit, int square)
    {
        if (unit.GetPosIndex() == square)
            return;
        unit.SetPosIndex(square);
        Map.UpdateCharaPosition();
    }
}
