/*
 * Runs the player's side of a boss that comes and goes in numbered visits: deck, saved equipment,
 * attacks left, results and rewards. Most paths go through Standing, which closes the record of an
 * earlier visit, opens one for the present visit and works out the attacks left, so it has to run
 * before standings or past results are sent. Attacks come from two counters, a daily one and a
 * spare one filled by keys, and CountAttack decides which of them pays. WorldBossRankings writes
 * the score into the record that Standing returns, and gives back the grade from which the reward
 * is reckoned.
 */
using static Server.Areas.WorldBossCalendar;

namespace Server.Areas;

/// <summary>A boss that comes for some days and is fought by all players, each with up to 25 units at once.</summary>
static class WorldBosses
{
    /// <summary>
    /// Read per day, so the free attacks come back with a new day; the spare ones are read as a
    /// total and outlast it.
    /// </summary>
    const string Attacks = "world boss attacks";

    /// <summary>Attacks that keys have brought and nobody has fought yet.</summary>
    const string Spare = "world boss spare attacks";
    const string Story = "world boss story";
    const int SavedSet = -1;

    /// <summary>
    /// The first row of the master data is the boss for all visits; with no row, First throws.
    /// </summary>
    public static WorldBoss Boss(Call call) => call.Master.WorldBosses.All.First();

    public static WorldBossRule Rule(Call call) => call.Master.WorldBossRules.All.First();

    public static void Show(Call call)
    {
        var (boss, rule, visit) = (Boss(call), Rule(call), Visit(call));
        // Called for its effect: it may move a finished visit to the past ones, which TellResults
        // reads below, and it refreshes the record that is sent.
        Standing(call);
        var extra = call.Answer.Extra;
        extra["m_world_boss_id"] = boss.m_world_boss_id;
        extra["battle_count"] = visit;
        extra["is_interval"] = !IsThere(call);
        extra["is_conform_next_boss"] = true;
        extra["left_battle_datetime"] = ServerClock.Write(Ends(call, visit));
        // Between visits the number is taken as that of the coming visit, so its own beginning is
        // the next one; during a visit it is the beginning of the one after.
        extra["next_battle_datetime"] = ServerClock.Write(Begins(call, IsThere(call) ? visit + 1 : visit));
        extra["tomorrow_datetime"] = ServerClock.Write(call.Clock.Now.Date.AddDays(1));
        extra["available_drop_items"] = new JsonArray([.. rule.prizes.Select(prize => new JsonObject { ["item_id"] = prize.item_id, ["item_type"] = prize.item_type })]);
        extra["ranking_results"] = TellResults(call);
        extra["info_url"] = "info/world-boss";
        extra["num_recovery"] = 1;
        // Offered only during a visit, and only until EndStory has counted once.
        extra["story_no"] = IsThere(call) && call.Counters.Total(Story) == 0 ? rule.story_no.ToString() : "";

        // Creates the deck if there is none yet, so that the tables sent next contain one.
        Deck(call);
        call.Answer.Send(call.Player.WorldBossStandings, call.Player.WorldBossDecks, call.Player.WorldBossEquips);
        // The row belongs to the master data that all requests share, so the visit's number goes
        // into a copy.
        var data = call.Master.WorldBosses.Rows[0]!.DeepClone();
        data["battle_count"] = visit;
        call.Answer.Replace["world_boss_data"] = data;
        call.Answer.Replace["world_boss_commands"] = call.Master.WorldBossCommands.Rows;
    }

    public static void EndStory(Call call) => call.Counters.Add(Story);

    /// <summary>
    /// Until this is called, each Show tells the same results again; the presents themselves went
    /// out when the visit was closed.
    /// </summary>
    public static void ConfirmResults(Call call) => call.Player.PastWorldBosses.Clear();

    public static void SetDeck(Call call)
    {
        var ids = call.Payload.Ints("t_member_card_ids");
        // 0 marks an empty place. Zeros are left out here, or two empty places would count as the
        // same unit twice.
        var cards = ids.Where(id => id != 0).Select(id => Roster.Find(call, id)).ToList();
        // Too many ids are refused with the same code as a repeated unit. This has to come before
        // the filling below, as Repeat throws on a negative count.
        Refusal.If(ids.Count > WorldBossDeck.Places || cards.Distinct().Count() < cards.Count, ErrorCode.DeckHasUnitTwice);
        // Places keep their order and gaps: 7, 0, 9 is stored as "7", "0", "9", then "0" up to the
        // last place.
        Deck(call).deck_card_ids = [.. ids.Select(id => id.ToString()), .. Enumerable.Repeat("0", WorldBossDeck.Places - ids.Count)];
    }

    public static void RememberEquipment(Call call) =>
        call.Player.WorldBossEquips.Put(DeckEquipment.Describe(call.Player, SavedSet, [.. Party(call).Select(member => member.Card)]));

