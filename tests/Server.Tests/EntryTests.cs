/*
 * Drives a running server over HTTP as a game would and checks signing up, logging in, repeated
 * requests, chosen faults and refused hosts or paths. The usual path is to create a TestServer,
 * call Enter and read the JSON that Ask returns, or the status of the last answer in Status. Two
 * tests leave that path: one starts LocalServer itself to choose its data folder, the other sends
 * a bare HttpClient request. The tests share no state, since each starts its own server and
 * disposes of it at the end.
 */
using Server;
using Server.Http;
using Server.Master;

namespace Tests;

public class EntryTests
{
    [Fact]
    public void A_new_player_signs_up_and_stands_at_the_first_step()
    {
        // Enter signs the player up, and the index call then shows the step at which the server
        // has put them. The tables of an answer lie in the first entry of "replace", and
        // t_pre_member is itself a list.
        using var server = new TestServer(NewPlayer.New).Enter();

        var preMember = server.Ask("prememberj/index")["replace"]![0]!["t_pre_member"]![0]!;

        Assert.Equal(1, (int)preMember["state"]!);
    }

    [Fact]
    public void The_player_and_the_log_in_outlive_the_server()
    {
        using var server = new TestServer().Enter();
        server.Ask("tutoj/inputName", new { name = "渡鴉" });

        // Enter is not called again after this, so the next Ask succeeds only if the log-in was
        // kept along with the name.
        server.Restart();

        Assert.Equal("渡鴉", (string)server.Ask("memberj/index")["replace"]![0]!["t_members"]!["name"]!);
    }

    [Fact]
    public void A_request_that_comes_again_after_the_server_has_started_anew_is_done_once()
    {
        using var server = new TestServer().Enter();
        // Both kinds are added up because a draw may be paid with either.
        int CountDiamonds() => server.Ask("itemj/index")["replace"]![0]!["t_member_items"]!.AsArray()
            .Where(item => (int)item!["item_id"]! is ItemId.FreeDiamonds or ItemId.PaidDiamonds).Sum(item => (int)item!["item_num"]!);
        // The number is taken back after the draw, so that the counts in between don't go out
        // under it.
        string Draw(string number)
        {
            server.RequestNumber = number;
            var drawn = server.Ask("gachaj/lottery", new { id = 1, num = 1 }).ToJsonString();
            server.RequestNumber = "";
            return drawn;
        }
        var before = CountDiamonds();
        var told = Draw("1");

        server.Restart();

        // The repeated number must bring back the same text even though the server was stopped in
        // between, and 50 diamonds are gone, not 100. Number "2" is a new request and costs
        // another 50.
        Assert.Equal(told, Draw("1"));
        Assert.Equal(before - 50, CountDiamonds());
        Draw("2");
        Assert.Equal(before - 100, CountDiamonds());
    }

    [Fact]
    public void An_expired_log_in_is_refused_until_the_device_logs_in_again()
    {
        using var server = new TestServer().Enter();

        server.Local.ExpireLogIns();

        // Ask doesn't throw on this refusal; the outcome is read from Status.
        server.Ask("memberj/index");
        Assert.Equal(401, server.Status);
    }

    [Theory]
    [InlineData("", 700011)]
    [InlineData("一二三四五六七八九", 700011)]
    [InlineData("<b>x</b>", 700012)]
    public void A_name_that_cannot_be_shown_is_refused(string name, int errorCode)
    {
        using var server = new TestServer().Enter();

        // The third name has eight characters, one fewer than the second, so it is refused with a
        // code of its own for its tags and not for its length.
        server.Ask("tutoj/inputName", new { name }, errorCode);
    }

    [Fact]
    public void A_chosen_fault_strikes_only_as_often_as_told()
    {
        using var server = new TestServer().Enter();
        // Faults for the same path wait in line: the first request gets 503, the second no answer,
        // which the client sees as an exception, and the third goes through.
        server.Local.Faults.Set(Fault.Status(503), "memberj/");
        server.Local.Faults.Set(Fault.NoAnswer, "memberj/");

        server.Ask("memberj/index");
        Assert.Equal(503, server.Status);
        Assert.Throws<HttpRequestException>(() => server.Ask("memberj/index"));
        server.Ask("memberj/index");
        Assert.Equal(200, server.Status);
    }

    [Fact]
    public async Task A_server_that_finds_no_room_for_its_files_starts_when_there_is_some()
    {
        // GetTempFileName creates the file, so no folder of that name can be made until it is
        // deleted.
        var inTheWay = Path.GetTempFileName();
        using (var server = LocalServer.Start(new ServerOptions { DataFolder = inTheWay, ContentFolder = BuiltContent.Folder, Log = _ => { } }))
        using (var client = new HttpClient { BaseAddress = server.Address })
        {
            // Not awaited yet: the request has to be under way while the file is still there.
            var answer = client.GetAsync("maintenancej/check", TestContext.Current.CancellationToken);

            File.Delete(inTheWay);

            Assert.True((await answer).IsSuccessStatusCode);
        }
        // Stands after the using blocks, when the server has let go of its files. It would throw
        // if no folder had taken the file's place.
        Directory.Delete(inTheWay, recursive: true);
    }

    [Theory]
    [InlineData("pages.test", "info/help/1")]          // a web page that has led its own name to this machine
    [InlineData(null, "memberj/index%0Aserver: fine")]  // would write a line of the log
    public void Only_the_game_and_its_own_pages_are_answered(string? host, string path)
    {
        using var server = new TestServer();
        // With no host given, HttpClient names the address itself, so the second case is refused
        // for its path alone; %0A is an encoded line break.
        using var stranger = new HttpClient { BaseAddress = server.Local.Address, DefaultRequestHeaders = { Host = host } };

        Assert.Equal(421, (int)stranger.Send(new HttpRequestMessage(HttpMethod.Get, path), TestContext.Current.CancellationToken).StatusCode);
    }
}
