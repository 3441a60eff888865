/*
 * Checks signing up, logging in again and reading the member record against the test server that
 * TestGame brings along. A request ends in a callback that runs only while the game is stepped, so
 * the helpers wait through WaitFor, Ask or StepUntil. Faults are set on the server just before the
 * request they should hit.
 */
using Game.Net;
using Game.Net.Api;
using Game.Net.Api.Tutoj;
using Server.Http;

namespace Tests;

public sealed class AccountTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    bool Register() => game.WaitFor<bool>(TemporaryRegistration.Execute);

    [Fact]
    public void A_new_player_is_signed_up_and_what_the_server_changes_stands_in_the_database()
    {
        Assert.True(Register());

        Name("諾亞");

        Assert.Equal("諾亞", ReadMember().name);
        Assert.NotEqual("", MemberAccount.Instance.GetMemberId());
    }

    [Fact]
    public void An_expired_log_in_is_renewed_behind_the_scenes_for_all_who_wait()
    {
        Register();
        var token = Authentication.Instance!.Token;
        game.Server.ExpireLogIns();

        var answers = 0;
        // Five requests are sent before the game is stepped, so they meet the expired token
        // together. The error callback does nothing, so one failure would keep the count below 5.
        for (var i = 0; i < 5; i++)
            Update.Request.Fetch(1, ResponseHandling<Update.Response>.Create(_ => answers++, _ => { }));
        game.Stage.StepUntil(() => answers == 5);

        Assert.NotEqual(token, Authentication.Instance.Token);
        Assert.Null(game.Dialog);
    }

    [Theory]
    [InlineData(500)]   // leads to the title
    [InlineData(401)]   // the account is refused
    public void After_a_log_in_that_came_to_nothing_the_next_one_works(int status)
    {
        Register();
        game.Server.ExpireLogIns();
        game.Server.Faults.Set(Fault.Status(status), "api/login");
        Update.Request.Fetch(1, ResponseHandling<Update.Response>.CreateAsNoHandling());
        game.Answer($"{status}");
        // The request has to end even though its log in failed; otherwise the next Fetch would
        // find it still running.
        game.Stage.StepUntil(() => Update.Request.IsFinished);

        Assert.Equal(0, game.Ask<Update.Response>(told => Update.Request.Fetch(1, told)).error_cd);
    }

    [Fact]
    public void A_refused_sign_up_is_told_and_ends()
    {
        game.Server.Faults.Set(Fault.Status(401), "api/signup");
        bool? outcome = null;
        TemporaryRegistration.Execute(hasSucceeded => outcome = hasSucceeded);

        game.Answer("401");

        // The outcome starts as null, which Assert.False rejects as well, so this also proves that
        // the callback was called.
        Assert.False(outcome);
    }

    [Fact]
    public void A_taken_id_is_replaced_by_another()
    {
        game.Server.Faults.Set(Fault.Status(409), "api/signup");

        Assert.True(Register());
    }

    /// <summary>
    /// The same callback serves success and error, so the wait ends either way; the caller has to
    /// check the result itself.
    /// </summary>
    void Name(string name) => game.WaitFor<InputName.Response>(done =>
        InputName.Request.Fetch(ResponseHandling<InputName.Response>.Create(done, done), name));

    /// <summary>
    /// Fetches the index first and then reads the database instead of the answer, which shows that
    /// the response was written there.
    /// </summary>
    Game.Data.Model.Member ReadMember()
    {
        var id = MemberAccount.Instance.GetMemberId();
        game.WaitFor<Game.Net.Api.Memberj.Index.Response>(done =>
            Game.Net.Api.Memberj.Index.Request.Fetch(ResponseHandling<Game.Net.Api.Memberj.Index.Response>.Create(done, done), id));
        return DatabaseUser.CreateAsMyAccount().GetOrNull<Game.Data.Model.Member>(id)!;
    }
}
