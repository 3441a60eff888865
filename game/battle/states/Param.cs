using Game.Battle.CommandSimulation;
using Game.Battle.Map.Gimmick;

namespace Game.Battle.StateMachine;

/// <summary>What the states of one battle hand to each other. Squares are numbers, -1 for none.</summary>
public sealed class Param(BattleData data)
{
    public BattleData BattleData { get; } = data;
    public Question Asks { get; set; }
    public int CreateCharaIndex { get; set; }
    public int CurrentWaveNum { get; set; }
    public bool IsAI { get; set; }
    public bool IsAutoTurn { get; set; }
    public int CommandTargetingGround { get; set; } = -1;
    public int MoveStartGround { get; set; } = -1;
    public Character? ControlChara { get; set; }
    public GimmickBase? ControlGimmick { get; set; }
    public Character? GimmickExecutor { get; set; }
    public GimmickBase? ExecutorGimmick { get; set; }
    public bool InterruptAction { get; set; }
    public Character? CounterOriginalExecutor { get; set; }
    public Character? ResurrectionOriginalExecutor { get; set; }
    public Character? ExplosionOriginalExecutor { get; set; }
    public Stack<Character> CharacterStack { get; } = [];
    public Stack<SpecialCommandType> SpecialCommandTypeStack { get; } = [];

    /// <summary>The partners of the current command, by chain type.</summary>
    public List<Character>?[] CommandHelperListArray { get; } = new List<Character>?[10];

    public List<Character>? CommandTargetList { get; set; }

    /// <summary>0: the executor's; 1 to 10: its partners'. None when a preparation began without simulation.</summary>
    public List<Request>[]? CommandRequest { get; set; }

    public bool IsLoadBattleSaveDataJustNow { get; set; }

    /// <summary>A new turn begins.</summary>
    public void Reset()
    {
        ControlChara = null;
        ControlGimmick = null;
        CommandTargetList = null;
        CommandRequest = null;
    }

    /// <summary>What takes over a turn for a while.</summary>
    public enum SpecialCommandType
    {
        NORMAL = 0,
        RESURRECTION = 1,
        EXPLOSION = 2,
        COUNTER_ATTACK = 3,
    }
}
