/*
 * Steps the loading screen, FaderCanvas and FadeVector through their fades by counted frames, and
 * checks when their callbacks come. The callbacks write to log, so its content and order show
 * which requests were carried out and which were dropped. A stage step is a sixtieth of a second,
 * which turns the durations into frame counts.
 */
using Game.UI;

namespace Tests;

/// <summary>What covers the screen: the loading screen and faders.</summary>
public sealed class CoverTests : IDisposable
{
    // 0.25 s, and a frame for the routine to go on.
    const int FadeFrames = 16;

    readonly FrameStage frame = new();
    readonly List<string> log = [];

    public void Dispose() => frame.Dispose();

    [Fact]
    public void The_loading_screen_calls_back_when_the_screen_is_covered_and_when_it_is_free()
    {
        var loading = NowLoading.Instance!;
        loading.StartLoading(() => log.Add("covered"));
        // 14 frames are too few for the fade; the two after them make the full 16.
        frame.Stage.Step(FadeFrames - 2);
        Assert.Empty(log);
        frame.Stage.Step(frames: 2);
        // The screen is covered already, so this calls back within the call, with no frame
        // between.
        loading.StartLoading(() => log.Add("still covered"));
        Assert.Equal(["covered", "still covered"], log);

        loading.EndLoading(() => log.Add("free"));
        frame.Stage.Step(FadeFrames);
        Assert.Equal("free", log[^1]);
        Assert.False(loading.IsRunning);
    }

    /// <summary>The scene behind it changes only then, and the next cover has the usual picture again.</summary>
    [Fact]
    public void A_picture_of_ones_own_is_waited_for_and_goes_with_the_cover()
    {
        var loading = NowLoading.Instance!;
        var parties = new SceneNode("Parties").AddComponent<Arrival>();
        loading.StartLoading(() => log.Add("covered"), picture: parties);
        // Twice the time of the fade has passed, so only the picture can be holding the callback
        // back.
        frame.Stage.Step(2 * FadeFrames);
        Assert.Empty(log);
        parties.IsThere = true;
        frame.Stage.Step(frames: 2);
        Assert.Equal(["covered"], log);

        loading.EndLoading();
        frame.Stage.Step(2 * FadeFrames);
        Assert.True(parties.IsDestroyed);
        Assert.False(loading.IsRunning);
    }

    [Fact]
    public void Who_must_be_heard_waits_until_the_loading_screen_has_faded()
    {
        var loading = NowLoading.Instance!;
        // Covers at once, so that one frame after EndLoading the screen is in the middle of fading
        // out.
        loading.StartLoading(isNoFade: true);
        loading.EndLoading();
        frame.Stage.Step();
        loading.StartLoading(() => log.Add("dropped"));
        loading.StartLoadingAfterFade(() => log.Add("heard"));

        // Time for two fades: the old cover has to go before the one that waited can come.
        frame.Stage.Step(2 * FadeFrames);
        Assert.Equal(["heard"], log);
        Assert.True(loading.IsRunning);
    }

    [Fact]
    public void A_fader_drops_what_is_asked_while_it_fades_unless_it_was_stopped()
    {
        var fader = FaderCanvas.Create();
        fader.StartFade(0.1, () => log.Add("covered"));
        // The first fade needs 6 frames and has only begun, so this request is lost together with
        // its callback, and the screen stays covered.
        fader.EndFade(0.1, () => log.Add("dropped"));
        frame.Stage.Step(frames: 8);
        Assert.Equal(["covered"], log);
        Assert.True(fader.BackGround.Enabled);

        fader.EndFade(0.1);
        // Stopping the running fade lets the next request through. That one lasts zero seconds and
        // calls back before it returns.
        fader.FadeStop();
        fader.StartFadeColor(Color.White, 0, Ease.Linear, () => log.Add("at once"));
        Assert.Equal("at once", log[^1]);
        Assert.False(fader.BackGround.Enabled);

        fader.StartFadeColor(Color.Black, Color.Black, 0.1, Ease.Linear);
        fader.FadeStop();
        fader.StartFadeColor(Color.Black, Color.Clear, 0.1, Ease.Linear);
        // Half of the 6 frames, so the fade is still on its way.
        frame.Stage.Step(frames: 3);
        Assert.False(fader.IsFadeEnd);
    }

    [Fact]
    public void A_vector_walks_to_its_end_and_says_when_it_is_there()
    {
        var way = new FadeVector();
        way.setupVector4(default, new(10, 0, 0, 0), 1);
        // A call gives the place reached before its own half second counts: 0 at the start, then
        // 5, then 10 after the full second. Select runs only while the assertion reads it, so
        // Enable has to be looked at afterwards.
        Assert.Equal([0, 5, 10], Enumerable.Range(0, 3).Select(_ => way.CalclateVector4(0.5f).X));
        Assert.False(way.Enable);
    }

    sealed class Arrival : LoadingPicture
    {
        /// <summary>
        /// Set by the test, to decide when the loading screen may report that it covers.
        /// </summary>
        public bool IsThere;

        public override bool HasArrived => IsThere;
    }
}
