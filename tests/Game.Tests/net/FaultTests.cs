/*
 * Puts faults between client and server and checks where the player ends up: trying again, at the
 * title, or back on the screen with an error. A test sets a fault for a path, sends a request,
 * steps the game until a dialog asks, and answers it. The common request is Check, whose callbacks
 * write to outcome; Questj.Index joins in where two requests must fail side by side. Long waits
 * pass by stepping the game's time.
 */
using System.IO.Compression;
using Game.Http;
using Game.Net;
using Game.Net.Api;
using Game.Net.Api.Maintenancej;
using Server.Http;

namespace Tests;

/// <summary>Every kind of trouble between client and server, and where each must end.</summary>
public sealed class FaultTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Null means that neither callback has run, which is what the tests expect when the player is
    /// led to the title.
    /// </summary>
    bool? outcome;

    void Ask() => Check.Request.Fetch(ResponseHandling<Check.Response>.Create(_ => outcome = true, _ => outcome = false));

    /// <summary>
    /// Each row holds a label, the fault and a text that the dialog must show. The faults strike
    /// once, so the repeated request gets a proper answer.
    /// </summary>
    public static TheoryData<string, Fault, string> Retried => new()
    {
        { "no answer", Fault.NoAnswer, "status code 0 | 504" },
        { "empty body", Fault.EmptyBody, "client error" },
        { "cut body", Fault.CutBody, "" },
        { "unreadable body", Fault.Body("<html>"), "client error" },
        { "conflict", Fault.Status(409), "status code 409" },
        { "bad gateway", Fault.Status(502), "status code 502" },
        { "no room on the server's disk", Fault.Status(507), nameof(TextId.NO_ROOM_TO_SAVE) },
        { "unknown status", Fault.Status(429), "status code 429 | -1" },
    };

    [Theory, MemberData(nameof(Retried))]
    public void The_player_is_asked_to_try_again_and_the_same_request_succeeds(string what, Fault fault, string detail)
    {
        game.Server.Faults.Set(fault, "maintenancej/");
        Ask();

        game.Answer(detail);

        game.Stage.StepUntil(() => outcome == true);
        // The label is there to tell the rows apart in the test report; this is its only use.
        Assert.NotEmpty(what);
    }

    [Theory]
    [InlineData(504)]  // all are sent again
    [InlineData(500)]  // leads to the title
    public void Requests_that_fail_together_are_one_question(int status)
    {
        game.Server.Faults.Set(Fault.Status(status), "maintenancej/");
        game.Server.Faults.Set(Fault.Status(status), "questj/");
        Ask();
        Game.Net.Api.Questj.Index.Request.Fetch(new());
        game.Stage.StepUntil(() => game.Dialog is { IsOpen: true });
        // The extra second and the wait for LongestWait to reach 0 let the slower request fail
        // too. Without them, a single dialog might only mean that the second failure had not come
        // yet.
        game.Stage.Step(seconds: 1);
        game.Stage.StepUntil(() => Http.Instance!.LongestWait == 0);
        Assert.Single(Http.Instance!.Node.GetAllInTree<Game.UI.MessageDialogCanvas>());

        game.Answer($"{status}");

        game.Stage.StepUntil(() => Check.Request.IsFinished && Game.Net.Api.Questj.Index.Request.IsFinished);
    }

    [Theory]
    [InlineData(400)]
    [InlineData(403)]
    [InlineData(500)]
    public void The_player_is_led_to_the_title(int status)
    {
        game.Server.Faults.Set(Fault.Status(status), "maintenancej/");
        Ask();

        game.Answer($"status code {status}");

        game.Stage.StepUntil(() => Check.Request.IsFinished && game.Stage.Scenes.ActiveName == SceneList.TITLE);
        Assert.Null(outcome);
    }

    [Fact]
    public void Who_is_refused_with_a_fresh_log_in_is_led_to_the_title()
    {
        // One 401 would be cured by a new log in without a question. The second one refuses the
        // fresh token as well, and only then is the player asked.
        game.Server.Faults.Set(Fault.Status(401), "maintenancej/", times: 2);
        Ask();

        game.Answer("status code 401");

        game.Stage.StepUntil(() => game.Stage.Scenes.ActiveName == SceneList.TITLE);
    }

    [Fact]
    public void Whoever_must_fetch_a_new_version_finds_the_title_when_they_come_back()
    {
        // The address of the store comes with the error itself, and the page is opened once. The
        // title waits behind it.
        game.Server.Faults.Set(Fault.Error(999994, """{"store_url":"https://store.test/"}"""), "maintenancej/");
        Ask();

        game.Answer(nameof(TextId.NEW_GAME_VERSION));

        game.Stage.StepUntil(() => game.Stage.Scenes.ActiveName == SceneList.TITLE);
        Assert.Equal(["https://store.test/"], game.Stage.Device.OpenedPages);
    }

    [Fact]
    public void A_server_that_does_not_answer_leaves_a_way_back()
    {
        game.Server.Faults.Set(Fault.Delay(TimeSpan.FromHours(1)), "maintenancej/");
        Ask();
        // A few frames let the request get under way before the long step; after 11 more seconds
        // the game offers a way out while the server is still silent.
        game.Stage.Step(frames: 3);
        game.Stage.Step(seconds: 11);

        game.Answer(nameof(TextId.SERVER_IS_SLOW));

        game.Stage.StepUntil(() => game.Stage.Scenes.ActiveName == SceneList.TITLE && Check.Request.IsFinished);
    }

    [Fact]
    public void A_packed_answer_cannot_fill_the_memory()
    {
        using var packed = new MemoryStream();
        // The writer has to be closed before the bytes are taken, because GZipStream writes its
        // last block on disposal. Zeros pack tightly, so a small answer unpacks to twice the
        // limit, and Unpack must stop with an exception.
        using (var writer = new GZipStream(packed, CompressionLevel.Fastest))
            writer.Write(new byte[2 * HttpAnswer.MostBytes]);

        Assert.Throws<InvalidDataException>(() => HttpAnswer.Unpack(packed.ToArray()));
    }

    [Fact]
    public void An_answer_that_never_comes_counts_as_none_after_three_minutes()
    {
        game.Server.Faults.Set(Fault.Delay(TimeSpan.FromHours(1)), "maintenancej/");
        Ask();
        game.Stage.Step(frames: 3);
        game.Stage.Step(RequestSetting.TimeOutSecond + 1);
        // The fault is removed before the question is answered, so that the repeated request meets
        // a server that replies.
        game.Server.Faults.Clear();

        game.Answer("status code 504");

        game.Stage.StepUntil(() => outcome == true);
    }

    [Fact]
    public void A_question_outlives_its_screen_but_not_a_forced_way_out()
    {
        // The fault strikes twice: the first question survives the change of scene and can still
        // be answered, and the repeat brings up a second one.
        game.Server.Faults.Set(Fault.Status(502), "questj/", times: 2);
        Game.Net.Api.Questj.Index.Request.Fetch(new());
        game.Stage.StepUntil(() => game.Dialog is { IsOpen: true });
        game.Stage.Scenes.Change(SceneList.TITLE);
        game.Stage.StepUntil(() => game.Stage.Scenes.ActiveName == SceneList.TITLE);
        game.Answer("502");
        game.Stage.StepUntil(() => game.Dialog is { IsOpen: true });

        // A 503 leaves no choice: it closes the open question and ends the waiting request, and
        // the callback of Check is not called.
        game.Server.Faults.Set(Fault.Status(503), "maintenancej/");
        Ask();

        game.Stage.StepUntil(() => Game.Net.Api.Questj.Index.Request.IsFinished && game.Dialog is null);
        Assert.Null(outcome);
    }

    [Theory]
    [InlineData(700001, false)]  // reaches the screen
    [InlineData(999992, null)]   // leads to the title
    public void Error_codes_reach_the_screen_unless_they_leave_no_choice(int code, bool? expected)
    {
        game.Server.Faults.Set(Fault.Error(code, """{"error":[{"error_message":"請稍候"},{"error_message":""}]}"""), "maintenancej/");
        Ask();

        game.Answer("請稍候");
        // For 999992 the sign is another dialog after the first answer. Comparing outcome with
        // null would be true at once and prove nothing.
        game.Stage.StepUntil(() => expected is null ? game.Dialog is { IsOpen: true } : outcome == expected);
    }

    [Fact]
    public void Whose_account_is_lost_can_begin_anew()
    {
        // There must be an account before it can be lost. After the error, the start button leads
        // to the sign-up page again, which shows that the old account is no longer used.
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        game.Server.Faults.Set(Fault.Error(700018), "maintenancej/");
        Ask();
        game.Answer("SUCCESSION_ERROR_PRE_MEMBER_NOT_FOUND");

        game.Stage.StepUntil(() => game.Stage.Scenes.ActiveName == SceneList.TITLE);
        game.Play("""
            tap TapToStartButton
            wait node SignUpPage
            """);
    }
}
