/*
 * Plays battles, draws lotteries, changes parties and equipment and explores the tower through the
 * calls of the game, then checks what was given, paid or refused. A battle goes through Start,
 * which readies and starts it, and Result, which makes a report of victory from it; Win does both.
 * FullAt, CountIn and Belongings are read before and after a step to see what it cost. Many
 * numbers of cards, pieces and stages refer to what the ready player owns, so a change to that
 * player can break these tests.
 */
using System.Text.Json.Nodes;
using Server;

namespace Tests;

/// <summary>What the server gives, and what it refuses.</summary>
public class RuleTests
{
    /// <summary>
    /// A stage that even a new player can enter, used where any battle will do.
    /// </summary>
    const string FirstStage = "10110111";

    [Fact]
    public void A_new_player_wins_the_first_stages_and_may_have_them_done_by_somebody_else_then()
    {
        using var server = new TestServer(NewPlayer.New).Enter();

        // The order matters: a new player comes to these stages one after the other. After each
        // victory the list of stages to skip holds just the one that was won.
        foreach (var stage in new[] { FirstStage, "10110113", "10110115" })
        {
            var result = Win(server, stage);
            Assert.Equal(1, (int)result["extra"]!["is_first_clear"]!);
            Assert.Equal(stage, (string)result["replace"]![0]!["t_member_skip_stage"]!.AsArray().Single()!["stage_id"]!);
        }
    }

    [Fact]
    public void Building_up_equipment_counts_for_today_and_for_ever()
    {
        using var server = new TestServer().Enter();

        server.Ask("eqj/enh", new { t_member_eq_id = "1" });

        var missions = server.Ask("missionj/index")["replace"]![0]!;
        // One build-up is counted twice over, as type 6 for the day and as type 106 for good. The
        // totals must stand at zero for the ready player before.
        Assert.Equal(1, CountOf(missions["t_member_mission_dailies"]!, type: 6));
        Assert.Equal(1, CountOf(missions["t_member_mission_totals"]!, type: 106));
    }

    [Fact]
    public void A_result_that_is_sent_again_brings_its_rewards_once()
    {
        using var server = new TestServer().Enter();
        var battle = Start(server, FirstStage);
        // The same report is sent twice, as happens when the first answer is lost.
        var result = Result(battle);

        var first = server.Ask("battlej/result", result);
        var second = server.Ask("battlej/result", result);

        Assert.Equal(first.ToJsonString(), second.ToJsonString());
        // The first answer tells the coins after the reward. If the second report had paid again,
        // the player would now own more than that.
        Assert.Equal(CoinsIn(first), CoinsIn(server.Ask("itemj/index/")));
    }

    [Fact]
    public void A_battle_that_is_started_twice_is_paid_once_and_a_finished_one_can_not_be_started_again()
    {
        using var server = new TestServer().Enter();
        var battle = Start(server, FirstStage);
        // Start has already paid for the battle, so this is the time after one payment. A second
        // payment would move it further away.
        var before = FullAt(server);
        server.Ask("battlej/start", new { battle_id = battle["battle_id"]!.ToString() });
        Assert.Equal(before, FullAt(server));
        server.Ask("battlej/result", Result(battle));

        server.Ask("battlej/start", new { battle_id = battle["battle_id"]!.ToString() }, errorCode: 400004);
    }

    [Fact]
    public void Whoever_goes_on_after_a_defeat_pays_once_though_the_answer_was_lost()
    {
        using var server = new TestServer().Enter();
        var battle = (int)Start(server, FirstStage)["battle_id"]!;
        // "continued" says how often the player had gone on before. The second 0 therefore repeats
        // the first request and must cost nothing, while 1 is a new continuation and is paid.
        // ToList makes the calls run here, in order.
        var possessions = new[] { 0, 0, 1 }.Select(continued =>
        {
            server.Ask("battlej/retry", new { battle_id = battle, continued });
            return server.Ask("itemj/index/")["replace"]!.ToJsonString();
        }).ToList();

        Assert.Equal(possessions[0], possessions[1]);
        Assert.NotEqual(possessions[1], possessions[2]);
    }

