namespace Game.Battle;

/// <summary>The stage of the next battle, for one that no server has set up. A screen leaves it for the battle's scene.</summary>
public sealed class BattleSetupInfo
{
    public const long INVALID_ID = -1;

    public long quest_stage_id = INVALID_ID;
    public long event_stage_id = INVALID_ID;

    /// <summary>The party, where it isn't the usual one.</summary>
    public List<int>? party;

    /// <summary>How a developer watches a trial; null where the player's own choices count.</summary>
    public BattleSettings? settings;

    /// <summary>The scene that follows.</summary>
    public string leadsTo = SceneList.HOME;

    public static BattleSetupInfo Create(long quest_stage_id, long event_stage_id) => new() { quest_stage_id = quest_stage_id, event_stage_id = event_stage_id };

    /// <summary>What some screen has left; null if none has.</summary>
    public static BattleSetupInfo? GetData() => ShareObjectManager.Instance?.GetData<BattleSetupInfo>();

    public BattleData MakeData() => quest_stage_id == INVALID_ID && event_stage_id != INVALID_ID
        ? BattleData.Make(event_stage_id, BattleData.StageType.Event, party)
        : BattleData.Make(quest_stage_id == INVALID_ID ? BattleData.DefaultStage : quest_stage_id, BattleData.StageType.Quest, party);
}