    /// <summary>
    /// Refuses when no set is remembered. The units handed over are those in the deck now, who may
    /// differ from those of the time when it was saved.
    /// </summary>
    public static void PutOnEquipment(Call call) =>
        DeckEquipment.PutOn(call, call.Player.WorldBossEquips.Only ?? throw new Refusal(ErrorCode.ParametersInvalid), [.. Party(call).Select(member => member.Card)]);

    public static void UseKeys(Call call)
    {
        Refusal.If(!IsThere(call), ErrorCode.OutsidePeriod);
        var keys = call.Payload.Count("num");
        // Paid before the attacks are added, so a payment that throws brings none.
        call.Goods.Pay(ItemId.EventKey, keys);
        call.Counters.Add(Spare, keys);
        // Brings left_attack_num up to date, which has to wait until the spare attacks are
        // counted.
        Standing(call);
    }

    /// <summary>Those of the day go first: what was paid for stays until it is used.</summary>
    public static void CountAttack(Call call)
    {
        // Asked before this attack is counted. With 3 a day, the third sees 2 and is free, the
        // fourth sees 3 and takes a spare one.
        if (call.Counters.Today(Attacks) >= Rule(call).attacks)
            call.Counters.Add(Spare, -1);
        call.Counters.Add(Attacks);
    }

    public static WorldBossDeck Deck(Call call) => call.Player.WorldBossDecks.Find(Boss(call).m_world_boss_id) ?? call.Player.WorldBossDecks.Put(new WorldBossDeck
    {
        m_world_boss_id = Boss(call).m_world_boss_id,
        t_member_id = call.Player.Member.id,
    });

    /// <summary>The player's units with their places.</summary>
    public static List<(int Place, Card Card)> Party(Call call) =>
        [.. Deck(call).deck_card_ids.Select((id, place) => (place, call.Player.Cards.Find(id))).Where(member => member.Item2 != null).Select(member => (member.place, member.Item2!))];

    /// <summary>The player's record for this visit of the boss, with the attacks that are left today.</summary>
    public static WorldBossStanding Standing(Call call)
    {
        var (standings, boss) = (call.Player.WorldBossStandings, Boss(call));
        // Also true for a player without any record, as null differs from every number.
        if (standings.Only?.battle_count != Visit(call))
        {
            // A visit without a score leaves no result and no reward.
            if (standings.Only is { score: > 0 } past)
                End(call, past);
            standings.Clear();
            standings.Put(new WorldBossStanding
            {
                m_world_boss_id = boss.m_world_boss_id,
                battle_count = Visit(call),
                t_member_id = call.Player.Member.id,
                attack_need_ap = Rule(call).act,
            });
        }
        var standing = standings.Only!;
        // With 3 a day, 5 fought today and 2 spare left, this gives 0 + 2. Without Max, the
        // attacks that spare ones already paid for would be taken off again.
        standing.left_attack_num = IsThere(call) ? Math.Max(Rule(call).attacks - call.Counters.Today(Attacks), 0) + call.Counters.Total(Spare) : 0;
        return standing;
    }

    /// <summary>A visit of the boss that is over is paid for at once, and told until the player has seen it.</summary>
    static void End(Call call, WorldBossStanding past)
    {
        call.Player.PastWorldBosses.Put(past);
        if (RewardOf(call, past) is { } reward)
            Presents.Send(call, reward, $"{Boss(call).name}的獎勵");
    }

    /// <summary>
    /// The grade multiplies the amount: grade 3 of a reward of 10 brings 30. Grade 0, or -1 for a
    /// score below all ranks, brings nothing.
    /// </summary>
    static Prize? RewardOf(Call call, WorldBossStanding past) => WorldBossRankings.GradeOf(call, past.score) is > 0 and var grade && Rule(call).reward is var reward
        ? new Prize(reward.item_type, reward.item_id, reward.item_num * grade)
        : null;

    /// <summary>
    /// Place, grade and reward are worked out anew from the stored score; the rewards listed here
    /// are only shown, not sent again.
    /// </summary>
    static JsonArray TellResults(Call call) => new([.. call.Player.PastWorldBosses.All.Select(past => new JsonObject
    {
        ["m_world_boss_id"] = Boss(call).m_world_boss_id,
        ["name"] = Boss(call).name,
        ["lv"] = Boss(call).lv,
        ["card_id"] = Boss(call).card_id,
        ["ranking"] = WorldBossRankings.PlaceOf(call, past),
        ["score"] = past.score,
        ["score_rank"] = WorldBossRankings.GradeOf(call, past.score),
        ["from_datetime"] = ServerClock.Write(Begins(call, past.battle_count)),
        ["to_datetime"] = ServerClock.Write(LastSecond(call, past.battle_count)),
        ["rewards"] = new JsonArray([.. RewardOf(call, past) is { } reward ? [reward.ToJson()] : Array.Empty<JsonNode>()]),
    })]);
}