    /// <summary>The last stage of the third episode has a chest on its field.</summary>
    [Fact]
    public void A_scene_is_told_once_and_a_broken_chest_is_the_partys()
    {
        const long chest = 7002002;
        using var server = new TestServer().Enter();

        var first = Start(server, "10130111");
        server.Ask("battlej/result", Result(first));
        // The same stage again, now that it has been won: its scene must not come back.
        var again = Start(server, "10130111");
        Win(server, "10130113");
        var battle = Start(server, "10130115");
        // The battle lists the chests that hold something, wave by wave.
        var full = battle["waves"]!.AsArray().SelectMany(wave => wave!["drop_gimmick_ids"]!.AsArray()).Select(id => (long)id!);
        // No kills are reported, so the one reward can come only from the chest, and naming the
        // chest twice doesn't double it.
        var result = server.Ask("battlej/result", new { battle_id = (int)battle["battle_id"]!, result = 1, kills = Array.Empty<long>(), breaks = new[] { chest, chest } });

        Assert.Equal(131, (int)StoriesBefore(first)!.Single()!["story_no"]!);
        Assert.Null(StoriesBefore(again));
        Assert.Equal([chest], full);
        Assert.Single(result["extra"]!["drop_reward_items"]!.AsArray());
    }

    /// <summary>On working days training costs half; the stage takes 8 points otherwise, and each comes back in three minutes.</summary>
    [Fact]
    public void Skipped_runs_cost_what_the_campaign_says_and_tell_what_was_sold()
    {
        const string Training = "101";
        using var server = new TestServer().Enter();
        // Every kind of equipment is to be sold at once, so that runs have sales to report.
        var all = new[] { 1, 1, 1, 1, 1 };
        server.Ask("battlej/setting_auto_sale", new { common = all, rare = all, legend = all });
        // The training stage is won once before it is skipped.
        server.Ask("battlej/result", Result(Start(server, Training, category: "2")));
        // The next rank is near, and fills the points up beyond their maximum.
        foreach (var runs in new[] { 8, 4 })
            server.Ask("battlej/skip", new { stage_id = FirstStage, category = 1, deck_no = 1, num = runs });
        var before = FullAt(server);

        var skipped = server.Ask("battlej/skip", new { stage_id = Training, category = 2, deck_no = 1, num = 3 });
        var story = server.Ask("battlej/skip", new { stage_id = FirstStage, category = 1, deck_no = 1, num = 4 });

        Assert.Equal(3, skipped["extra"]!["rewards"]!.AsArray().Count);
        // Three training runs at half of 8 points and four story runs at 5 make 12 + 20 = 32
        // points, or 96 minutes at three minutes each.
        Assert.Equal(TimeSpan.FromMinutes(3 * (3 * 4 + 4 * 5)), FullAt(server) - before);
        // A piece that was sold on the spot appears among the rewards with id 0.
        var sold = story["extra"]!["rewards"]!.AsArray().SelectMany(run => run!["drop_reward_items"]!.AsArray())
            .Count(item => (int)item!["item_type"]! == 19 && (int)item["id"]! == 0);
        // Drops vary, so both outcomes are allowed: a message with the right number, or none if
        // nothing was sold. The text after the comma is not compared.
        Assert.Equal(sold > 0 ? [$"自動出售了{sold}件裝備"] : [], story["extra"]!["message"]!.AsArray().Select(text => ((string)text!).Split('，')[0]));
    }

