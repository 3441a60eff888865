/*
 * Runs changes between two small scenes, kept as XML in a MemoryStore, on a TestStage and checks
 * what lives before, during and after a change. Change asks for a scene and steps the stage until
 * the pending change is done; tests that look in between hold the pending object themselves. The
 * constructor gives the static Probe.Log a new list, so a test reads just the lines logged since
 * it began.
 */
using System.Collections;
using Engine;

namespace Tests;

public sealed class SceneTests : IDisposable
{
    readonly MemoryStore store = new MemoryStore()
        .Add("Scenes/First.xml", "<scene><node name='old'><component type='Probe'/></node></scene>")
        .Add("Scenes/Second.xml", "<scene><node name='new'><component type='Probe' Inside='other'/></node><node name='other'/></scene>");

    readonly TestStage stage;

    public SceneTests() => (stage, Probe.Log) = (new TestStage(store), []);

    public void Dispose() => stage.Dispose();

    void Change(string name)
    {
        var change = stage.Scenes.Change(name);
        stage.StepUntil(() => change.IsDone);
    }

    [Fact]
    public void The_old_scene_runs_until_the_swap_and_goes_before_the_new_one_is_created()
    {
        Change("First");
        var kept = new SceneNode("kept").AddComponent<Probe>();
        stage.Scenes.Keep(kept.Node);
        var (keptSteps, oldSteps) = (0, 0);
        IEnumerator Count(Action step) { while (true) { step(); yield return null; } }
        kept.StartRoutine(Count(() => keptSteps++));
        // Null until the old scene's routine first runs; from then on ??= keeps the first request,
        // so one change is asked for however often the routine goes on.
        IPending? change = null;
        // A routine of the old scene asks for the change and goes on.
        Live.Find("old")!.GetComponent<Probe>()!.StartRoutine(Count(() => { oldSteps++; change ??= stage.Scenes.Change("Second"); }));

        stage.StepUntil(() => change!.IsDone);
        Assert.Equal(keptSteps, oldSteps);
        stage.Step(frames: 2);

        Assert.Equal(keptSteps, oldSteps + 2);
        // Leaves out the kept probe and starts at the destruction, so a "new created" that came
        // too early would be missing from these four lines.
        var order = Probe.Log.Where(line => !line.StartsWith("kept")).SkipWhile(line => line != "old destroyed").Take(4);
        Assert.Equal(["old destroyed", "new created", "new enabled", "new start"], order);
        Assert.Equal("Second", stage.Scenes.ActiveName);
        Assert.Same(Live.Find("other"), Live.Find("new")!.GetComponent<Probe>()!.Inside);
    }

    [Fact]
    public void Nothing_that_hooks_and_listeners_do_holds_up_a_change()
    {
        Change("First");
        Live.Find("old")!.GetComponent<Probe>()!.OnDestroy = _ => Probe.On("left behind").OnDestroy = _ => throw new InvalidOperationException();
        stage.Scenes.Unloaded += _ => throw new InvalidOperationException();

        Change("Second");

        Assert.Null(Live.Find("left behind"));
        Assert.NotNull(Live.Find("new"));
    }

    [Fact]
    public void A_prepared_scene_is_not_read_again_even_if_others_come_before_it()
    {
        var prepared = stage.Scenes.Prepare("Second");
        stage.StepUntil(() => prepared.IsDone);
        // A second read would now give a node called "read again" and no "new". Unloading and
        // collecting afterwards would drop a prepared scene that nothing holds.
        store.Add("Scenes/Second.xml", "<scene><node name='read again'/></scene>");
        Change("First");
        stage.Resources.UnloadUnused();
        GC.Collect();

        Change("Second");

        Assert.NotNull(Live.Find("new"));
    }

    [Fact]
    public void An_unknown_scene_changes_nothing_and_the_next_one_comes()
    {
        Change("First");
        var wrong = stage.Scenes.Change("Nowhere");
        Assert.Same(wrong, stage.Scenes.Change("Nowhere"));
        var right = stage.Scenes.Change("Second");

        // A change that finds no scene is done as well, but leaves the old one standing until the
        // right one comes.
        stage.StepUntil(() => wrong.IsDone);
        Assert.NotNull(Live.Find("old"));
        stage.StepUntil(() => right.IsDone);
        Assert.Null(Live.Find("old"));
    }
}
