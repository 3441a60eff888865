using Engine;

namespace Tests;

/// <summary>An engine without a window whose time the test steps itself: 60 frames a second unless said otherwise.</summary>
public sealed class TestStage : Engine.Stage
{
    /// <summary>Milliseconds that a frame waits for work on other threads, so that game time doesn't outrun a busy machine.</summary>
    const int MostWait = 50;

    const int LongestEnd = 5000;

    readonly DirectoryInfo folder;
    readonly IResourceStore[] stores;
    readonly IEnumerable<string> log;

    public TestStage(params IResourceStore[] stores) : this(Directory.CreateTempSubdirectory("korvid-test-"), stores) { }

    TestStage(DirectoryInfo folder, IResourceStore[] stores) : base(new HeadlessDevice(folder.FullName), stores)
    {
        (this.folder, this.stores) = (folder, stores);
        log = Log.Capture();
    }

    /// <summary>What the game loads by path.</summary>
    public static IResourceStore BuiltResources => new FolderStore(Path.Combine(BuiltContent.Folder, "builtin"), Path.Combine(BuiltContent.Folder, "builtin.txt"));

    /// <summary>Ends this one, and begins another that finds its files, as the next start of the game does.</summary>
    public TestStage StartAgain()
    {
        base.Dispose();
        return new TestStage(folder, stores);
    }

    /// <summary>What was logged so far, also by other threads.</summary>
    public List<string> LogLines => [.. log];

    public new HeadlessDevice Device => (HeadlessDevice)base.Device;

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            Step(1.0 / Clock.TargetRate);
    }

    /// <summary>Runs a routine on a node of its own.</summary>
    public Routine Run(System.Collections.IEnumerator steps) => new SceneNode("runner").AddComponent<Runner>().StartRoutine(steps);

    /// <summary>Steps until the condition holds, giving work on other threads its time; fails after some seconds.</summary>
    public void StepUntil(Func<bool> condition, int seconds = 40)
    {
        var end = DateTime.UtcNow.AddSeconds(seconds);
        while (!condition())
        {
            if (DateTime.UtcNow > end)
                throw new TimeoutException("The condition did not come true.\n" + string.Join('\n', LogLines));
            Step();
            for (var waited = 0; Background.IsWorking && waited < MostWait; waited++)
                Thread.Sleep(1);
        }
    }

    /// <summary>What is still being written needs its folder.</summary>
    public override void Dispose()
    {
        base.Dispose();
        SpinWait.SpinUntil(() => !Background.IsWorking, LongestEnd);
        folder.Delete(recursive: true);
    }

    sealed class Runner : Component;
}
