/*
 * Checks ClipPlayer with two clips, "Open" and the looping "Spin", on a root node with a child
 * named Lamp. The player starts Open by itself unless told otherwise; its node entry moves the
 * child, and its calls reach methods of the Speaker on the root. Tests set a state's Time and
 * Speed, step the stage and compare poses, settings and counts. Sixty frames make a second, and
 * the first shows the clip at its starting time.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class ClipTests : IDisposable
{
    readonly TestStage stage = MakeStage("""
        <clips>
          <clip name="Open" seconds="1">
            <node name="Lamp" at="0: 0 0, 1: 10 20 linear" turn="0.5: 90 linear" Glow="0: 0, 0.5: 1 linear" Frame="0: 0, 1: 4 linear" alpha="0.2" />
            <call at="0.5" method="PlayVoice" with="7" />
          </clip>
          <clip name="Spin" loop="yes" seconds="0.1"><call at="0" method="Tick" /></clip>
        </clips>
        """);
    readonly SceneNode root = new("root");
    readonly Lamp lamp;
    readonly ClipPlayer player;

    public ClipTests()
    {
        var node = new SceneNode("Lamp");
        // The clip finds its target by the name "Lamp" below the player's node.
        node.SetParent(root);
        lamp = node.AddComponent<Lamp>();
        root.AddComponent<Speaker>();
        player = root.AddComponent<ClipPlayer>();
        player.Clips = stage.Resources.Load<ClipSet>("Test");
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Puts both files under the name "Test", so the type asked for decides which is loaded.
    /// AnimatorTests uses it too.
    /// </summary>
    public static TestStage MakeStage(string clips = "<clips />", string animator = "<animator />") =>
        new(new MemoryStore().Add("Test.clips", clips).Add("Test.animator", animator));

    [Fact]
    public void Clip_moves_places_and_settings_and_keeps_its_last_pose()
    {
        lamp.Transform.LocalAngles = new Vector3(0, 0, 30);

        stage.Step(frames: 31);     // the first frame shows the beginning

        Assert.Equal(new Vector3(5, 10, 0), lamp.Transform.LocalPosition);
        Assert.Equal(90, lamp.Transform.LocalAngles.Z, 0.01f);      // set out from the 30 it found
        // At 0.5 s Glow has reached its last key, Frame is halfway from 0 to 4, and a lone value
        // such as alpha holds throughout.
        Assert.Equal((1f, 2, 0.2f), (lamp.Glow, lamp.Frame, lamp.Color.A));
        Assert.Equal(7, root.GetComponent<Speaker>()!.Voice);

        stage.Step(frames: 31);
        Assert.False(player.IsPlaying);
        // The time goes back to 0 at the end, but the pose does not.
        Assert.Equal(0, player["Open"]!.Time);
        Assert.Equal(10, lamp.Transform.LocalPosition.X);
    }

    [Fact]
    public void Backward_clip_ends_at_its_beginning_and_a_held_one_never()
    {
        stage.Step();
        // From 1 back to 0 at speed 1.5 takes 0.67 s, about 40 frames: still playing after 39,
        // over after 41.
        foreach (var state in player.States)
            (state.Time, state.Speed) = (1, -1.5f);
        stage.Step(frames: 39);
        Assert.True(player.IsPlaying);
        stage.Step(frames: 2);
        Assert.False(player.IsPlaying);

        (player["Open"]!.Time, player["Open"]!.Speed) = (0.5f, 0);
        // Play goes on from the Time that was set. At speed 0 the clip holds 0.5 s, where x is 5,
        // and never ends.
        player.Play("Open");
        stage.Step(frames: 200);
        Assert.True(player.IsPlaying);
        Assert.Equal(5, lamp.Transform.LocalPosition.X, 0.001f);
    }

    [Fact]
    public void Clip_that_starts_before_its_beginning_waits_in_its_first_pose()
    {
        player["Open"]!.Time = -0.5f;

        stage.Step(frames: 16);
        // Sixteen frames bring the time to -0.25, which still shows the first keys. After 61 it is
        // at 0.5 s.
        Assert.Equal((Vector3.Zero, 0f, 0), (lamp.Transform.LocalPosition, lamp.Glow, lamp.Frame));

        stage.Step(frames: 45);
        Assert.Equal(5, lamp.Transform.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void Loops_call_their_moments_once_a_round()
    {
        player.Play("Spin");

        stage.Step(frames: 18);

        // A round is 0.1 s or six frames, so the call at 0 comes in frames 1, 7 and 13.
        Assert.Equal(3, root.GetComponent<Speaker>()!.Ticks);
    }

    [Fact]
    public void Unknown_clip_plays_a_moment_so_that_whoever_waits_goes_on()
    {
        // Set before the first step, or Open would start on its own.
        player.PlaysByItself = false;
        stage.Step();
        Assert.False(player.IsPlaying);

        player.Play("Nowhere");
        Assert.True(player.IsPlaying);
        stage.Step(frames: 30);

        Assert.False(player.IsPlaying);
        Assert.Contains("Nowhere", Assert.Single(stage.LogLines));
    }

    [Fact]
    public void Steady_clips_take_no_memory()
    {
        // Slow enough that the clip neither ends nor reaches its call while memory is measured.
        player["Open"]!.Speed = 0.001f;
        // Lets whatever is set up once happen before counting starts.
        stage.Step(frames: 3);
        var before = GC.GetAllocatedBytesForCurrentThread();

        stage.Step(frames: 50);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    public sealed class Lamp : Component
    {
        /// <summary>
        /// A plain field, which the clip reaches by name just as it does the properties marked as
        /// settings.
        /// </summary>
        public float Glow;

        [Setting]
        public int Frame { get; set; }

        [Setting]
        public Color Color { get; set; } = Color.White;
    }

    public sealed class Speaker : Component
    {
        public int Ticks;
        public int Voice;

        /// <summary>
        /// The text "7" from the clip arrives here as a number.
        /// </summary>
        public void PlayVoice(int voice) => Voice = voice;

        public void Tick() => Ticks++;
    }
}
