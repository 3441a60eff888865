/*
 * Plays small films written as text and checks which scenes are shown, how their parts move, when
 * sounds start and how mistakes are logged. The constructor sets up a canvas with a FilmPlayer and
 * counts its Ended events. Play puts a film into the store, loads it and starts it; the tests then
 * step the stage and look through Shown and Hears. Sixty frames make a second, and the first one
 * shows time zero.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class FilmTests : IDisposable
{
    readonly MemoryStore store = new MemoryStore()
        .Add("Parts/block.xml", """<node size="10 10"><param name="tint" default="#fff"/><component type="Image" Color="{tint}"/></node>""")
        .Add("tone.ogg", File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "sound", "tone.ogg")));
    readonly TestStage stage;
    readonly FilmPlayer player;
    int ended;

    public FilmTests()
    {
        stage = new TestStage(store);
        var screen = new SceneNode("Screen");
        screen.AddComponent<Canvas>();
        screen.AddRect().Size = new Vector2(480, 800);
        player = screen.AddComponent<FilmPlayer>();
        player.Ended += () => ended++;
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Scenes_follow_each_other_while_their_parts_move_and_the_end_is_told_once()
    {
        Play("""
            <film parts="Parts">
              <scene name="First" seconds="1">
                <block name="Boat" tint="#f00" at="0: 0 0, 1: 60 0 linear"><block name="Flag" every="0.5" turn="0: 0, 0.5: 90 linear"/></block>
              </scene>
              <scene name="Second" seconds="1"><block alpha="0.5"/></scene>
              <scene name="Veil" at="0.5" seconds="1"><block/></scene>
            </film>
            """);

        // At 0.75 s the boat is at 0.75 * 60 = 45. The flag starts over every 0.5 s, so it is 0.25
        // s into its turn, at 45 degrees.
        stage.Step(frames: 46);     // three quarters of a second have been shown
        var boat = Live.Find("Boat")!;
        Assert.Equal((45, new Color(1, 0, 0)), (MathF.Round(boat.Rect!.Anchored.X), boat.GetComponent<Image>()!.Color));
        Assert.Equal(45, boat.Children[0].Transform.LocalAngles.Z, 0.1);
        Assert.Equal(["First", "Veil"], Shown());

        Live.Clock.Scale = 0;      // a film goes on
        // Now at 1.25 s: Second follows First at 1 s, while Veil lasts from 0.5 to 1.5 s.
        stage.Step(frames: 30);
        Assert.Equal(["Second", "Veil"], Shown());
        player.Pause();
        stage.Step(frames: 100);
        player.Play();
        // The hundred paused frames do not count, so this reaches 1.25 + 43/60 = 1.97 s, just
        // short of the end at 2 s.
        stage.Step(frames: 43);
        Assert.Equal(0, ended);
        stage.Step(frames: 60);
        Assert.Equal((1, false), (ended, player.IsPlaying));
    }

    [Fact]
    public void Sounds_come_at_their_time_and_wait_while_the_film_does()
    {
        Play("""<film parts="Parts"><scene seconds="5"><sound of="tone" at="0.5"/></scene></film>""");
        // Thirty frames show up to 29/60 s; the next one reaches 0.5 s and starts the sound.
        stage.Step(frames: 30);
        Assert.False(Hears());
        stage.Step();
        Assert.True(SpinWait.SpinUntil(Hears, TimeSpan.FromSeconds(10)));   // it is decoded while it plays

        player.Pause();
        // The first block after a halt may still hold sound, so it is mixed and dropped before
        // silence is expected.
        Hears();
        Assert.False(Hears());
        player.Play();
        Assert.True(Hears());
        player.Stop();
        Hears();
        Assert.False(Hears());
    }

    [Theory]
    [InlineData("<boat/>", "there is no part Parts/boat")]
    [InlineData("<block tint='#f00' att='0: 1, 1: 2'/>", "moves att of block0")]
    [InlineData("<block at='0: 1 1, soon: 2 2'/>", "no run of keys")]
    [InlineData("<sound of='bang'/>", "there is no sound bang")]
    public void A_mistake_is_named(string part, string problem)
    {
        Play($"""<film parts="Parts"><scene seconds="1">{part}</scene></film>""");
        Assert.Contains(stage.LogLines, line => line.Contains(problem) && !line.Contains('\n'));
    }

    void Play(string film)
    {
        store.Add("Film.film", film);
        player.Film = stage.Resources.Load<Film>("Film");
        player.Play();
    }

    /// <summary>
    /// Scene nodes are found below "Film" and may carry "(Clone)" in their names, which is taken
    /// off for the comparison.
    /// </summary>
    string[] Shown() => [.. player.Node.FindPath("Film")!.Children.Where(scene => scene.Active).Select(scene => scene.Name.Replace("(Clone)", ""))];

    /// <summary>Whether the next twentieth of a second holds any sound.</summary>
    bool Hears()
    {
        // Rate / 10 numbers are a twentieth of a second because two channels share the block.
        // Mixing uses the sound up, so every call hears the next stretch.
        var block = new float[Sound.Rate / 10];
        stage.Sound.Mix(block);
        return block.Any(sample => Math.Abs(sample) > 0.001f);
    }
}
