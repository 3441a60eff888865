namespace Server.Areas;

/// <summary>The arena: a new one every week, with the same ranks and opponents for all.</summary>
static class Arena
{
    public const string Ground = "901";
    const int IsOpen = 1;
    const int OpponentsARank = 10;
    const string Wins = "e";
    const int PartySize = 5;
    const int MovesToHurry = 30;

    /// <summary>Winning, bringing everybody home, and being quick, by the names of their fields.</summary>
    static readonly string[] Missions = [Wins, "survive", "cnt"];

    public static void Show(Call call)
    {
        var player = call.Player;
        Result(call);
        call.Answer.Send(player.Items, player.ArenaResults, player.ArenaProgress, player.DeckAces);
        var replace = call.Answer.Replace;
        replace["m_arena"] = Describe(call);
        replace["m_arena_ranks"] = call.Master.ArenaRanks.Rows;
        replace["m_ace_bonuses"] = call.Master.ArenaAceBonuses.Rows;
        replace["t_arena_defenders"] = call.Master.ArenaDefenders.Rows;
        replace["t_arena_defender_cards"] = call.Master.ArenaDefenderCards.Rows;
        replace["arena_info_url"] = "info/events";
        call.Answer.Extra["arena_state"] = IsOpen;
        call.Answer.Extra["arena_result_info"] = new JsonArray();
        call.Answer.Extra["arena_defender_info"] = new JsonArray();
    }

    /// <summary>The opponents stand in the ranking too, each with the points that their rank is worth.</summary>
    public static void Rank(Call call)
    {
        var result = Result(call);
        var own = Describe(call, call.Player.Member.name, call.Player.Member.lv, result.point, Parties.Cards(call, number: 1).ConvertAll(card => (card.m_card_id, card.rare, card.lv)));
        own["t_member_id"] = call.Player.Member.id;
        var all = call.Master.ArenaDefenders.All.Select(defender => Describe(call, defender.name, defender.lv, defender.id,
            CardsOf(call, defender).ConvertAll(card => (card.m_card_id, card.rare, card.lv)))).Append(own).OrderByDescending(entry => (int)entry["point"]!).ToList();
        for (var place = 0; place < all.Count; place++)
            all[place]["rank"] = place + 1;

        call.Answer.Extra["prevArena"] = -1;
        call.Answer.Extra["myRank"] = (int)own["rank"]!;
        call.Answer.Extra["m_arena"] = Describe(call);
        call.Answer.Extra["ranking"] = new JsonArray([.. all]);
    }

    public static void ShowAchievements(Call call) => call.Answer.Extra["t_member_arena_results"] = new JsonArray(Json.Write(Result(call)));

    public static void ChooseAce(Call call)
    {
        var deck = Parties.Find(call, call.Payload.Int("deck_no"));
        var card = Roster.Find(call, "t_member_card_id");
        Refusal.If(!deck.t_member_card_id.Contains(card.id), ErrorCode.ParametersInvalid);
        call.Player.DeckAces.Put(new DeckAce { id = deck.id.ToString(), t_member_deck_id = deck.id, t_member_card_id = card.id });
    }

    /// <summary>Notes a battle, and returns which missions it has fulfilled. Points stay where they were better before.</summary>
    public static JsonObject Count(Call call, ArenaDefender defender, bool hasWon, int fallen, int moves)
    {
        var result = Result(call);
        result.num_battle++;
        result.all_battle_num++;
        result.num_win += hasWon ? 1 : 0;
        result.win = result.num_win;
        result.num_lose += hasWon ? 0 : 1;

        var rank = call.Master.ArenaRanks.Find(defender.rank)!;
        var progress = Progress(call, defender.rank);
        int[] most = [rank.mission_max_num1, rank.mission_max_num2, rank.mission_max_num3];
        int[] reached = hasWon
            ? [most[0], most[1] * Math.Max(PartySize - fallen, 0) / PartySize, Math.Clamp(most[2] + MovesToHurry - moves, 0, most[2])]
            : [0, 0, 0];
        for (var mission = 0; mission < Missions.Length; mission++)
            progress.SetPoints(Missions[mission], defender.no, Math.Max(progress.Points(Missions[mission], defender.no), reached[mission]));
        var wins = Enumerable.Range(1, OpponentsARank).Count(opponent => progress.Points(Wins, opponent) > 0);
        progress.win = wins.ToString();
        if (wins >= rank.open_rank_win)
            result.open_rank = Math.Max(result.open_rank, Math.Min(defender.rank + 1, call.Master.ArenaRanks.All.Count));
        Sum(call, result);
        return new JsonObject([.. most.Select((points, mission) => KeyValuePair.Create($"mission{mission + 1}", (JsonNode?)(reached[mission] >= points ? 1 : 0)))]);
    }

