/*
 * Keeps a player's standing in the weekly arena: it fills the arena's screen, notes battles, and
 * starts a fresh standing when ArenaCalendar moves on to another number. Show and Count go through
 * Result first, because it may close the old arena and clear its progress. Count then writes
 * points per mission and opponent into the rank's progress, and Sum rebuilds the totals from there
 * and has ArenaSeasons find the place.
 */
namespace Server.Areas;

/// <summary>The arena: a new one every seven days, with the same ranks and opponents for all.</summary>
static class Arena
{
    /// <summary>
    /// Looked up in EventStages for the battle's wave and parsed as a number by
    /// ArenaBattles.Prepare, so it has to be a known stage and made of digits.
    /// </summary>
    public const string Ground = "901";
    const int OpponentsARank = 10;
    /// <summary>
    /// Points above 0 under this key mean that the opponent has been beaten; Count and IsUnbeaten
    /// both rely on it.
    /// </summary>
    const string Wins = "e";
    const int PartySize = 5;
    const int MovesToHurry = 30;

    /// <summary>Winning, bringing everybody home, and being quick, by the names of their fields.</summary>
    static readonly string[] Missions = [Wins, "survive", "cnt"];

    public static void Show(Call call)
    {
        var player = call.Player;
        // Comes before Send, so that a standing begun just now is the one sent, and before
        // TellResults, which reads the past arena that Result may have added.
        var result = Result(call);
        call.Answer.Send(player.Items, player.ArenaResults, player.ArenaProgress, player.DeckAces);
        var replace = call.Answer.Replace;
        replace["m_arena"] = Describe(call, result.m_arena_id);
        replace["m_arena_ranks"] = call.Master.ArenaRanks.Rows;
        replace["m_ace_bonuses"] = call.Master.ArenaAceBonuses.Rows;
        replace["t_arena_defenders"] = call.Master.ArenaDefenders.Rows;
        replace["t_arena_defender_cards"] = call.Master.ArenaDefenderCards.Rows;
        replace["arena_info_url"] = "info/arena";
        var extra = call.Answer.Extra;
        extra["arena_state"] = ArenaCalendar.State(call);
        // The number moves on only twelve hours after the sixth day ends, so while counting this
        // is still the arena just fought.
        if (ArenaCalendar.State(call) == ArenaCalendar.Counting)
        {
            extra["waiting_arena_name"] = result.arena_name;
            extra["waiting_arena_result"] = Json.Write(result);
        }
        ArenaSeasons.TellResults(call);
        ArenaGuests.Tell(call);
    }

    public static void ChooseAce(Call call)
    {
        var deck = Parties.Find(call, call.Payload.Int("deck_no"));
        var card = Roster.Find(call, "t_member_card_id");
        // The choice is stored under the deck's id, where ArenaBattles.Prepare and the ranking
        // look for it.
        Refusal.If(!deck.t_member_card_id.Contains(card.id), ErrorCode.ParametersInvalid);
        call.Player.DeckAces.Put(new DeckAce { id = deck.id.ToString(), t_member_deck_id = deck.id, t_member_card_id = card.id });
    }

    /// <summary>Notes a battle, and returns which missions it has fulfilled. Points stay where they were better before.</summary>
    public static JsonObject Count(Call call, ArenaDefender defender, bool hasWon, int fallen, int moves)
    {
        var result = Result(call);
        result.num_battle++;
        result.num_win += hasWon ? 1 : 0;
        result.num_lose += hasWon ? 0 : 1;

        var rank = call.Master.ArenaRanks.Find(defender.rank)!;
        var progress = Progress(call, defender.rank);
        int[] most = [rank.mission_max_num1, rank.mission_max_num2, rank.mission_max_num3];
        // A win pays in full, survival by the share of the five still standing, and speed loses a
        // point for each move after the thirtieth. With maxima of 10, 10 and 20, two fallen and 35
        // moves give 10, 10 * 3 / 5 = 6 and 15. Dividing first would round the share down to 0.
        int[] reached = hasWon
            ? [most[0], most[1] * Math.Max(PartySize - fallen, 0) / PartySize, Math.Clamp(most[2] + MovesToHurry - moves, 0, most[2])]
            : [0, 0, 0];
        for (var mission = 0; mission < Missions.Length; mission++)
            progress.SetPoints(Missions[mission], defender.no, Math.Max(progress.Points(Missions[mission], defender.no), reached[mission]));
        // Counts beaten opponents, not battles, so beating the same one twice opens nothing
        // sooner.
        var wins = Enumerable.Range(1, OpponentsARank).Count(opponent => progress.Points(Wins, opponent) > 0);
        progress.win = wins.ToString();
        // The highest rank has no next one. Max keeps a later win in a low rank from closing what
        // is already open.
        if (call.Master.ArenaRanks.Find(defender.rank + 1) is { } next && wins >= next.open_rank_win)
            result.open_rank = Math.Max(result.open_rank, next.id);
        Sum(call, result);
        // Judges this battle alone: a mission fulfilled earlier but missed now is reported as 0.
        return new JsonObject([.. most.Select((points, mission) => KeyValuePair.Create($"mission{mission + 1}", (JsonNode?)(reached[mission] >= points ? 1 : 0)))]);
    }

