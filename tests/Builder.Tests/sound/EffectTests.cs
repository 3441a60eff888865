/*
 * Renders each effect by its name and checks the first channel: length, peak within 0.01 decibels,
 * a mean near zero and a smooth start.
 */
using Builder.Sound;

namespace Tests;

public sealed class EffectTests
{
    public static TheoryData<string> Names => [.. Effect.All.Select(effect => effect.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void An_effect_is_short_has_its_level_and_does_not_click(string name)
    {
        var effect = Effect.Find(name);
        var samples = effect.Render().Channels[0];

        Assert.InRange(samples.Length / (double)Pcm.Rate, 0.05, effect.Longest);
        Assert.Equal(effect.Peak, Pcm.Decibels(Pcm.Peak(samples)), 0.01);
        Assert.InRange(Math.Abs(samples.Average()), 0, 0.003);
        // An endless one must meet its own beginning, the others silence.
        var before = effect.IsEndless ? samples[^1] : 0;
        // An endless effect may jump by 0.1 at its seam; the others must begin within 0.001 of
        // zero.
        Assert.InRange(Math.Abs(samples[0] - before), 0, effect.IsEndless ? 0.1 : 0.001);
    }
}