    /// <summary>Whether the player has never beaten this opponent in the running arena.</summary>
    public static bool IsUnbeaten(Call call, ArenaDefender defender) => Progress(call, defender.rank).Points(Wins, defender.no) <= 0;

    public static List<ArenaDefenderCard> CardsOf(Call call, ArenaDefender defender) =>
        [.. call.Master.ArenaDefenderCards.All.Where(card => card.t_arena_defender_id == defender.id).OrderBy(card => card.no)];

    /// <summary>The player's standing. With a new arena it begins anew.</summary>
    public static ArenaResult Result(Call call)
    {
        var player = call.Player;
        if (player.ArenaResults.Only is { } result && result.m_arena_id == Number(call))
            return result;
        player.ArenaProgress.Clear();
        foreach (var rank in call.Master.ArenaRanks.All)
            Progress(call, rank.id);
        return player.ArenaResults.Put(new ArenaResult
        {
            t_member_id = (int)player.Id,
            m_arena_id = Number(call),
            arena_name = (string)Describe(call)["name"]!,
            mission_total = call.Master.ArenaDefenders.All.Count * Missions.Length,
            rank = 1,
        });
    }

    static ArenaProgress Progress(Call call, int rank)
    {
        if (call.Player.ArenaProgress.Find(rank) is { } progress)
            return progress;
        progress = new ArenaProgress { id = rank.ToString(), t_member_id = call.Player.Member.id, m_arena_id = Number(call).ToString(), rank = rank.ToString() };
        foreach (var mission in Missions)
        {
            for (var opponent = 1; opponent <= OpponentsARank; opponent++)
                progress.SetPoints(mission, opponent, ArenaProgress.NotMet);
        }
        return call.Player.ArenaProgress.Put(progress);
    }

    static void Sum(Call call, ArenaResult result)
    {
        result.point = result.mission_num = 0;
        foreach (var progress in call.Player.ArenaProgress.All)
        {
            var rank = call.Master.ArenaRanks.Find(progress.rank)!;
            int[] most = [rank.mission_max_num1, rank.mission_max_num2, rank.mission_max_num3];
            for (var mission = 0; mission < Missions.Length; mission++)
            {
                var points = Enumerable.Range(1, OpponentsARank).Select(opponent => Math.Max(progress.Points(Missions[mission], opponent), 0)).ToList();
                result.point += points.Sum();
                result.mission_num += points.Count(reached => reached >= most[mission]);
            }
        }
    }

    static int Number(Call call) => (ServerClock.Read($"{call.Clock.ThisWeek} 00:00:00") - DateTime.UnixEpoch).Days / 7;

    static JsonObject Describe(Call call) => new()
    {
        ["id"] = Number(call).ToString(),
        ["name"] = $"第{Number(call)}屆競技場",
        ["start_date"] = $"{call.Clock.ThisWeek} 00:00:00",
        ["end_date"] = ServerClock.Write(ServerClock.Read($"{call.Clock.ThisWeek} 00:00:00").AddDays(7).AddSeconds(-1)),
        ["ace_flg"] = 1,
    };

    static JsonObject Describe(Call call, string name, int level, int points, List<(int Id, int Rarity, int Level)> cards)
    {
        var entry = new JsonObject { ["t_member_id"] = "0", ["m_arena_id"] = Number(call).ToString(), ["name"] = name, ["lv"] = level, ["point"] = points };
        for (var place = 1; place <= 5; place++)
        {
            var card = cards.ElementAtOrDefault(place - 1);
            entry[$"card_id{place}"] = card.Id.ToString();
            entry[$"card_rare{place}"] = card.Rarity;
            entry[$"card_lv{place}"] = card.Level;
        }
        entry["ace_card_id"] = cards[0].Id;
        return entry;
    }
}
