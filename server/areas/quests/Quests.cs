/*
 * Answers the quest screens from the player's records and the master tables. List and ListEvents
 * bring the records up to date before sending them, and add the campaigns that lower costs.
 * ReceiveStarReward and UseKeys change what the player owns, and check the request before anything
 * is given or paid.
 */
namespace Server.Areas;

/// <summary>What the quest screens show: stages, events, stars and their rewards.</summary>
static class Quests
{
    public static void List(Call call)
    {
        var player = call.Player;
        // Must come before the send, so that stages cleared since the last visit are already in
        // SkipStages.
        OpenSkips(call);
        call.Answer.Send(player.MainStage, player.HardStages, player.SubStages, player.HardSubStages, player.SkipStages, player.Stars, player.StarRewards);
        call.Answer.Replace["episode_act_bonus"] = call.Campaigns.List(ofStory: true);
    }

    /// <summary>Stages that the player has cleared may be done by somebody else from then on.</summary>
    public static void OpenSkips(Call call)
    {
        var (story, events) = (call.Story, call.Events);
        foreach (var stage in call.Master.Stages.All.Where(stage => stage.is_skip > 0 && story.IsCleared(stage)))
            Open(Venue.Story, stage.id);
        foreach (var stage in call.Master.EventStages.All.Where(stage => stage.is_skip > 0 && events.IsCleared(stage)))
            Open(Venue.Event, stage.id);

        // The category is part of the key, so story stage 5 and event stage 5 become 1_5 and 2_5
        // and don't share a record.
        void Open(int category, string stage) =>
            call.Player.SkipStages.Put(new SkipStage { id = $"{category}_{stage}", stage_id = stage, category = category });
    }

    public static void ListEvents(Call call)
    {
        var master = call.Master;
        // Called for its effect: Find creates missing records and renews the plays of the day
        // before they are sent.
        foreach (var game in master.Events.All)
            call.Events.Find(game);
        call.Answer.Send(call.Player.EventStages);
        var games = master.Events.Rows;
        foreach (var game in games.Where(game => (int)game!["is_full_open"]! == 0))
            call.Campaigns.WritePeriod(game!);
        call.Answer.Replace["m_events"] = games;
        call.Answer.Replace["m_event_dungeons"] = master.EventDungeons.Rows;
        call.Answer.Replace["event_act_bonus"] = call.Campaigns.List(ofStory: false);
    }

    /// <summary>Rewards for stars are taken one by one, each once.</summary>
    public static void ReceiveStarReward(Call call)
    {
        var player = call.Player;
        var mission = call.Master.StarMissions.Find(call.Payload.Text("id")) ?? throw new Refusal(ErrorCode.ParametersInvalid);
        Refusal.If(player.StarRewards.Find(mission.id) != null, ErrorCode.MissionRewardTaken);
        // Stars aren't spent: each mission compares its star_num with the sum over all stages.
        Refusal.If(player.Stars.All.Sum(stage => stage.Count) < mission.star_num, ErrorCode.MissionNotDone);

        player.StarRewards.Put(new StarReward { id = mission.id, m_quest_stage_mission_id = mission.id });
        call.Goods.Give(mission.item_type, mission.item_id, mission.item_num);
        call.Answer.Turn(player.StarRewards);
    }

    public static void UseKeys(Call call)
    {
        var keys = call.Payload.Count("num");
        var game = call.Master.Events.Find(call.Payload.Text("event_id")) ?? throw new Refusal(ErrorCode.ParametersInvalid);
        // With num 0 plays aren't limited, and with num_recovery 0 a key would add none, so the
        // request is refused before keys are paid.
        Refusal.If(game.num == 0 || game.num_recovery == 0, ErrorCode.ParametersInvalid);
        call.Goods.Pay(ItemId.EventKey, keys);
        call.Events.AddPlays(game, keys);
    }
}
