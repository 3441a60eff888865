/*
 * Plays a made-up story on a headless stage and prints frame counts, times and allocated bytes.
 * Every frame goes through Step, which appends its duration to the shared list times. Run and
 * Stand clear that list where a measured stretch begins, so loading and settling don't count. Run
 * turns the pages first and calls Stand last, so the standing frames are those of page 0, where
 * the way back ends.
 */
using System.Diagnostics;
using Game.App;
using Game.Story;
using Stage = Engine.Stage;

namespace Benchmarks;

/// <summary>
/// A story of forty pages, turned as fast as they come, to its end and back to its beginning. Then what a frame takes
/// while a page stands, with people on it who breathe and blink.
/// </summary>
public sealed class StoryBenchmark : Benchmark
{
    const int Pages = 40, Covered = 6, Settling = 600, Standing = 1200;

    readonly List<double> times = [];

    public override string Name => "story";

    public override void Run()
    {
        using var stage = new Stage(new HeadlessDevice(Directory.CreateTempSubdirectory("korvid-story-").FullName), new FolderStore(Path.Combine(ContentFolder, "builtin"), Path.Combine(ContentFolder, "builtin.txt")));
        SharedObject.Init();
        MemberAccount.Reset("7");
        DatabaseUser.CreateAsMyAccount().Register(new Story { story_no = "900", speaks = [.. Enumerable.Range(0, Pages).Select(PageOf)] });
        var player = DemoScriptPlayer.Create();
        player.Play("900");
        while (!player.Executor!.IsVisible)
        {
            Step(stage);
            Thread.Sleep(1);
        }
        var director = player.Executor.Director;
        // The first page begins while the screen is still covered.
        for (var frame = 0; frame < Covered; frame++)
            Step(stage);
        times.Clear();
        for (var page = 1; page < Pages; page++)
            TurnTo(page, director.OnClickedNext);
        for (var page = Pages - 2; page >= 0; page--)
            TurnTo(page, director.OnClickedPrevious);
        Print("frames", times.Count, "");
        Print("longest", times.Max(), "ms");
        Stand(stage);

        void TurnTo(int page, Action tap)
        {
            // Taps before every frame until the director reports the page, so one turn may take
            // several taps and frames, and all of them go into times.
            while (director.PageIndex != page)
            {
                tap();
                Step(stage);
            }
        }
    }

    /// <summary>
    /// The remainders let the features meet in changing combinations. Page 1 has effect_no 25, a
    /// shake and an image at once; so has page 31, but with background 8 instead of 2.
    /// </summary>
    static Story.Speak PageOf(int number) => new()
    {
        body = "島還浮著，只是越漂越遠。燈一直亮著。",
        name_plate = "燼羽",
        controller_mode = 1,
        background_id = number % 8 + 1,
        effect_no = number % 5 == 1 ? 25 : 0,
        screen_color = number % 4 == 0 ? "ffc8a4#1" : "",
        shake = number % 6 == 1 ? "BG,CHA/0.35/12,4/24/40/0/1/1" : "",
        chars =
        [
            new() { id = "5001011", pos = 1, look = 1, on = 1, feeling = number % 12, face = number % 6, effect = number % 3 == 0 ? 3 : 0 },
            new() { id = number % 2 == 0 ? "1001011" : "4001012", pos = 3, face = number % 5 },
        ],
        imgs = number % 3 == 1 ? [new() { type = 1, name = "letter", scale = 1 }] : [],
    };

    void Stand(Stage stage)
    {
        for (var frame = 0; frame < Settling; frame++)
            Step(stage);
        times.Clear();
        var allocated = new List<long>(Standing);
        for (var frame = 0; frame < Standing; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Step(stage);
            // The difference is taken before Add runs, so this list's own memory isn't counted.
            allocated.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }
        // The value at index 600 of 1200 in rising order, which a few slow frames hardly move.
        Print("ms", times.Order().ElementAt(Standing / 2), "ms");
        Print("allocated", allocated.Order().ElementAt(Standing / 2), "bytes");
    }

    void Step(Stage stage)
    {
        var start = Stopwatch.GetTimestamp();
        stage.Step(1.0 / 60);
        // The draw lists are gathered within the timed span, so their cost is part of the frame.
        for (var i = 0; i < stage.Cameras.All.Count; i++)
            stage.Cameras.Collect(stage.Cameras.All[i]);
        times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
}