    /// <summary>The ready player has 2500 blue diamonds and 300 white ones; ten draws cost 500.</summary>
    [Fact]
    public void Draws_take_blue_diamonds_first_and_white_ones_when_those_are_spent()
    {
        using var server = new TestServer().Enter();
        int Diamonds(int kind) => CountIn(server.Ask("itemj/index"), kind);
        for (var i = 0; i < 4; i++)
            server.Ask("gachaj/lottery", new { id = 1, num = 10 });
        for (var i = 0; i < 6; i++)
            server.Ask("gachaj/lottery", new { id = 1, num = 1 });
        // Four times 500 and six times 50 make 2300, which leaves 200 of the 2500 blue diamonds
        // and no white one touched.
        Assert.Equal((200, 300), (Diamonds(1401), Diamonds(1301)));

        // Costs 500 with 200 blue diamonds left, so the other 300 must be the white ones: one
        // payment can draw on both kinds.
        server.Ask("gachaj/lottery", new { id = 1, num = 10 });

        Assert.Equal((0, 0), (Diamonds(1401), Diamonds(1301)));
        server.Ask("gachaj/lottery", new { id = 1, num = 1 }, errorCode: 700001);
    }

    [Fact]
    public void The_lottery_of_the_week_ends_on_sunday_and_begins_anew()
    {
        const int Weekly = 7;
        using var server = new TestServer().Enter();
        Assert.Equal("2025-06-08 23:59:59", EndOf("m_gachas", "id", "end_date"));

        // Five days lead past Sunday, and the end moves on by exactly a week.
        server.Sleep(days: 5);

        Assert.Equal("2025-06-15 23:59:59", EndOf("m_gachas", "id", "end_date"));
        // The bonus list has its own names for the same number and date and must end together with
        // the lottery.
        Assert.Equal("2025-06-15 23:59:59", EndOf("m_gacha_bonus", "m_gacha_id", "date_to"));
        // The new week's lottery can be drawn, not just seen.
        server.Ask("gachaj/lottery", new { id = Weekly, num = 1 });

        string EndOf(string list, string id, string date) =>
            (string)server.Ask("gachaj/index")["extra"]![list]!.AsArray().Single(row => (int)row![id]! == Weekly)![date]!;
    }

    [Fact]
    public void A_free_lottery_can_be_drawn_once_a_day_and_stays_on_the_list()
    {
        const int Free = 2;
        using var server = new TestServer().Enter();

        var drawn = server.Ask("gachaj/lottery", new { id = Free, num = 1 });
        // The code is the one that also refuses likes beyond the daily number.
        server.Ask("gachaj/lottery", new { id = Free, num = 1 }, errorCode: 700009);

        // The lottery is still listed after its last draw, with one of one used up.
        var lottery = drawn["extra"]!["m_gachas"]!.AsArray().Single(row => (int)row!["id"]! == Free)!;
        Assert.Equal((1, 1), ((int)lottery["limit_num"]!, (int)lottery["limit_cnt"]!));
    }

    /// <summary>Mana stones of one kind are more or less rare.</summary>
    [Fact]
    public void Drawn_equipment_is_shown_as_rare_as_it_is()
    {
        using var server = new TestServer().Enter();

        var drawn = server.Ask("gachaj/lottery", new { id = 5, num = 10 });

        // Ids are texts and are sorted as numbers, since "10" would otherwise come before "9".
        // That puts the pieces in the order of the results shown.
        var pieces = drawn["replace"]![0]!["t_member_eqs"]!.AsArray().OrderBy(piece => int.Parse((string)piece!["id"]!)).Select(piece => (int)piece!["rare"]!);
        Assert.Equal(pieces, drawn["extra"]!["gacha_results"]!.AsArray().Select(result => (int)result!["replace"]!["rare"]!));
    }

