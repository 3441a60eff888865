namespace Game.Battle.StateMachine;

/// <summary>Leads a battle from state to state.</summary>
public sealed class BattleStateProcessor(BattleController battle, BattleData data)
{
    readonly Param param = new(data);

    public BattleController Battle => battle;

    public BattleWinLose WinLose { get; set; }

    public bool IsCounterAttack { get; set; }

    public Param GetParam() => param;

    public STATE GetCurrentStateId() => throw new NotImplementedException();

    public void Request(STATE state, STATE afterFinish) => throw new NotImplementedException();

    public void Update() => throw new NotImplementedException();
}
