/*
 * Checks that collected error text is posted to the address in an environment variable, and that
 * it cannot grow without end. Both the variable and SlackNotice's text belong to the whole
 * process, so Dispose resets them for the tests that follow.
 */
using Game.Net;
using Game.Net.Api;

namespace Tests;

public sealed class ErrorNoticeTests : IDisposable
{
    const string Setting = "KORVID_NOTICE_URL";

    readonly RecordedServer server = new();

    public void Dispose()
    {
        Environment.SetEnvironmentVariable(Setting, null);
        SlackNotice.ClearText();
        server.Dispose();
    }

    [Fact]
    public void Errors_go_where_the_setting_says_and_nowhere_without_one()
    {
        var failure = "";
        SlackNotice.AppendText("error: 燈熄了");
        SlackNotice.Post(error => failure = error);
        Assert.Equal(Setting, failure);

        Environment.SetEnvironmentVariable(Setting, WebServer.CreateUrl("hook"));
        SlackNotice.Channel = "#ravens";
        var asked = server.Ask(() => SlackNotice.Post(error => failure = error));

        // The text outlived the first, failed Post. On success the callback receives an empty
        // string, which replaces the earlier failure.
        Assert.StartsWith("POST hook {\"text\":\"*server time*", asked);
        Assert.Contains("error: 燈熄了", asked);
        Assert.Contains("\"channel\":\"#ravens\"", asked);
        Assert.Equal("", failure);
    }

    [Fact]
    public void What_nobody_posts_begins_anew_when_it_has_grown_too_long()
    {
        SlackNotice.AppendText(new string('a', 1_000_001));
        // The length is checked on the next append, which drops the old text.
        SlackNotice.AppendText("b");

        Assert.Equal("b\n", SlackNotice.Text);
    }
}