    /// <summary>A place is closed as long as its type is 0. Every third build-up opens one.</summary>
    [Fact]
    public void Equipment_has_four_places_for_enchantments_and_a_mana_stone_one_of_its_own()
    {
        const int Stone = 4;
        using var server = new TestServer().Enter();
        // Buys a mana stone, so that the check below meets at least one. The last line makes sure
        // of it: the newest piece has the highest id.
        server.Ask("shopj/exchange", new { id = 607, num = 1 }, errorCode: 0);

        var pieces = server.Ask("eqj/index")["replace"]![0]!["t_member_eqs"]!.AsArray();

        Assert.All(pieces, piece =>
        {
            var types = piece!["enchant_types"]!.AsArray().Select(type => (int)type!).ToList();
            Assert.Equal(4, types.Count);
            // A piece built up 7 times has two open places; one built up 15 times would have five,
            // but four is the most.
            Assert.Equal(Math.Min((int)piece["enh_num"]! / 3, 4), types.Count(type => type != 0));
            // The place of its own is open on mana stones and closed on other pieces.
            Assert.Equal((int)piece["eq_category"]! == Stone, (int)piece["enchant_type_base"]! > 0);
        });
        Assert.True((int)pieces.MaxBy(piece => int.Parse((string)piece!["id"]!))!["eq_category"]! == Stone);
    }

    /// <summary>
    /// Helper 900001 lends the unit that card 1 is. Stage 302 is for elements 2 to 4: cards 4 and 5 and the unit of 900002
    /// are of those, card 11 and the unit of 900001 are not.
    /// </summary>
    [Theory]
    [InlineData("10110111", "1", new[] { 2, 5, 1 }, "900001", 3, 0)]
    [InlineData("10110111", "1", new[] { 2, 5, 1 }, "900001", 2, 700028)]
    [InlineData("302", "2", new[] { 5, 11 }, "900002", 2, 0)]
    [InlineData("302", "2", new[] { 5, 11 }, "900002", 1, 700034)]
    [InlineData("302", "2", new[] { 5, 4 }, "900001", 2, 700034)]
    public void A_helper_stands_in_for_one_of_the_party(string stage, string category, int[] party, string helper, int place, int errorCode)
    {
        using var server = new TestServer().Enter();
        // Won first so that the cases on stage 302 are decided by the party and not by the
        // player's progress.
        server.Ask("battlej/result", Result(Start(server, "301", category: "2")));
        // Places count from 1. In party 2, 5, 1 the helper at place 3 replaces card 1, the same
        // unit, which is allowed; at place 2 card 1 stays and the unit would be there twice. On
        // stage 302 the helper may replace card 11, but not card 5, because 11 would then remain.
        server.Ask("deckj/deckset", new { deck_no = 3, t_member_card_id = party });

        server.Ask("battlej/ready", new
        {
            stage_id = stage, category, deck_no = "3", t_member_formation_id = "1", help_member_id = helper, help_card_position = $"{place}",
        }, errorCode);
    }

    [Fact]
    public void A_set_takes_nothing_from_the_party_for_somebody_who_has_left_it()
    {
        const string Sword = "1";
        using var server = new TestServer().Enter();
        void Wear(int card) => server.Ask("mycardj/eq", new { t_member_card_id = card, t_member_eq_id = new[] { Sword } });
        server.Ask("deckj/deckset", new { deck_no = 3, t_member_card_id = new[] { 4, 5 } });
        Wear(5);
        // Saves the set while card 5 wears the sword. Card 5 then leaves, and card 6 takes the
        // sword.
        server.Ask("deckj/set_eqs", new { deck_no = 3 });
        server.Ask("deckj/deckset", new { deck_no = 3, t_member_card_id = new[] { 4, 6 } });
        Wear(6);

        // The set still names card 5 as the wearer. Applying it must pass over whoever isn't in
        // the party, and so leave the sword with card 6.
        server.Ask("deckj/apply_eqs", new { deck_no = 3 });

        var sword = server.Ask("eqj/index")["replace"]![0]!["t_member_eqs"]!.AsArray().Single(piece => (string)piece!["id"]! == Sword)!;
        Assert.Equal("6", (string)sword["t_member_card_id"]!);
    }

