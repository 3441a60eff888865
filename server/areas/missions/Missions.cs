/*
 * Keeps the player's daily and lasting missions in step with the master data and hands out their
 * rewards. Each public method calls Refresh first, so stored progress is never relied on without
 * being worked out anew. Missions of one type form a chain, of which the player has a single
 * record; once its reward is taken, the next Refresh replaces it with the following step.
 */
namespace Server.Areas;

/// <summary>Tasks with a reward. Those that ask for more and more of the same follow each other in one place.</summary>
static class Missions
{
    /// <summary>What can be read off the player needn't be counted.</summary>
    static readonly Dictionary<int, Func<Player, int>> Reached = new()
    {
        [MissionType.Rank] = player => player.Member.lv,
        [MissionType.Stages] = player => player.Stars.All.Count,
        [MissionType.BuildUpsEver] = player => player.Counters.Find(MissionType.BuildUps)?.total ?? 0,
        [MissionType.UnitLevel] = player => player.Cards.All.Select(card => card.lv).DefaultIfEmpty().Max(),
        [MissionType.Units] = player => player.Cards.All.Count,
        [MissionType.Equipment] = player => player.Equips.All.Count,
    };

    public static void List(Call call)
    {
        Refresh(call);
        call.Answer.Send(call.Player.DailyMissions, call.Player.TotalMissions);
    }

    public static void Receive(Call call)
    {
        Refresh(call);
        var type = call.Payload.Int("mission_type");
        var mission = call.Player.DailyMissions.All.Concat(call.Player.TotalMissions.All).FirstOrDefault(mission => mission.mission_type == type)
            ?? throw new Refusal(ErrorCode.ParametersInvalid);
        // Only a chain at its last step still carries this mark after Refresh; the others have
        // moved on.
        Refusal.If(mission.received != 0, ErrorCode.MissionRewardTaken);
        Refusal.If(mission.cnt < mission.num, ErrorCode.MissionNotDone);

        mission.received = 1;
        call.Goods.Give(mission.item_type, mission.item_id, mission.item_num);
        // Counted before List runs, so that a mission asking for finished daily missions shows it
        // in this same answer.
        if (call.Player.DailyMissions.All.Contains(mission))
            call.Counters.Add(MissionType.DailyMissions);
        // Refreshes once more, which moves the chain on to its next step before the answer is
        // written.
        List(call);
    }

    /// <summary>How many rewards wait.</summary>
    public static int CountDone(Call call)
    {
        Refresh(call);
        return call.Player.DailyMissions.All.Concat(call.Player.TotalMissions.All).Count(mission => mission.received == 0 && mission.cnt >= mission.num);
    }

    static void Refresh(Call call)
    {
        var (player, master, clock) = (call.Player, call.Master, call.Clock);
        // Of another day, which may also lie ahead: the machine's clock can have been wrong.
        var tonight = ServerClock.Write(clock.Now.Date.AddDays(1).AddSeconds(-1));
        // All daily missions carry the same last second of their day, such as 23:59:59, so one
        // that differs is enough to drop the lot. That also clears the marks of rewards taken, and
        // the chains begin again at their first step.
        if (player.DailyMissions.All.Any(mission => mission.limit_date != tonight))
            player.DailyMissions.Clear();
        // Daily missions look at today's count alone; the lasting ones take the player's present
        // state where Reached knows the type, and the lifetime count otherwise.
        Refresh(player.DailyMissions, master.DailyMissions.All, type => call.Counters.Today(type.ToString()), tonight);
        Refresh(player.TotalMissions, master.TotalMissions.All,
            type => Reached.TryGetValue(type, out var reached) ? reached(player) : call.Counters.Total(type.ToString()), limit: null);

        // This mission counts the other daily ones that are done, whether or not their reward was
        // taken. It has to come after the refresh above, which sets their progress and gives this
        // one a count that is replaced here.
        var others = player.DailyMissions.All.Where(mission => mission.mission_type != MissionType.OtherMissions).ToList();
        foreach (var mission in player.DailyMissions.All.Except(others))
            mission.cnt = Math.Min(others.Count(other => other.cnt >= other.num), mission.num);
    }

    static void Refresh(RecordTable<Mission> missions, IEnumerable<Mission> master, Func<int, int> count, string? limit)
    {
        foreach (var chain in master.GroupBy(mission => mission.mission_type))
        {
            var steps = chain.OrderBy(mission => mission.num).ToList();
            // The whole chain is stored under its first step's id, whichever step the player has
            // reached.
            var current = missions.Find(steps[0].id);
            if (current is null or { received: 1 })
                current = missions.Put(Copy(steps, current, limit));
            // Progress is capped at the goal, but the count behind it isn't used up. With goals of
            // 10 and 20 and a count of 25 the first step shows 10; once its reward is taken, the
            // second shows 20 and is done at once.
            current.cnt = Math.Min(count(chain.Key), current.num);
        }
    }

    // The client knows a chain by its first step's number; after the last step the mark of its reward stays.
    static Mission Copy(List<Mission> steps, Mission? done, string? limit)
    {
        // The steps are sorted by goal, so this finds the nearest higher one: after 10 in a chain
        // of 10, 30, 50 comes 30, with the number 2.
        var next = done == null ? steps[0] : steps.Find(step => step.num > done.num);
        if (next == null)
            return done!;
        // A record of the player's own, because progress and the reward mark are written into it
        // and mustn't reach the master data.
        return new Mission
        {
            id = steps[0].id,
            mission_type = next.mission_type,
            no = steps.IndexOf(next) + 1,
            name = next.name,
            item_id = next.item_id,
            item_type = next.item_type,
            item_num = next.item_num,
            num = next.num,
            limit_date = limit ?? next.limit_date,
        };
    }
}
