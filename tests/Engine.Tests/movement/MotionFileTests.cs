/*
 * Feeds malformed clip and animator XML to the resource loader and expects a null result and a log
 * line that points to the mistake, not an exception. Both theories pass their text to Check, which
 * loads it from an in-memory store.
 */
using Engine;

namespace Tests;

public sealed class MotionFileTests
{
    [Theory]
    [InlineData("""<clips><clip name="A"><node name="x" scale="soon: 1" /></clip></clips>""")]
    [InlineData("""<clips><clip name="A"><node name="x" scale="1: 1, 0.5: 2" /></clip></clips>""")]
    [InlineData("""<clips><clip name="A"><move /></clip></clips>""")]
    public void Mistakes_in_clips_are_told_with_file_and_line(string file) => Check<ClipSet>("Test.clips", file);

    [Theory]
    [InlineData("""<animator />""")]
    [InlineData("""<animator><state name="A"><to state="B" /></state></animator>""")]
    [InlineData("""<animator><state name="A"><to state="A" if="mood = good" /></state></animator>""")]
    [InlineData("""<animator><state name="A" /><to state="A" /></animator>""")]
    public void Mistakes_in_animators_are_told_with_file_and_line(string file) => Check<AnimatorController>("Test.animator", file);

    static void Check<T>(string name, string content) where T : EngineObject
    {
        using var stage = new TestStage(new MemoryStore().Add(name, content));

        Assert.Null(stage.Resources.Load<T>("Test"));
        // Each sample is a single line of XML, so the expected position is 1. Assert.Single also
        // fails when one mistake is told twice.
        Assert.Contains($"{name}(1): ", Assert.Single(stage.LogLines));
    }
}