    /// <summary>The next unit that comes gets the same number.</summary>
    [Fact]
    public void A_set_forgets_who_has_left_the_guild()
    {
        const int Newest = 11;
        using var server = new TestServer().Enter();
        server.Ask("deckj/deckset", new { deck_no = 3, t_member_card_id = new[] { 4, Newest } });
        server.Ask("deckj/set_eqs", new { deck_no = 3 });
        // Changes the party but not the saved set, which still names the newest unit when that
        // unit is sold.
        server.Ask("deckj/deckset", new { deck_no = 3, t_member_card_id = new[] { 4, 5 } });

        server.Ask("mycardj/sell", new { id = new[] { Newest }, type = 1 });

        var saved = server.Ask("deckj/index")["replace"]![0]!["t_member_deck_eqs"]!.AsArray().Single(set => (int)set!["t_member_deck_id"]! == 3)!;
        // The place of the unit that left becomes 0 and isn't removed, so the others keep their
        // positions.
        Assert.Equal(["4", "0"], saved["t_member_card_ids"]!.AsArray().Select(id => (string)id!));
    }

    /// <summary>Nobody gets what they can't have, and nothing changes by asking.</summary>
    [Theory]
    [InlineData("mycardj/enh", """{"t_member_card_id":1,"ops":[[1,1101,-5]]}""", 800000)]
    [InlineData("mycardj/enh", """{"t_member_card_id":1,"ops":[[1,8014,1]]}""", 700001)]
    [InlineData("mycardj/enh", """{"t_member_card_id":900001,"ops":[]}""", 800001)]
    [InlineData("mycardj/enh", """{"t_member_card_id":1,"ops":[[1,8012,1],[2,0,1]]}""", 800004)]
    [InlineData("mycardj/sell", """{"id":[1],"type":1}""", 800000)]
    [InlineData("shopj/exchange", """{"id":201,"num":-1}""", 800000)]
    [InlineData("shopj/exchange", """{"id":201,"num":9999}""", 700001)]
    [InlineData("shopj/exchange", """{"id":101,"num":1}""", 800000)]
    [InlineData("gachaj/lottery", """{"id":1,"num":3}""", 800000)]
    [InlineData("gachaj/lottery", """{"id":77,"num":1}""", 801201)]
    [InlineData("eqj/sell", """{"t_member_eq_id":["10","10"]}""", 800908)]
    [InlineData("deckj/deckset", """{"deck_no":1,"t_member_card_id":[1,1,0,0,0]}""", 800403)]
    [InlineData("battlej/ready", """{"stage_id":"10330115","category":"1","deck_no":"1","t_member_formation_id":"1"}""", 800803)]
    [InlineData("battlej/result", """{"battle_id":1,"result":1,"kills":[]}""", 800702)]
    [InlineData("presentj/receive", """{"id":[99]}""", 801105)]
    [InlineData("storyj/start/..%2F..%2Fplayers%2Fready", "{}", 801302)]
    [InlineData("mycardj/enh", "[1,2", 800000)]
    public void What_cannot_be_had_is_refused(string path, string payload, int errorCode)
    {
        using var server = new TestServer().Enter();
        var before = Belongings(server);

        // Sent as raw text because one payload is broken JSON, which an object could not produce.
        // Among the other cases are negative amounts, numbers that don't exist, the same piece or
        // card named twice, and more than the player can pay for.
        server.AskRaw(path, payload, errorCode);

        // An error code alone isn't enough: a request that was partly carried out before the
        // refusal would show up here.
        Assert.Equal(before, Belongings(server));
    }

    [Fact]
    public void Days_and_explorations_go_on_after_the_machines_clock_was_years_ahead()
    {
        using var server = new TestServer().Enter();
        server.Ask("explorationj/forward", new { deck_no = 1, skip_num = 0 });
        server.Sleep(days: 3650);
        // The count is thrown away. What matters is that the server answers once while its clock
        // is ten years ahead, and again after it was set back.
        CountFloors();
        var farNight = Tonight();

        server.Sleep(days: -3649);
        CountFloors();
        server.Sleep(days: 1);

        // 3650 days on, 3649 back and one on leave the clock two days after the start, and the
        // exploration has gone on from there.
        Assert.Equal(8, CountFloors());
        // The daily missions must not stay bound to the night of the far year.
        Assert.NotEqual(farNight, Tonight());

        int CountFloors() => server.Ask("explorationj/index")["replace"]![0]!["results"]!.AsArray().Count;
        string Tonight() => (string)server.Ask("missionj/index")["replace"]![0]!["t_member_mission_dailies"]![0]!["limit_date"]!;
    }

