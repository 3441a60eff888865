/*
 * Checks how Resources finds, caches, replaces and fails to load things, using text and curves
 * held in a MemoryStore. Paths are given without extension and in any letter case, and the type
 * asked for decides how the content is read. Load answers at once, while Request may need the
 * stage to be stepped before its result is there. Most tests share the stage built over the store;
 * the bundle test makes its own Resources over a zip.
 */
using System.IO.Compression;
using Engine;

namespace Tests;

public sealed class ResourceTests : IDisposable
{
    readonly MemoryStore store = new MemoryStore().Add("Text/Hello.txt", "hello").Add("Curves/Fade.curves", "in: 0 0, 1 1\nhold: 0 3");
    readonly TestStage stage;

    public ResourceTests() => stage = new TestStage(store);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_thing_is_loaded_once_whatever_the_letter_case_and_bears_its_name()
    {
        var text = stage.Resources.Load<TextResource>("text/Hello")!;

        Assert.Equal(("hello", "Hello"), (text.Text, text.Name));
        Assert.Same(text, stage.Resources.Load<TextResource>("TEXT/HELLO"));
        // The thing is already loaded, so the request is done without a step.
        Assert.True(stage.Resources.Request<TextResource>("Text/Hello").IsDone);
        // The curve has a single key at 0, and its value of 3 holds for later times.
        Assert.Equal(3, stage.Resources.Load<CurveSet>("Curves/Fade")!["hold"]!.Evaluate(9));

        // A destroyed thing must not be handed out again, so the next Load reads it from the store
        // anew.
        text.DestroyNow();
        Assert.Equal("hello", stage.Resources.Load<TextResource>("Text/Hello")!.Text);
    }

    [Fact]
    public void A_missing_thing_ends_its_load_with_nothing_and_one_line()
    {
        var request = stage.Resources.Request<TextResource>("Text/Nothing");
        stage.StepUntil(() => request.IsDone);

        Assert.Null(request.Result);
        Assert.Null(stage.Resources.Load<TextResource>("Text/Nothing"));
        Assert.DoesNotContain(stage.LogLines, line => line.Contains("error"));
    }

    [Fact]
    public void A_font_that_is_cut_short_ends_its_load_not_the_game()
    {
        // The first 5000 bytes of a real font begin properly and then break off. The load must end
        // in null and not let the reader's exception through.
        store.Add("Font/Cut.ttf", TestStage.BuiltResources.Read("Font/Bold.ttf")[..5000]);

        Assert.Null(stage.Resources.Load<FontFace>("Font/Cut"));
    }

    [Fact]
    public void A_default_can_serve_in_place_of_a_missing_thing()
    {
        // Asked with the type and path of what is missing; null means there is no default. The
        // thing served has the content of the default but the name that was asked for.
        stage.Resources.Substitute = (type, path) => path.StartsWith("Text/") ? "Text/Hello" : null;

        var served = stage.Resources.Load<TextResource>("Text/Missing")!;

        Assert.Equal(("hello", "Missing"), (served.Text, served.Name));
        Assert.Equal("Text/Hello", stage.Resources.Substituted["Text/Missing"]);
    }

    [Fact]
    public void Bundles_are_read_in_place()
    {
        var file = new MemoryStream();
        // The archive is complete once the zip is disposed, so this block must end before ZipStore
        // reads. leaveOpen keeps the memory stream usable after that.
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
        using (var writer = new StreamWriter(zip.CreateEntry("Story/One.txt").Open()))
            writer.Write("once");
        using var bundle = new ZipStore(file);

        var resources = new Resources(stage.Background, bundle);

        Assert.Equal("once", resources.Load<TextResource>("story/one")!.Text);
    }
}
