/*
 * Settles several runs of a cleared stage in one call, without a battle being fought. Run checks
 * stage and party, takes tickets, act points and plays for all runs together, and only then works
 * out and gives the rewards run by run. Drops and bonus are also handed to Unseen, and the answer
 * carries one result for each run.
 */
namespace Server.Areas;

/// <summary>Stages that were won once can be done by somebody else, several times at once, for a ticket and the act points of each.</summary>
static class SkippedBattles
{
    const int Most = 20;

    /// <summary>Every so many runs at once bring something on top.</summary>
    const int RunsForBonus = 3;

    static readonly Prize Bonus = new(ItemType.Coins, ItemId.Coins, 500);

    public static void Run(Call call)
    {
        var runs = call.Payload.Count("num");
        var venue = Venue.Find(call, call.Payload.Int("category"), call.Payload.Text("stage_id"));
        var party = Parties.Cards(call, call.Payload.Int("deck_no"));
        // Because the stage must be cleared, the free first play of a StoryVenue can't apply here.
        Refusal.If(runs > Most || !venue.CanBeSkipped || !venue.IsCleared, ErrorCode.ParametersInvalid);
        Refusal.If(!party.TrueForAll(venue.Admits), ErrorCode.DeckDoesNotFitStage);
        call.Goods.Pay(ItemId.SkipTicket, runs);
        Stamina.SpendActPoints(call.Player.Member, venue.ActPoints * runs, call.Clock.Now);
        call.Counters.Add(MissionType.ActPoints, venue.ActPoints * runs);
        if (venue.Category == Venue.Event)
            call.Counters.Add(MissionType.EventBattles, runs);
        venue.Enter(runs);

        var rewards = new BattleRewards(call, party);
        var results = new JsonArray();
        for (var run = 0; run < runs; run++)
        {
            var setUp = new BattleSetUp(call.Master, call.Random);
            // The enemy reported is the first monster of the last wave.
            var enemy = setUp.Write(venue.Waves)[^1]!["monsters"]![0]!["m_card_id"]!;
            // Cloned because a JsonNode can have only one parent.
            var drops = new JsonArray([.. rewards.Count(setUp.Spoils), .. rewards.Give(venue, setUp.Spoils).Select(thing => thing!.DeepClone())]);
            results.Add(new JsonObject { ["player_exp"] = rewards.ExpOf(venue), ["enemy_id"] = enemy.DeepClone(), ["drop_reward_items"] = drops });
        }
        // Whole division: 7 runs bring the bonus twice, 2 runs not at all.
        var bonus = rewards.GiveBonus(Bonus, runs / RunsForBonus);
        Unseen.Keep(call, things: [.. results.SelectMany(result => result!["drop_reward_items"]!.AsArray()).Concat(bonus).Select(thing => BattleRewards.WhatIsLeft(thing!))]);
        call.Answer.Extra["rewards"] = results;
        call.Answer.Extra["bonus_reward"] = bonus;
        call.Answer.Extra["member_exp_bonus"] = call.Campaigns.TeachesMore ? 1 : 0;
        call.Answer.Extra["level_up_message"] = rewards.RankMessages;
        call.Answer.Extra["message"] = rewards.SaleMessages;
    }
}