    [Fact]
    public void Floors_that_are_paid_for_have_something_on_top_and_who_loses_begins_again_at_the_top()
    {
        using var server = new TestServer().Enter();
        server.Ask("explorationj/forward", new { deck_no = 2, skip_num = 0 });
        // Kept across the three calls, since the numbering has to go on from one request to the
        // next.
        var expected = 1;
        for (var i = 0; i < 3; i++)
            foreach (var floor in server.Ask("explorationj/forward", new { deck_no = 2, skip_num = 20 })["replace"]![0]!["results"]!.AsArray())
            {
                var isWon = (int)floor!["is_win"]!;
                // A floor that was won has two items and a lost one has one. After a victory the
                // next number is one higher, after a defeat it is 1 again.
                Assert.Equal((expected, isWon + 1), ((int)floor["floor_no"]!, floor["items"]!.AsArray().Count));
                expected = isWon == 1 ? expected + 1 : 1;
            }
    }

    static JsonObject Win(TestServer server, string stage) => server.Ask("battlej/result", Result(Start(server, stage)));

    /// <summary>
    /// The time at which the points for battles will be full again. It measures spending well,
    /// because it moves with the points used and not with the time that passes during a test.
    /// </summary>
    static DateTime FullAt(TestServer server) => DateTime.Parse((string)server.Ask("memberj/index")["replace"]![0]!["t_members"]!["act_max_date"]!);

    /// <summary>
    /// Two calls in a fixed order: ready creates the battle and its number, start begins it. The
    /// battle returned is still part of the answer to ready, which StoriesBefore relies on.
    /// </summary>
    static JsonNode Start(TestServer server, string stage, string category = "1")
    {
        var ready = server.Ask("battlej/ready", new { stage_id = stage, category, deck_no = "1", t_member_formation_id = "1", help_member_id = "0" });
        var battle = ready["replace"]![0]!["battle"]!;
        server.Ask("battlej/start", new { battle_id = battle["battle_id"]!.ToString() });
        return battle;
    }

    /// <summary>
    /// Reports a victory with every monster of every wave killed. The ids arrive as texts and are
    /// sent as numbers.
    /// </summary>
    static object Result(JsonNode battle) => new
    {
        battle_id = (int)battle["battle_id"]!,
        result = 1,
        kills = battle["waves"]!.AsArray().SelectMany(wave => wave!["monsters"]!.AsArray()).Select(monster => long.Parse((string)monster!["id"]!)),
    };

    /// <summary>
    /// The stories lie beside the battle in the same answer, so they are reached through its
    /// parent. Null means that no scene is told.
    /// </summary>
    static JsonArray? StoriesBefore(JsonNode battle) => battle.Parent!["t_member_story"]?.AsArray();

    static int CountOf(JsonNode missions, int type) => (int)missions.AsArray().First(mission => (int)mission!["mission_type"]! == type)!["cnt"]!;

    static int CoinsIn(JsonObject data) => CountIn(data, item: 1101);

    /// <summary>
    /// Works for any answer that carries the player's items. First throws if the item isn't listed,
    /// so something used up must still be there with a count of 0.
    /// </summary>
    static int CountIn(JsonObject data, int item) =>
        (int)data["replace"]![0]!["t_member_items"]!.AsArray().First(own => (int)own!["item_id"]! == item)!["item_num"]!;

    /// <summary>
    /// Joins six lists into one text, so a change in any of them makes two of these texts differ.
    /// </summary>
    static string Belongings(TestServer server) =>
        string.Concat(new[] { "mycardj/index", "eqj/index", "itemj/index", "deckj/index", "memberj/index", "questj/index" }.Select(path => server.Ask(path).ToJsonString()));
}
