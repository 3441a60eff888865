namespace Game.Battle.StateMachine;

/// <summary>One of the 24 steps of a battle. There is a new one for every battle, so nothing is left over from the last.</summary>
public abstract class BattleState
{
    IEnumerator? steps;

    /// <summary>What follows this state, if whoever asked for it has said so.</summary>
    public STATE StateIdAfterFinish { get; set; } = STATE.INVALID;

    protected BattleController Battle { get; private set; } = null!;

    protected BattleStateProcessor Processor => Battle.GetBattleStateProcessor();

    protected Param Param => Processor.GetParam();

    protected IBattleStage Stage => Battle.Stage;

    /// <summary>Who acts.</summary>
    protected Character? Unit => Param.ControlChara;

    /// <summary>At once, inside the request.</summary>
    public virtual void Init(BattleController battle) => (Battle, steps, StateIdAfterFinish) = (battle, null, STATE.INVALID);

    /// <summary>In the next step.</summary>
    public virtual void Entry()
    {
    }

    /// <summary>In every step after that.</summary>
    public void Execute() => (steps ??= Run()).MoveNext();

    /// <summary>Does what somebody wants; false if it isn't possible now, and then nothing has changed.</summary>
    public virtual bool Give(Order order) => false;

    /// <summary>What a tap on a square means now.</summary>
    public virtual Order? OrderAt(int square) => null;

    protected void Request(STATE state, STATE afterFinish = STATE.INVALID) => Processor.Request(state, afterFinish);

    protected abstract IEnumerator Run();
}
