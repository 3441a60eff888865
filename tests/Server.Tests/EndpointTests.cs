/*
 * Sends requests to a test server as a client would and checks the JSON of its answers, from
 * single calls to arenas and world bosses that last for days. Each test enters a server of its
 * own, so that no battle, friend or item carries over. Time passes only by Sleep and
 * SleepTillTomorrow, and the order of the requests is part of what is tested: battles go from
 * ready through start to result, and a result stays new until it is confirmed.
 */
using Server;
using Server.Areas;
using Server.Http;
using Server.Master;

namespace Tests;

public class EndpointTests
{
    /// <summary>Whatever a client leaves out, the server answers: with a refusal if need be, never with a failure of its own.</summary>
    [Fact]
    public void Every_request_is_answered_even_when_it_says_nothing()
    {
        using var server = new TestServer().Enter();

        // One server takes all the paths in turn, so a handler also meets what the earlier ones
        // have left behind. Passing null leaves the error code open; what counts is status 200,
        // and the last line of the log tells why it wasn't.
        foreach (var path in Endpoints.Handlers.Keys)
        {
            server.AskRaw(path, "{}", errorCode: null);
            Assert.True(server.Status == 200, $"{path} answers {server.Status}: {server.Log.LastOrDefault()}");
        }
    }

    [Fact]
    public void An_arena_battle_counts_for_its_opponent()
    {
        using var server = new TestServer().Enter();
        var ready = server.Ask("arenaj/ready", new { defender_id = "103", deck_no = 1, t_member_formation_id = 1 });
        var battle = (int)ready["replace"]![0]!["battle"]!["battle_id"]!;
        server.Ask("arenaj/start", new { battle_id = battle.ToString() });

        var result = server.Ask("arenaj/result", new { battle_id = battle.ToString(), result = 1, move_count = 20, dead_count = 0 });

        Assert.Contains(result["replace"]![0]!["t_member_items"]!.AsArray(), item => (int)item!["item_id"]! == ItemId.Coins);
        // A battle is used up by its result, so the same id can't be started again.
        server.Ask("arenaj/start", new { battle_id = battle.ToString() }, ErrorCode.BattleCannotStart);
        var records = server.Ask("arenaj/index/")["replace"]![0]!;
        Assert.Equal(1, (int)records["t_member_arena_results"]!["num_win"]!);
        Assert.Equal("10", (string)records["t_member_arena_progress"]![0]!["e3"]!);
        Assert.Equal("-1", (string)records["t_member_arena_progress"]![0]!["e4"]!);
    }

    [Fact]
    public void Stones_that_call_a_unit_are_worth_medals()
    {
        using var server = new TestServer().Enter();
        // Sums all rows of medals and gives 0 when there is none, so the comparison also works for
        // a player who had no medals before.
        int Medals() => server.Ask("itemj/index")["replace"]![0]!["t_member_items"]!.AsArray()
            .Where(item => (int)item!["item_id"]! == ItemId.Medals).Sum(item => (int)item!["item_num"]!);
        var before = Medals();

        server.Ask("stonej/sell", new { id = 1001011 });

        Assert.True(Medals() > before);
    }

