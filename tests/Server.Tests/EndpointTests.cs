using Server.Areas;
using Server.Http;
using Server;

namespace Tests;

public class EndpointTests
{
    /// <summary>Whatever a client leaves out, the server answers: with a refusal if need be, never with a failure of its own.</summary>
    [Fact]
    public void Every_request_is_answered_even_when_it_says_nothing()
    {
        using var server = new TestServer().Enter();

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
        int Medals() => server.Ask("itemj/index")["replace"]![0]!["t_member_items"]!.AsArray()
            .Where(item => (int)item!["item_id"]! == ItemId.Medals).Sum(item => (int)item!["item_num"]!);
        var before = Medals();

        server.Ask("stonej/sell", new { id = 1001011 });

        Assert.True(Medals() > before);
    }

    [Fact]
    public void An_attack_on_the_world_boss_leaves_a_log()
    {
        using var server = new TestServer().Enter();
        server.Ask("worldbossj/set_deck", new { m_world_boss_id = "1", t_member_card_ids = new[] { 1, 0, 2, 3 } });

        var practice = server.Ask("worldbossj/practice", new { m_world_boss_id = "1" })["extra"]!;

        Assert.True((long)practice["attack_result"]![0]!["damage"]! > 0);
        Assert.Equal(3, practice["battle_log"]!["log"]![0]!["chara_log"]!.AsArray().Count);
    }

    [Fact]
    public void A_player_goes_on_with_another_device()
    {
        using var server = new TestServer().Enter();
        server.Ask("tutoj/inputName", new { name = "渡鴉" });
        var player = (string)server.Ask("memberj/index")["replace"]![0]!["t_members"]!["id"]!;
        var offer = server.LogInToTakeOver(player, "1234", action: 1);
        server.Ask("memberj/takeover", new { authToken = offer, over_write = 0 });

        server.ChangeDevice();
        Assert.Null(server.LogInToTakeOver(player, "4321", action: 2));
        var pass = server.LogInToTakeOver(player, "1234", action: 2);
        server.Ask("accountj/takeover", new { authToken = pass, take_over = 1 });

        Assert.Equal("渡鴉", (string)server.Ask("memberj/index")["replace"]![0]!["t_members"]!["name"]!);
    }
}
