using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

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

    protected PassiveQueues Passives => Battle.Passives;

    protected CharaManager Units => Battle.GetCharaManager();

    protected MapManager Map => Battle.GetMapManager();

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

    /// <summary>What follows an action. Where only commands are tried, the battle rests until somebody tries the next one.</summary>
    protected STATE AfterAction => Battle.GetBattleSettings().OnlyTriesCommands ? STATE.DEFAULT : STATE.TURN_END;

    /// <summary>Goes on, once the damage has been dealt that passive skills deal by themselves.</summary>
    protected void GoOn(STATE next)
    {
        if (Units.GetAll().Any(unit => unit.EffectDamages.Count > 0))
            Request(STATE.EFFECT_DAMAGE_PRODUCTION, next);
        else
            Request(next);
    }

    /// <summary>Everybody feels what has changed.</summary>
    protected void UpdateUnits()
    {
        foreach (var unit in Units.GetAll())
            unit.UpdateStatus();
        Stage.Refresh(Shown.Units);
    }

    /// <summary>Lets the skills act that hold as long as their conditions do.</summary>
    protected void UpdatePassives()
    {
        foreach (var unit in Units.GetAll())
            Passives.Prepare(unit, EExecuteTiming.ALWAYS);
        Passives.Accumulate();
        Passives.Update();
    }

    protected abstract IEnumerator Run();
}
