/*
 * Runs scene services on a test stage: the singleton lookup, pausing, server time and built-in
 * loading. Each test attaches components to new nodes, calls them, and steps the stage where time
 * or loading has to move on. The stage is disposed after each test, so the static instances and
 * the clock start afresh for the next.
 */
using Game.Assets;

namespace Tests;

public sealed class ServiceTests : IDisposable
{
    readonly TestStage stage = new();

    public void Dispose() => stage.Dispose();

    sealed class Clerk : SingletonBehaviour<Clerk>;

    [Fact]
    public void The_latest_service_of_a_type_is_the_one_that_is_reached()
    {
        Assert.Null(Clerk.Instance);
        var first = new SceneNode("first").AddComponent<Clerk>();
        var second = new SceneNode("second").AddComponent<Clerk>();
        Assert.Same(second, Clerk.Instance);

        // The replaced service goes first, and its end mustn't clear the reference to its
        // successor.
        first.Node.DestroyNow();
        Assert.Same(second, Clerk.Instance);
        second.Node.DestroyNow();
        Assert.Null(Clerk.Instance);
    }

    [Fact]
    public void A_pause_inside_a_pause_leaves_the_game_paused()
    {
        var pauser = new SceneNode("pauser").AddComponent<Pauser>();
        // A scale other than 1 shows that resuming brings back the former value.
        Live.Clock.Scale = 2;
        pauser.Pause();
        pauser.Resume();
        Assert.Equal(2, Live.Clock.Scale);

        pauser.Pause();
        // Two pauses need two resumes, so one leaves the game paused.
        pauser.Pause();
        pauser.Resume();
        Assert.True(pauser.IsPause);
    }

    [Fact]
    public void After_a_sleep_the_server_is_asked_once_for_its_day()
    {
        var clock = new SceneNode("clock").AddComponent<ServerSyncTime>();
        clock.SyncWithTimeStamp(0);
        var day = new ServerDay();
        day.Begin();
        Assert.False(day.IsOver);

        stage.Step(seconds: 100);   // of which this machine's clock knows nothing
        Assert.True(day.IsOver);

        // Beginning again is enough to end the asking, even if the server stays silent.
        day.Begin();                // without an answer
        Assert.False(day.IsOver);
    }

    [Fact]
    public void A_built_in_load_ends_for_missing_things_too()
    {
        var resources = new SceneNode("resources").AddComponent<ResourceManager>();
        // Both paths end in the same name. The end of loading is then asked for by path and by
        // bare name, in another case.
        resources.LoadRequest<TextResource>("A/icon");
        resources.LoadRequest<TextResource>("B/icon");

        stage.StepUntil(() => resources.IsLoadEnd());

        Assert.True(resources.IsLoadEnd("a/icon") && resources.IsLoadEnd("ICON"));
        Assert.Null(resources.GetAsset<TextResource>("A/icon"));
    }
}