    /// <summary>Ten opponents of the first rank stand below those of the others.</summary>
    [Fact]
    public void An_arena_that_is_over_is_told_until_it_was_seen_paid_once_and_can_be_looked_up()
    {
        using var server = new TestServer().Enter();
        var ready = server.Ask("arenaj/ready", new { defender_id = "103", deck_no = 1, t_member_formation_id = 1 });
        var battle = ready["replace"]![0]!["battle"]!["battle_id"]!.ToString();
        server.Ask("arenaj/start", new { battle_id = battle });
        server.Ask("arenaj/result", new { battle_id = battle, result = 1, move_count = 20, dead_count = 0 });
        // Seven days from the first noon lie beyond the end of the first arena, whose last day is
        // the sixth.
        server.Sleep(days: 7);

        Assert.Equal(1, (int)server.Ask("homej/notice")["extra"]!["arena_result"]!);
        var first = server.Ask("arenaj/index")["extra"]!["arena_result_info"]!.AsArray();
        // Asking twice shows that reading the result doesn't mark it as seen; only
        // result_confirmed does.
        var unseen = server.Ask("arenaj/index")["extra"]!["arena_result_info"]!.AsArray();
        server.Ask("arenaj/result_confirmed");
        var seen = server.Ask("arenaj/index")["extra"]!["arena_result_info"]!.AsArray();
        // A party that has parted since has its place all the same.
        server.Ask("deckj/deckset", new { deck_no = 1, t_member_card_id = new int[5] });
        var ranking = server.Ask("arenaj/ranking", new { before = 1, type = 2 })["extra"]!;

        Assert.Equal("名譽之證×50", (string)Assert.Single(first)!["reward"]!);
        Assert.Single(unseen);
        Assert.Empty(seen);
        Assert.Equal((int)first[0]!["rank"]!, (int)ranking["myRank"]!);
        // The ten opponents and the player make 11. The player's row has to be there although the
        // party was emptied with five zeros just before.
        Assert.Equal(11, ranking["ranking"]!.AsArray().Count);
        Assert.Single(server.Ask("arenaj/achievement")["extra"]!["t_member_arena_results"]!.AsArray());
        // The index was asked three times after the arena had ended, yet there is one present, so
        // the reward isn't paid again with each visit.
        Assert.Single(server.Ask("presentj/index")["replace"]![0]!["t_member_presents"]!.AsArray(), present => ((string)present!["message"]!).Contains("競技場"));
    }

    /// <summary>From the noon of the first day on: the last of six, the morning after, its evening, and the next arena. Guests come while one is open, and are told of the day after.</summary>
    [Fact]
    public void An_arena_is_counted_and_the_next_one_prepared_before_it_opens()
    {
        using var server = new TestServer().Enter();
        var seen = new List<(int State, string Name, int Guests)>();
        // Counted from noon of day 1, the stops are noon of day 6, six in the morning of day 7,
        // six in the evening of day 7, and six in the morning of day 8.
        foreach (var days in (double[])[5, 0.75, 0.5, 0.5])
        {
            server.Sleep(days);
            var arena = server.Ask("arenaj/index");
            seen.Add(((int)arena["extra"]!["arena_state"]!, (string)arena["replace"]![0]!["m_arena"]!["name"]!, arena["extra"]!["arena_defender_info"]!.AsArray().Count));
            // Only state 1 lets a battle be prepared. In the other two the request must be
            // refused, even when the next arena already has its name.
            if (seen[^1].State != 1)
                server.Ask("arenaj/ready", new { defender_id = "103", deck_no = 1, t_member_formation_id = 1 }, ErrorCode.OutsidePeriod);
        }

        Assert.Equal([(1, "第1屆競技場", 0), (2, "第1屆競技場", 1), (0, "第2屆競技場", 0), (1, "第2屆競技場", 0)], seen);
    }

    /// <summary>Begun at noon of the last day, ended in the evening after it.</summary>
    [Fact]
    public void A_battle_that_outlasts_its_arena_is_no_head_start_in_the_next()
    {
        using var server = new TestServer().Enter();
        server.Sleep(days: 5);
        var battle = server.Ask("arenaj/ready", new { defender_id = "103", deck_no = 1, t_member_formation_id = 1 })["replace"]![0]!["battle"]!["battle_id"]!.ToString();
        server.Ask("arenaj/start", new { battle_id = battle });
        // Thirty hours after noon of day 6 it is six in the evening of day 7, when the index
        // already speaks of the second arena. The late result is accepted but must leave its
        // battles and points at 0.
        server.Sleep(days: 1.25);

        server.Ask("arenaj/result", new { battle_id = battle, result = 1, move_count = 20, dead_count = 0 });

        var next = server.Ask("arenaj/index")["replace"]![0]!["t_member_arena_results"]!;
        Assert.Equal((2, 0, 0), ((int)next["m_arena_id"]!, (int)next["num_battle"]!, (int)next["point"]!));
    }

    [Fact]
    public void Others_go_on_fighting_in_the_arena_and_pass_each_other()
    {
        using var server = new TestServer().Enter();
        List<(string Name, int Points)> Rank() =>
            [.. server.Ask("arenaj/ranking", new { before = 0, type = 1 })["extra"]!["ranking"]!.AsArray().Select(row => ((string)row!["name"]! + row["lv"], (int)row["point"]!))];
        var first = Rank();

        server.SleepTillTomorrow();
        var next = Rank();

        Assert.All(next, row => Assert.True(row.Points > first.Find(before => before.Name == row.Name).Points));
        // The sequences are compared in order, so the same names in other places are enough: more
        // points alone would not show that anybody was passed.
        Assert.NotEqual(first.Select(row => row.Name), next.Select(row => row.Name));
    }

