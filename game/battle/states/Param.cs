namespace Game.Battle;

/// <summary>What the states of one battle hand to each other. Squares are numbers, -1 for none.</summary>
public sealed class Param(BattleData data)
{
    public BattleData BattleData { get; } = data;
    public Question Asks { get; set; }
    public int CreateCharaIndex { get; set; }
    public int CurrentWaveNum { get; set; }

    /// <summary>The turn was handed over to the unit's own mind.</summary>
    public bool IsAutoTurn { get; set; }

    public int CommandTargetingGround { get; set; } = -1;
    public int MoveStartGround { get; set; } = -1;
    public Character? ControlChara { get; set; }
    public GimmickBase? ControlGimmick { get; set; }

    /// <summary>Whose turn it is while a gimmick acts that it has set off.</summary>
    public Character? GimmickExecutor { get; set; }

    /// <summary>The ground that acts on whoever has ended its turn there.</summary>
    public GimmickBase? ExecutorGimmick { get; set; }

    /// <summary>Whose turn it is while somebody or something else acts; and what that is.</summary>
    public Stack<Character?> CharacterStack { get; } = [];

    public Stack<SpecialCommandType> SpecialCommandTypeStack { get; } = [];

    /// <summary>How well somebody rises, or how hard it explodes: percent of its greatest HP.</summary>
    public int InterposedValue { get; set; }

    /// <summary>The dead that have been seen to fall, and those whose death has roused others.</summary>
    public HashSet<Character> Fallen { get; } = [];

    public HashSet<Character> Answered { get; } = [];

    /// <summary>The partners of the current command, by chain type.</summary>
    public List<Character>?[] CommandHelperListArray { get; } = new List<Character>?[10];

    public List<Character>? CommandTargetList { get; set; }

    /// <summary>0: the executor's; 1 to 10: its partners'. None when a preparation began or nobody is hit.</summary>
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
        GROUND = 4,
    }
}
