/*
 * Sends a rename request through Connection.Ask to the test game's server and watches the progress
 * indicator and the back button around it. Ask starts the routine and keeps the response handling
 * in a field, so a test can follow the routine and the answer separately.
 */
using Game.Net;
using Game.Net.Api;
using Game.Net.Api.Memberj;
using Game.UI;
using Game.UI.Kit;
using Server.Http;

namespace Tests;

public sealed class ConnectionTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// Ask replaces this through its out argument before a test reads it.
    /// </summary>
    ResponseHandling<ItemName.Response> asked = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Nothing_can_be_done_until_a_refusal_is_told_in_the_screens_own_words()
    {
        var asking = Ask("很長很長很長的名字");
        Assert.True(MinimumProgressDisplay.IsRunning);
        Assert.False(BackButtonController.Instance!.IsEnabled);

        // The server refuses the name for its length, and Ask maps that error code to this text.
        game.Answer(nameof(TextId.TITLE_REGISTER_NAME_ERROR_RANGE));

        game.Stage.StepUntil(() => asking.IsDone);
        Assert.False(MinimumProgressDisplay.IsRunning);
        Assert.True(BackButtonController.Instance.IsEnabled);
        Assert.False(asked.HasSucceeded);
    }

    [Theory]
    [InlineData("the screen has gone")]
    [InlineData("the player is led to the title")]
    public void The_indicator_goes_also_when(string what)
    {
        var isForced = what == "the player is led to the title";
        // Requests under this path now fail with status 500, which no entry of the dictionary in
        // Ask covers.
        if (isForced)
            game.Server.Faults.Set(Fault.Status(500), "memberj/");
        var asking = Ask("新名字");
        // The routine loses its owner while the request is still under way.
        if (!isForced)
            asking.Owner.Node.DestroyNow();

        // Waits for the answer and not for the routine, which gets one more frame to finish.
        game.Stage.StepUntil(() => asked.IsOver);
        game.Stage.Step();

        Assert.False(MinimumProgressDisplay.IsRunning);
        Assert.True(asking.IsDone);
    }

    Routine Ask(string name)
    {
        return game.Stage.Run(Connection.Ask(answer => ItemName.Request.Fetch(answer, name), out asked, new Dictionary<int, TextId>
        {
            [ErrorCode.ERROR_CD_INCORRECT_LENGTH] = TextId.TITLE_REGISTER_NAME_ERROR_RANGE,
        }));
    }
}
