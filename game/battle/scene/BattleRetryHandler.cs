namespace Game.Battle.Scene;

/// <summary>What it takes to fight the running battle again from its start: what that costs, whether it may be, and how the server sets it up.</summary>
public sealed class BattleRetryHandler
{
    const int ArenaBattleCost = 1;
    const string Short = "#FF0000FF", Free = "#FFD449";

    readonly BattleData data;
    readonly int owned, needed;
    readonly bool isFree;

    public BattleRetryHandler(BattleController battle)
    {
        data = battle.Data;
        if (data.IsTutorialBattle)
            return;
        var me = MemberData.CreateMine();
        me.ReloadActNow();
        me.ReloadBpNow();
        StageCampaigns.Apply(data);
        if (data.IsArena)
            (PointName, owned, needed) = ("BP", me.BpNow, ArenaBattleCost);
        else if (data.getStageType() == BattleData.StageType.Event)
            (owned, needed) = (me.ActNow, DataBaseManagerUtility.GetData<EventStage>(data.StageId)?.GetUseAp() ?? 0);
        else if (DataBaseManagerUtility.GetData<Stage>(data.StageId) is { } stage)
            (owned, needed, isFree) = (me.ActNow, stage.GetUseAp(), !stage.IsHardMode() && !stage.IsSub() && !data.Replace.stageIsCleared);
        Refusal = owned < needed ? TextManager.GetFormat(TextId.ITEM_NOTICE_SHORTAGE, PointName)
            : data.IsFollowMember ? TextManager.Get(TextId.BATTLE_JOINED_FOLLOWER)
            : "";
    }

    public string PointName { get; } = "AP";

    /// <summary>Why the battle can't begin anew; "" if it can, and in the first lesson, which nobody repeats.</summary>
    public string Refusal { get; } = "";

    public bool CanRetry => Refusal == "" && !data.IsTutorialBattle;

    public string MakePointInfoText()
    {
        if (isFree)
            return $"{owned}  <color={Free}>{TextManager.Get(TextId.NOT_CONSUME)}</color>";
        var rest = owned - needed;
        return rest < 1 ? $"{owned} → <color={Short}>{rest}</color>" : $"{owned} → {rest}";
    }

    /// <summary>Whether the battle can begin, once it has been set up.</summary>
    public bool IsReady { get; private set; }

    /// <summary>Has the same battle set up once more. Nobody helps in it.</summary>
    public IEnumerator Run()
    {
        var battle = data.Replace.battle;
        if (data.BattleId == 0)
            IsReady = true;
        else if (data.IsArena)
        {
            // Missions that were done before are still done.
            var page = DataStorageWhenChangeScenePrefab.Instance ?? BattleScene.Instance!.Node.AddComponent<DataStorageWhenChangeScenePrefab>();
            page.Arena = new ArenaData { RetryInfo = data.Replace.missionData };
            var opening = new ArenaSetupProcessToBattle((int)Ids.Number(battle.t_arena_defender_id), battle.deck_no, battle.t_member_formation_id);
            yield return opening.Run();
            IsReady = opening.IsSuccess;
        }
        else
        {
            var opening = new QuestSetupProcessToBattle(new($"{data.StageId}", battle.category, battle.deck_no, battle.t_member_formation_id, data.Replace.stageIsCleared));
            yield return opening.Run();
            IsReady = opening.IsSuccess;
        }
    }
}