    /// <summary>It stays for ten days and comes again after four. The server's first day is one of those without it.</summary>
    [Fact]
    public void A_world_boss_that_has_gone_leaves_a_result_and_the_best_score_stays()
    {
        using var server = new TestServer().Enter();
        string FindBoss() => (string)server.Ask("homej/notice")["extra"]!["m_world_boss_id"]!;
        // Its party is bound to it only while it is there.
        Assert.Equal("", FindBoss());
        server.SleepTillTomorrow();
        Assert.Equal("1", FindBoss());
        var visit = server.Ask("worldbossj/top")["extra"]!;
        // A 0 is an empty place. It has to keep its position, as the check of the party at the end
        // expects a gap in second place.
        server.Ask("worldbossj/set_deck", new { m_world_boss_id = "1", t_member_card_ids = new[] { 1, 0, 2, 3 } });
        var attack = server.Ask("worldbossj/battle_start", new { m_world_boss_id = "1", battle_count = 1 })["extra"]!["attack_result"]![0]!;
        // Ten days with the boss and four without it lead into its next visit. There the current
        // score is 0 again, while the best score is still that of the one attack.
        server.Sleep(days: 14);

        var results = server.Ask("worldbossj/top")["extra"]!["ranking_results"]!.AsArray();
        server.Ask("worldbossj/result_confirmed");
        var seen = server.Ask("worldbossj/top")["extra"]!["ranking_results"]!.AsArray();
        var ranking = server.Ask("worldbossj/get_ranking")["replace"]![0]!["world_boss_ranking"]![0]!;
        // Others stand in the party now than those who have reached it.
        server.Ask("worldbossj/set_deck", new { m_world_boss_id = "1", t_member_card_ids = new[] { 0, 1 } });
        var party = server.Ask("worldbossj/ranking_deck_detail", new { category = 2, m_world_boss_id = "1", battle_count = 1, t_member_id = (string)ranking["t_member_id"]! });

        // The places are those of the attack, 1, 0, 2, 3. The party set afterwards, 0, 1, would
        // have its gap in first place.
        Assert.Equal([true, false, true, true], party["extra"]!["worldboss_ranking_deck"]!["deck_cards"]!.AsArray().Take(4).Select(card => (int)card!["m_card_id"]! > 0));
        Assert.Equal("951", (string)visit["story_no"]!);
        Assert.Equal((int)attack["score"]!, (int)Assert.Single(results)!["score"]!);
        Assert.Empty(seen);
        Assert.Equal((0, (int)attack["score"]!), ((int)ranking["my_score"]!, (int)ranking["my_best_score"]!));
    }

    [Fact]
    public void Friends_are_there_from_the_beginning_and_a_like_is_worth_points()
    {
        using var server = new TestServer().Enter();

        var friends = server.Ask("friendj/index")["replace"]![0]!["targets"]!.AsArray();
        var followers = server.Ask("friendj/followeds", new { t_member_id = "0", next_num = 1 });
        var like = server.Ask("friendj/like_all")["extra"]!["like"]!;

        Assert.NotEmpty(friends);
        Assert.NotEmpty(followers["replace"]![0]!["targets"]!.AsArray());
        Assert.Equal(10 * friends.Count, (int)like["get_point"]!);
        // Everybody has been liked already on this day, so a second round brings nothing. The
        // first brings 10 points for each friend in the list.
        Assert.Equal(0, (int)server.Ask("friendj/like_all")["extra"]!["like"]!["get_point"]!);
    }

