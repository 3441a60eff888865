/*
 * Tests which steps Build makes again after sources, outputs or the steps themselves have changed.
 * Each test has its own temporary folders and three Copy steps, where pack is made from the
 * outputs of A and B. Run clears the log made and starts a new Build, so whatever Build knows of
 * earlier runs has to come from the disk.
 */
using Builder;

namespace Tests;

public sealed class BuildTests : IDisposable
{
    readonly Folders folders;
    readonly List<string> made = [];

    public BuildTests()
    {
        var root = Directory.CreateTempSubdirectory("korvid-build").FullName;
        folders = new Folders(Path.Combine(root, "content"), Path.Combine(root, "build"));
        Directory.CreateDirectory(folders.Source("node_modules"));
        File.WriteAllText(folders.Source("package-lock.json"), "{}");
        File.WriteAllText(folders.Package(".package-lock.json"), "{}");
        File.WriteAllText(folders.Source("a.txt"), "a");
        File.WriteAllText(folders.Source("b.txt"), "b");
    }

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(folders.Content)!, recursive: true);

    [Fact]
    public void Only_what_has_changed_and_what_is_made_from_it_is_made_again()
    {
        Run();
        // Sorted, because A and B don't depend on each other and may come in either order.
        Assert.Equal(["A", "B", "pack"], made.Order());
        Assert.Equal(["A", "B"], File.ReadLines(Path.Combine(folders.Build, "builtin.txt")));

        Run();
        Assert.Empty(made);

        File.WriteAllText(folders.Source("a.txt"), "changed");
        Run();
        // Not sorted: pack needs A's output and must come after it.
        Assert.Equal(["A", "pack"], made);
        Assert.Equal("changedb", File.ReadAllText(folders.Output("pack")));

        File.Delete(folders.Output("builtin/B"));
        Run();
        // B comes out with the same text as before, so pack isn't made again. The same holds for A
        // below, where "cut" is replaced by "changed".
        Assert.Equal(["B"], made);

        File.WriteAllText(folders.Output("builtin/A"), "cut");
        Run();
        Assert.Equal(["A"], made);
    }

    [Fact]
    public void A_pattern_makes_that_output_with_all_it_needs_and_a_dropped_step_takes_its_files_along()
    {
        Run("builtin/*");
        Assert.Equal(["A", "B"], made.Order());

        Run("pack");
        Assert.Equal(["pack"], made);

        // With A as the only step, the output of pack is deleted and B leaves the list in
        // builtin.txt.
        new Build(folders, [A]).Run([]);
        Assert.False(File.Exists(folders.Output("pack")));
        Assert.Equal(["A"], File.ReadLines(folders.Output("builtin.txt")));
    }

    [Fact]
    public void A_failed_step_is_tried_again_and_nothing_is_made_from_what_it_left_behind()
    {
        Run();
        File.Delete(folders.Source("b.txt"));
        // A folder in the file's place makes ReadAllText throw in step B. pack counts as failed
        // too, since it needs B.
        Directory.CreateDirectory(folders.Source("b.txt"));
        var build = new Build(folders, [A, B, Pack]);

        build.Run([]);

        Assert.Equal(["builtin/B", "pack"], build.Failures.Select(line => line.Split(':')[0]).Order());
        Run();
        // The folder is still there, so B fails again. It is in the log because Make writes its
        // name before it reads.
        Assert.Equal(["B"], made);
    }

    [Fact]
    public void The_games_own_steps_fit_together()
    {
        var sources = Folders.Find();

        // Reads the real content but builds into the temporary folder, so the real build folder
        // isn't the target.
        new Build(sources with { Build = folders.Build }, StepTable.All(sources)).Run(["Constants.txt"]);

        Assert.Equal(["Constants.txt"], File.ReadLines(folders.Output("builtin.txt")));
    }

    Step A => new Copy(made, "A", ["a.txt"], []);
    Step B => new Copy(made, "B", ["b.txt"], []);
    Step Pack => new Copy(made, "pack", [], ["builtin/A", "builtin/B"]);

    void Run(params string[] patterns)
    {
        // Pack is passed first although it needs the others, so Build has to find the order
        // itself. No pattern means all steps.
        made.Clear();
        new Build(folders, [Pack, A, B]).Run(patterns);
    }

    /// <summary>Writes all that it is made from into one file, and its name into the log.</summary>
    sealed class Copy(List<string> made, string name, string[] sources, string[] needs) : Step
    {
        public override IReadOnlyList<string> Outputs => [needs.Length > 0 ? name : "builtin/" + name];
        public override IReadOnlyList<string> Sources => sources;
        public override IReadOnlyList<string> Needs => needs;

        public override void Make(Folders folders)
        {
            // Steps may run on several threads, and a List doesn't bear adding from two at once.
            lock (made)
                made.Add(name);
            var texts = sources.Select(folders.Source).Concat(needs.Select(folders.Output)).Select(File.ReadAllText);
            File.WriteAllText(folders.Output(Outputs[0]), string.Concat(texts));
        }
    }
}
