/*
 * Plays the two ways in which the server turns a player away, maintenance and a ban. Each test
 * sets prepared faults for the maintenance path, sends one check and then follows the scenes by a
 * script of waits and taps.
 */
using Game.Net;
using Game.Net.Api;
using Game.Net.Api.Maintenancej;
using Server.Http;

namespace Tests;

/// <summary>The scenes that a player meets whom the server doesn't let in.</summary>
public sealed class NoticeTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Maintenance_tells_the_newest_until_it_is_over_and_then_leads_to_the_title()
    {
        // Faults on one path are used up in the order set. The 503 answers the check and leads to
        // the notice, which then gets 18:00. The first reload gets 19:00, and the second finds no
        // fault left and goes to the title.
        game.Server.Faults.Set(Fault.Status(503), "maintenancej/");
        game.Server.Faults.Set(Fault.Error(1, """{"error":{"message":"到18:00"}}"""), "maintenancej/");
        game.Server.Faults.Set(Fault.Error(1, """{"error":{"message":"到19:00"}}"""), "maintenancej/");
        Ask();

        game.Play("""
            wait text "到18:00"
            tap ReloadButton
            wait text "到19:00"
            tap ReloadButton
            wait scene Title
            """);
    }

    /// <summary>
    /// A path is completed to a full address with a slash at its end, while a full address is kept.
    /// An empty message or an unreadable body gives a stock text, and without an address there is
    /// no button.
    /// </summary>
    [Theory]
    [InlineData("""{"data":{"error":{"message":"帳號已停用","url":"info/events"}}}""", "帳號已停用", "/info/events/")]
    [InlineData("""{"data":{"error":{"message":"","url":"https://news.test/a"}}}""", "這個帳號", "https://news.test/a")]
    [InlineData("""{"data":{"error":{"message":"停用","url":""}}}""", "停用", null)]
    [InlineData("<html>", "這個帳號", null)]
    public void A_banned_player_reads_why(string body, string message, string? page)
    {
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        game.Server.Faults.Set(Fault.Status(410, body), "maintenancej/");
        Ask();

        game.Play($"""
            wait scene ForceNoticeToUser
            wait text "{message}"
            {(page is null ? "expect no \"詳細說明\"" : "tap PageButton")}
            """);

        // SingleOrDefault gives null if no page was opened and throws if there were several.
        var opened = game.Stage.Device.OpenedPages.SingleOrDefault();
        Assert.True(page is null ? opened is null : opened!.Contains(page), opened);
    }

    /// <summary>
    /// Sends the check without waiting; the script that follows waits for what comes of it.
    /// </summary>
    static void Ask() => Check.Request.Fetch(ResponseHandling<Check.Response>.CreateAsNoHandling());
}
