namespace Game.Battle;

/// <summary>Leads a battle from state to state: one step at a time, and a state that is asked for begins in the next one.</summary>
public sealed class BattleStateProcessor(BattleController battle, BattleData data)
{
    readonly Param param = new(data);
    readonly Dictionary<STATE, BattleState> states = [];

    BattleState? m_currentState, m_nextState;
    STATE m_currentStateId = STATE.INVALID;

    public BattleController Battle => battle;

    public BattleWinLose WinLose { get; set; }

    /// <summary>A lost wave is tried once more.</summary>
    public bool IsContinue { get; set; }

    /// <summary>How often a lost wave was begun again.</summary>
    public int ContinueCount { get; set; }

    public bool IsCounterAttack { get; set; }

    /// <summary>The state that takes orders. One that was asked for takes none before it has begun.</summary>
    public BattleState? Current => m_nextState == null ? m_currentState : null;

    public Param GetParam() => param;

    /// <summary>The state that was last asked for.</summary>
    public STATE GetCurrentStateId() => m_currentStateId;

    /// <summary>
    /// Asks for a state; it takes the place of one that hasn't begun. When a state asks for another as it is itself asked
    /// for, that one wins.
    /// </summary>
    /// <param name="afterFinish">What follows the state, for those that are only a break in the course.</param>
    public void Request(STATE state, STATE afterFinish = STATE.INVALID)
    {
        if (state == m_currentStateId)
            return;
        m_nextState = Find(state);
        m_nextState.Init(battle);
        m_nextState.StateIdAfterFinish = afterFinish;
        m_currentStateId = state;
    }

    public void Update()
    {
        if (m_nextState == null)
        {
            m_currentState?.Execute();
            return;
        }
        (m_currentState, m_nextState) = (m_nextState, null);
        m_currentState.Entry();
    }

    BattleState Find(STATE state)
    {
        if (!states.TryGetValue(state, out var found))
            states[state] = found = Create(state);
        return found;
    }

    static BattleState Create(STATE state) => state switch
    {
        STATE.SETUP => new SetupState(),
        STATE.SETUP_CHARA => new SetupCharaState(),
        STATE.NEXTWAVE_SETUP => new NextWaveSetupState(),
        STATE.ADMISSION => new AdmissionState(),
        STATE.WAVE_START => new WaveStartState(),
        STATE.TURN_START => new TurnStartState(),
        STATE.CHARA_STATE_EFFECT => new CharaStateEffectState(),
        STATE.AI_THINKING => new ThinkingState(),
        STATE.MOVE => new MoveState(),
        STATE.TARGETTING => new TargettingState(),
        STATE.COMMAND_SIMULATION => new CommandSimulationState(),
        STATE.COMMAND => new CommandState(),
        STATE.TURN_END => new TurnEndState(),
        STATE.WAVE_WIN => new WaveWinState(),
        STATE.WAVE_LOSE => new WaveLoseState(),
        STATE.WAVE_CHANGE => new WaveChangeState(),
        STATE.GIMMICK_UPDATE => new GimmickUpdateState(),
        STATE.GIMMICK_COMMAND_SIMULATION => new GimmickCommandSimulation(),
        STATE.GIMMICK_COMMAND => new GimmickCommandState(),
        STATE.RESURRECTION_COMMAND_SIMULATION => new ResurrectionCommandSimulation(),
        STATE.EXPLOSION_COMMAND_SIMULATION => new ExplosionCommandSimulation(),
        STATE.EFFECT_DAMAGE_PRODUCTION => new EffectDamageProductionState(),
        STATE.RESULT => new ResultState(),
        _ => new DefaultState(),
    };
}
