namespace Game.Battle;

/// <summary>A battle from its data to its end. It knows no picture, no clock, no file and no server.</summary>
public sealed partial class BattleController
{
    readonly BattleSettings settings;
    readonly BattleStateProcessor processor;
    readonly CharaManager characters;
    readonly WaitManager waits;
    readonly MapManager map;
    readonly ChainManager chains;
    readonly AIController thinking;
    readonly TacticalStateManager tacticalStates;
    readonly BattleFormationController formation;
    readonly BattleMissionController missions;
    readonly BattleBehaviorCountController counts;
    readonly BattleResultDataManager results;

    public BattleController(BattleData data, int seed, BattleSettings settings, IBattleStage stage)
    {
        (this.settings, Stage) = (settings, stage);
        Dice.InitState(turnStartSeed = seed);
        processor = new BattleStateProcessor(this, data);
        map = new MapManager(data.Rows, data.Columns) { Battle = this };
        characters = new CharaManager(this);
        waits = new WaitManager(this);
        chains = new ChainManager(this);
        thinking = new AIController(this);
        tacticalStates = new TacticalStateManager(this);
        formation = new BattleFormationController(this);
        missions = new BattleMissionController(this);
        counts = new BattleBehaviorCountController(this);
        results = new BattleResultDataManager(this);
        Passives = new PassiveQueues(this);
    }

    public IBattleStage Stage { get; }

    public Dice Dice { get; } = new();

    public PassiveQueues Passives { get; }

    /// <summary>What its states hand to each other.</summary>
    public Param Param => processor.GetParam();

    public BattleData Data => Param.BattleData;

    /// <summary>What the battle waits for.</summary>
    public Question Asks => Param.Asks;

    /// <summary>The player has given the battle up.</summary>
    public bool IsGivenUp { get; private set; }

    /// <summary>False if that isn't possible now; nothing has changed then.</summary>
    public bool Give(Order order) => order is Order.GiveUp ? GiveUp() : processor.Current?.Give(order) ?? false;

    /// <summary>What a tap on a square means at this moment.</summary>
    public Order? OrderAt(int square) => processor.Current?.OrderAt(square);

    /// <summary>One step: 60 a second on the screen, without it as fast as it goes.</summary>
    public void Update()
    {
        if (Stage.IsBusy)
            return;
        if (processor.GetCurrentStateId() == STATE.INVALID)
            processor.Request(settings.OnlyTriesCommands ? STATE.DEFAULT : STATE.SETUP);
        processor.Update();
    }

    public BattleStateProcessor GetBattleStateProcessor() => processor;

    public BattleSettings GetBattleSettings() => settings;

    public CharaManager GetCharaManager() => characters;

    public WaitManager GetWaitManager() => waits;

    public MapManager GetMapManager() => map;

    public ChainManager GetChainManager() => chains;

    public AIController GetAIController() => thinking;

    public TacticalStateManager GetTacticalStateManager() => tacticalStates;

    public BattleFormationController GetFormationController() => formation;

    public BattleMissionController GetMissionController() => missions;

    public BattleBehaviorCountController GetBehaviourCountController() => counts;

    public BattleResultDataManager GetResultDataManager() => results;

    bool GiveUp()
    {
        if (IsGivenUp || processor.GetCurrentStateId() == STATE.RESULT)
            return false;
        (IsGivenUp, processor.WinLose, processor.GetParam().Asks) = (true, BattleWinLose.LOSE, Question.None);
        processor.Request(STATE.DEFAULT);
        Stage.End(BattleWinLose.LOSE);
        return true;
    }
}
