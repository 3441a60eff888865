/*
 * Checks the game's dealings with the device: the notice for full action points, the advertising
 * id, and signed page addresses. The constructor signs up a player, because the member record and
 * the signatures need an account id. Tests then replace or inspect game.Stage.Device and drive
 * time by stepping the stage, so nothing here waits for a real phone.
 */
using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using Game.Http;
using Game.Net;
using Game.Net.Api;
using Game.Net.Api.Adj;
using Memberj = Game.Net.Api.Memberj;

namespace Tests;

/// <summary>What the game does with a device around it: notices, ids, and pages in the browser.</summary>
public sealed class DeviceServiceTests : IDisposable
{
    readonly TestGame game = new();

    public DeviceServiceTests() => Assert.True(game.WaitFor<bool>(TemporaryRegistration.Execute));

    public void Dispose() => game.Dispose();

    [Fact]
    public void Who_leaves_the_game_is_told_when_the_action_points_are_full()
    {
        game.Stage.Run(TextManager.Instance!.Setup(TextManager.LANGUAGE.JAPANESE));
        game.Stage.StepUntil(() => TextManager.Instance.isSetupEnd);
        MainLocalSaveData.Instance.Init();
        game.Ask<Memberj.Index.Response>(told => Memberj.Index.Request.Fetch(told, MemberAccount.Instance.GetMemberId()));
        FullIn(seconds: 90);

        // Pausing plans the notice and resuming takes it back. It depends on two things, each
        // tested alone: the option must be on, and the points must not be full yet.
        game.Stage.NotifyPaused(true);
        Assert.Equal(90, game.Stage.Device.Notice!.Delay.TotalSeconds, 2);
        game.Stage.NotifyPaused(false);
        Assert.Null(game.Stage.Device.Notice);

        MainLocalSaveData.Instance.option_etc_push_notification_ap = false;
        game.Stage.NotifyPaused(true);
        Assert.Null(game.Stage.Device.Notice);

        MainLocalSaveData.Instance.option_etc_push_notification_ap = true;
        FullIn(seconds: 0);
        game.Stage.NotifyPaused(true);
        Assert.Null(game.Stage.Device.Notice);
    }

    [Fact]
    public void An_advertising_id_that_comes_late_keeps_nobody_waiting_and_is_sent()
    {
        var answer = new TaskCompletionSource<string>();
        game.Stage.Device.AdvertisingId = () => game.Stage.Background.Run(() => answer.Task);
        // SendToServer waits half a second at most. After 29 frames it is still waiting and after
        // 31 it is done, although the id has not come.
        var waiting = game.Stage.Run(AdvertisingId.SendToServer(seconds: 0.5));
        game.Stage.Step(frames: 29);
        Assert.False(waiting.IsDone);
        game.Stage.Step(frames: 2);
        Assert.True(waiting.IsDone);

        answer.SetResult("an id");
        // IsFinished is also true before a request begins, so the test first waits for the start
        // and then for the end.
        game.Stage.StepUntil(() => !SettingId.Request.IsFinished);
        game.Stage.StepUntil(() => SettingId.Request.IsFinished);
    }

    [Fact]
    public void The_publishers_pages_are_told_who_comes_and_can_check_it()
    {
        var page = new Uri(KestrowSystem.GetKestrowMemberURL());
        // The query is split at & before it is unescaped, so an escaped & inside a value does not
        // cut it in two.
        CheckSignature(page.Query[1..].Split('&').Select(Uri.UnescapeDataString), "6");
        Assert.Equal(200, game.WaitFor<HttpAnswer>(told => FileRequest.Fetch(page.PathAndQuery, told)).Status);

        // The trace address carries its whole query as one Base64Url text after act=, which has to
        // be decoded before it can be split.
        var trace = new Uri(KestrowSystem.KestrowTrace()).Query["?act=".Length..];
        CheckSignature(Encoding.UTF8.GetString(Base64Url.DecodeFromChars(trace)).Split('&'), "10");
    }

    static void CheckSignature(IEnumerable<string> query, string action)
    {
        var values = query.Select(part => part.Split('=', 2)).ToDictionary(part => part[0], part => part[1]);
        Assert.Equal((action, MemberAccount.Instance.GetMemberId()), (values["action"], values["account"]));
        // Without settings the game's code and key are empty.
        var signed = string.Concat(new[] { "action", "gamecd", "accttype", "account", "token", "datetime" }.Select(name => values[name]));
        Assert.Equal(Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(signed))), values["signature"]);
    }

    /// <summary>
    /// Changes the member in the database directly, without asking the server; a later fetch of the
    /// member could overwrite it. The date is counted from the server's clock.
    /// </summary>
    void FullIn(int seconds)
    {
        var member = Game.Data.DatabaseUser.CreateAsMyAccount().GetOrNull<Game.Data.Model.Member>(MemberAccount.Instance.GetMemberId())!;
        member.act_max_date = ServerSyncTime.Instance!.DateTimeNow.AddSeconds(seconds).ToString("yyyy-MM-dd HH:mm:ss");
    }
}
