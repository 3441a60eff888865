/*
 * Pins down when component hooks run, in what order, and what happens to them when nodes are
 * switched off, destroyed or fail. Probe components write each hook to Probe.Log, and their
 * delegates let a test act from inside a hook. Creating and activating run hooks within the call
 * itself, while start, frame and late hooks need stage.Step. The tests therefore compare the log
 * before and after a step.
 */
using Engine;

namespace Tests;

public sealed class HookTests : IDisposable
{
    readonly TestStage stage = new();

    /// <summary>
    /// The log is static and outlives a test on the same thread, so every test begins with a fresh
    /// list.
    /// </summary>
    public HookTests() => Probe.Log = [];

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Created_and_enabled_run_inside_the_call_and_start_before_the_first_step()
    {
        Probe.On();
        Assert.Equal(["created", "enabled"], Probe.Log);

        stage.Step();

        Assert.Equal(["created", "enabled", "start", "frame", "late"], Probe.Log);
    }

    [Fact]
    public void A_component_on_an_inactive_node_is_created_at_the_first_activation()
    {
        var node = new SceneNode("probe") { Active = false };
        node.AddComponent<Probe>();
        stage.Step();
        Assert.Empty(Probe.Log);

        // The second assignment changes nothing and must not run the hooks again.
        node.Active = true;
        node.Active = true;

        Assert.Equal(["created", "enabled"], Probe.Log);
    }

    [Fact]
    public void A_node_switched_off_in_its_own_created_hook_waits_for_the_next_activation()
    {
        var model = new SceneNode("probe") { Active = false };
        // The created hook switches the node off before enabled can run, so the first activation
        // logs just "created". That hook runs once in a component's life, so the second activation
        // is not undone and goes through to the frame.
        model.AddComponent<Probe>().OnCreate = probe => probe.Node.Active = false;

        model.Active = true;
        stage.Step();
        Assert.Equal(["created"], Probe.Log);

        model.Active = true;
        stage.Step();
        Assert.Equal(["created", "enabled", "start", "frame", "late"], Probe.Log);
    }

    [Fact]
    public void A_start_hook_may_add_components_that_start_in_the_same_frame()
    {
        // The child is added while starts are being run, and its own start still comes before the
        // first frame hook. No component gets a frame before it has started, even one that arrives
        // this late.
        Probe.On("parent").OnStart = parent => Probe.On("child", parent.Node);

        stage.Step();

        Assert.Equal(["parent created", "parent enabled", "parent start", "child created", "child enabled", "child start",
            "parent frame", "child frame", "parent late", "child late"], Probe.Log);
    }

    [Fact]
    public void A_node_that_destroys_itself_lives_to_the_end_of_the_frame()
    {
        var probe = Probe.On();
        // Destroy waits for the end of the frame, so the node still counts as alive here and its
        // late hook runs too.
        probe.OnFrame = self => { self.Node.Destroy(); Assert.False(self == null); };

        stage.Step();

        // The variable still holds a reference. The == of engine objects reports a destroyed one
        // as null, which a plain reference check would not do.
        Assert.True(probe == null);
        Assert.Equal(["created", "enabled", "start", "frame", "late", "disabled", "destroyed"], Probe.Log);
    }

    [Fact]
    public void Destroying_the_parent_at_once_skips_the_siblings_but_not_the_rest_of_the_step()
    {
        var parent = new SceneNode("parent");
        var wentOn = false;
        Probe.On("first", parent).OnFrame = self =>
        {
            // DestroyNow takes effect inside the call: self equals null on the next line, yet the
            // running hook goes on to its end.
            parent.DestroyNow();
            wentOn = self == null;
        };
        Probe.On("second", parent);

        stage.Step();

        Assert.True(wentOn);
        Assert.DoesNotContain("second frame", Probe.Log);
        Assert.Equal(1, Probe.Log.Count(line => line == "second destroyed"));
    }

    [Fact]
    public void Hooks_of_what_goes_may_destroy_more_of_it_but_leave_nothing_behind()
    {
        var parent = new SceneNode("parent");
        var first = Probe.On("first", parent);
        var second = Probe.On("second", parent);
        // Destroys a sibling and the parent again while the parent is already going, and hangs a
        // new copy under it. Each destroyed hook must still run exactly once, and the copy must
        // not survive.
        first.OnDestroy = _ =>
        {
            second.Node.DestroyNow();
            parent.DestroyNow();
            Live.Instantiate(new SceneNode("late"), parent)!.Destroy();
        };

        parent.DestroyNow();
        // Renaming dead nodes must not enter them in the lookup by name again.
        parent.Name = first.Name = "renamed";
        stage.Step();

        Assert.Equal(["first destroyed", "second destroyed"], Probe.Log.Where(line => line.EndsWith("destroyed")));
        Assert.True(Live.Find("second") == null && Live.Find("renamed") == null && Live.Find("late(Clone)") == null);
        Assert.DoesNotContain(stage.LogLines, line => line.Contains("error"));
    }

    [Fact]
    public void A_delayed_destruction_counts_game_time()
    {
        var node = new SceneNode("probe");
        node.Destroy(after: 0.5);

        // 0.5 s is 30 frames, so the node is alive after 29 and gone after one more.
        stage.Step(frames: 29);
        Assert.False(node == null);
        stage.Step();
        Assert.True(node == null);
    }

    [Fact]
    public void A_failing_hook_is_logged_with_its_node_and_ends_alone()
    {
        // The exception ends this one hook call. The late hook of the same component and the hooks
        // of the other node still run.
        Probe.On("broken").OnFrame = _ => throw new InvalidOperationException("no luck");
        Probe.On("whole");

        stage.Step();

        Assert.Contains("whole frame", Probe.Log);
        Assert.Contains("broken late", Probe.Log);
        Assert.Contains(stage.LogLines, line => line.Contains("Probe on broken") && line.Contains("no luck"));
    }

    [Fact]
    public void Of_several_who_are_told_something_one_may_fail()
    {
        var told = new List<string>();
        var signal = new Signal();
        // Registers a listener that throws ahead of one that records, so a name in the list proves
        // that the failure did not cut off those behind it.
        void Listen(Action<Action> register, string name)
        {
            register(() => throw new InvalidOperationException(name));
            register(() => told.Add(name));
        }
        Listen(listener => stage.Paused += _ => listener(), "pause");
        Listen(listener => stage.Quitting += listener, "end");
        Listen(signal.Add, "signal");
        var result = stage.Background.Run(() => 1);
        Listen(listener => result.Then(_ => listener()), "result");

        stage.NotifyPaused(true);
        signal.Invoke();
        // The background work takes an unknown number of frames, so the stage is stepped until the
        // result is there.
        stage.StepUntil(() => result.IsDone);
        stage.NotifyQuitting();

        Assert.Equal(["pause", "signal", "result", "end"], told);
        Assert.Equal(4, stage.LogLines.Count(line => line.StartsWith($"error: {nameof(HookTests)}: ")));
    }

    [Fact]
    public void A_disabled_component_stands_still_while_its_routines_go_on()
    {
        var probe = Probe.On();
        var steps = 0;
        System.Collections.IEnumerator Count() { while (true) { steps++; yield return null; } }
        probe.StartRoutine(Count());
        probe.Enabled = false;

        stage.Step(frames: 3);

        Assert.DoesNotContain("frame", Probe.Log);
        // The first count happens inside StartRoutine and each of the three frames adds one.
        // Disabling a component silences its frame hook but does not end its routines, as
        // switching off its node would.
        Assert.Equal(4, steps);
    }
}