    /// <summary>Whether the player has never beaten this opponent in the running arena.</summary>
    public static bool IsUnbeaten(Call call, ArenaDefender defender) => Progress(call, defender.rank).Points(Wins, defender.no) <= 0;

    /// <summary>
    /// The order matters to the ranking, which shows the first five and takes the first as the ace.
    /// </summary>
    public static List<ArenaDefenderCard> CardsOf(Call call, ArenaDefender defender) =>
        [.. call.Master.ArenaDefenderCards.All.Where(card => card.t_arena_defender_id == defender.id).OrderBy(card => card.no)];

    /// <summary>The player's standing. With a new arena it begins anew, and the old one is remembered.</summary>
    public static ArenaResult Result(Call call)
    {
        var player = call.Player;
        // The rivals' points grow by the day, so the place is found anew on each call. Once an
        // arena is over their days stop at six, which makes this the final place, and End needs it
        // for the reward.
        if (player.ArenaResults.Only is { num_battle: > 0 } known)
            ArenaSeasons.Place(call, known);
        if (player.ArenaResults.Only is { } result && result.m_arena_id == ArenaCalendar.Number(call))
            return result;
        if (player.ArenaResults.Only is { num_battle: > 0 } past)
            ArenaSeasons.End(call, past);
        // Has to come before the loop, since Progress returns a rank's old row if it still finds
        // one.
        player.ArenaResults.Clear();
        player.ArenaProgress.Clear();
        foreach (var rank in call.Master.ArenaRanks.All)
            Progress(call, rank.id);
        return player.ArenaResults.Put(new ArenaResult
        {
            t_member_id = (int)player.Id,
            m_arena_id = ArenaCalendar.Number(call),
            arena_name = NameOf(ArenaCalendar.Number(call)),
            all_battle_num = call.Master.ArenaDefenders.All.Count,
            mission_total = call.Master.ArenaDefenders.All.Count * Missions.Length,
            rank = ArenaSeasons.Unranked,
            pic_id = ArenaSeasons.Unranked,
        });
    }

    /// <summary>
    /// Creates the row if there is none, so even asking IsUnbeaten can add one.
    /// </summary>
    static ArenaProgress Progress(Call call, int rank)
    {
        if (call.Player.ArenaProgress.Find(rank) is { } progress)
            return progress;
        progress = new ArenaProgress { id = rank.ToString(), t_member_id = call.Player.Member.id, m_arena_id = ArenaCalendar.Number(call).ToString(), rank = rank.ToString() };
        foreach (var mission in Missions)
        {
            for (var opponent = 1; opponent <= OpponentsARank; opponent++)
                progress.SetPoints(mission, opponent, ArenaProgress.NotMet);
        }
        return call.Player.ArenaProgress.Put(progress);
    }

    /// <summary>
    /// Starts from zero and adds up the best points of all ranks, so a repeated battle can't count
    /// twice.
    /// </summary>
    static void Sum(Call call, ArenaResult result)
    {
        result.point = result.mission_num = result.win = 0;
        foreach (var progress in call.Player.ArenaProgress.All)
        {
            var rank = call.Master.ArenaRanks.Find(progress.rank)!;
            int[] most = [rank.mission_max_num1, rank.mission_max_num2, rank.mission_max_num3];
            result.win += int.Parse(progress.win);
            for (var mission = 0; mission < Missions.Length; mission++)
            {
                var points = Enumerable.Range(1, OpponentsARank).Select(opponent => Math.Max(progress.Points(Missions[mission], opponent), 0)).ToList();
                result.point += points.Sum();
                result.mission_num += points.Count(reached => reached >= most[mission]);
            }
        }
        ArenaSeasons.Place(call, result);
    }

    /// <summary>
    /// The end is that of the six days of fighting, not of the seven-day cycle: arena 2 begins 7
    /// days after the first day and ends 13 days after it.
    /// </summary>
    public static JsonObject Describe(Call call, int number) => new()
    {
        ["id"] = number.ToString(),
        ["name"] = NameOf(number),
        ["start_date"] = ServerClock.Write(ArenaCalendar.Begins(call, number)),
        ["end_date"] = ServerClock.Write(ArenaCalendar.Ends(call, number)),
        ["ace_flg"] = 1,
    };

    static string NameOf(int number) => $"第{number}屆競技場";
}