    [Fact]
    public void What_keys_have_brought_against_the_world_boss_is_there_until_it_is_used()
    {
        using var server = new TestServer().Enter();
        server.SleepTillTomorrow();
        server.Ask("worldbossj/set_deck", new { m_world_boss_id = "1", t_member_card_ids = new[] { 1 } });
        int CountAttacks() => (int)server.Ask("worldbossj/top")["replace"]![0]!["world_boss_member"]!["left_attack_num"]!;
        var ofTheDay = CountAttacks();
        server.Ask("worldbossj/use_key", new { num = 2 });
        // Runs once more than the day has attacks. With 3 a day and 2 from keys there are 5, and 4
        // are used, which leaves 1.
        for (var i = 0; i <= ofTheDay; i++)
            server.Ask("worldbossj/battle_start", new { m_world_boss_id = "1", battle_count = 1 });
        Assert.Equal(1, CountAttacks());

        server.SleepTillTomorrow();

        // The attack left over must be one from a key, so those of the day are used first. In the
        // same example the next day has 3 new ones and the 1 that was kept, which makes 4.
        Assert.Equal(ofTheDay + 1, CountAttacks());
    }

    [Fact]
    public void An_attack_on_the_world_boss_leaves_a_log()
    {
        using var server = new TestServer().Enter();
        server.Ask("worldbossj/set_deck", new { m_world_boss_id = "1", t_member_card_ids = new[] { 1, 0, 2, 3 } });

        var practice = server.Ask("worldbossj/practice", new { m_world_boss_id = "1" })["extra"]!;

        Assert.Equal(3, practice["battle_log"]!["log"]![0]!["chara_log"]!.AsArray().Count);
        // The record says what each unit does, so that it can be shown.
        var record = practice["attack_production"]![0]!;
        var turn = record["turn_commands"]![0]!["commands"]!.AsArray();
        // The three units act first and one command of another executor type follows. The empty
        // place takes no turn, but stays in deck_card_ids as 0.
        Assert.Equal([1, 1, 1, 2], turn.Select(command => (int)command!["executor_type"]!));
        Assert.Equal((int)record["turn_damage"]![0]!, turn.Sum(command => (int)command!["damage"]!));
        // The damage adds up on both levels: the commands give that of their turn, and the turns
        // give that of the whole attack.
        Assert.Equal((long)practice["attack_result"]![0]!["damage"]!, record["turn_damage"]!.AsArray().Sum(damage => (long)damage!));
        Assert.Equal("0", (string)record["deck_card_ids"]![1]!);
    }

    [Fact]
    public void Monuments_strengthen_the_party_against_the_world_boss()
    {
        const int MonumentsOfAttack = 4102;
        using var server = new TestServer(NewPlayer.Master).Enter();
        server.Ask("worldbossj/set_deck", new { m_world_boss_id = "1", t_member_card_ids = new[] { 1, 2, 3 } });
        // Twenty fights are added up so that chance in a single one weighs little.
        int Practise() => Enumerable.Range(0, 20).Sum(_ => (int)server.Ask("worldbossj/practice", new { m_world_boss_id = "1" })["extra"]!["attack_result"]![0]!["damage"]!);
        var before = Practise();

        server.Ask("shopj/exchange", new { id = MonumentsOfAttack, num = 10 });

        // Ten percent more attack are worth more than that against a hard shell.
        Assert.InRange(Practise(), 1.1 * before, 1.25 * before);
    }

    [Fact]
    public void A_player_goes_on_with_another_device()
    {
        using var server = new TestServer().Enter();
        server.Ask("tutoj/inputName", new { name = "渡鴉" });
        var player = (string)server.Ask("memberj/index")["replace"]![0]!["t_members"]!["id"]!;
        // Action 1 is asked on the old device and sets the password; action 2 on the new one has
        // to give the same password. This must happen before ChangeDevice, while the player is
        // still logged in here.
        var offer = server.LogInToTakeOver(player, "1234", action: 1);
        server.Ask("memberj/takeover", new { authToken = offer, over_write = 0 });

        server.ChangeDevice();
        // A wrong password gives no token, and it doesn't keep the right one from working
        // afterwards.
        Assert.Null(server.LogInToTakeOver(player, "4321", action: 2));
        var pass = server.LogInToTakeOver(player, "1234", action: 2);
        server.Ask("accountj/takeover", new { authToken = pass, take_over = 1 });
        // The answer was lost.
        Assert.Equal(player, (string?)server.Ask("accountj/takeover", new { authToken = pass, take_over = 1 })["extra"]!["t_member_id"]);

        Assert.Equal("渡鴉", (string)server.Ask("memberj/index")["replace"]![0]!["t_members"]!["name"]!);
    }
}
