/*
 * Thins one value per frame, at 60 frames a second, down to the keys of a cubic curve. Fit begins
 * with the first and the last frame and adds whichever frame FindWorst names, until the curve from
 * Between misses no frame by more than the tolerance. The slopes are not fitted: they are the
 * steps to the neighbouring frames.
 */
namespace Builder.Skeletons;

/// <summary>Replaces the values of all frames by as few keys with slopes as come near enough.</summary>
static class CurveFit
{
    const float FramesPerSecond = 60;

    /// <summary>A row of keys: time, value, slope before, slope after. Nothing when the values never leave their rest.</summary>
    public static float[]? Fit(float[] frames, float rest, float tolerance)
    {
        // An empty array passes this test too and gives nothing.
        if (frames.All(value => MathF.Abs(value - rest) < tolerance / 2))
            return null;
        if (frames.All(value => MathF.Abs(value - frames[0]) < tolerance / 2))
            return [0, Round(frames[0]), 0, 0];
        var keys = new SortedSet<int> { 0, frames.Length - 1 };
        // This ends at the latest when every frame is a key, as only frames strictly between keys
        // are tested.
        while (FindWorst(frames, keys, tolerance) is { } worst)
            keys.Add(worst);
        return [.. keys.SelectMany(key => new[]
        {
            Round(key / FramesPerSecond), Round(frames[key]),
            Round(SlopeBefore(frames, key) * FramesPerSecond), Round(SlopeAfter(frames, key) * FramesPerSecond),
        })];
    }

    static int? FindWorst(float[] frames, SortedSet<int> keys, float tolerance)
    {
        var (worst, error) = ((int?)null, tolerance);
        var from = 0;
        foreach (var to in keys.Skip(1))
        {
            for (var frame = from + 1; frame < to; frame++)
                if (MathF.Abs(Between(frames, from, to, frame) - frames[frame]) is var miss && miss > error)
                    (worst, error) = (frame, miss);
            from = to;
        }
        return worst;
    }

    static float Between(float[] frames, int from, int to, int frame)
    {
        var length = to - from;
        // Keys at frames 0 and 4 with values 0 and 8 and slopes 1 and 3 give frame 2 the value 4 +
        // 0.5 - 1.5 = 3.
        var t = (float)(frame - from) / length;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * frames[from] + (t3 - 2 * t2 + t) * SlopeAfter(frames, from) * length
            + (3 * t2 - 2 * t3) * frames[to] + (t3 - t2) * SlopeBefore(frames, to) * length;
    }

    static float SlopeBefore(float[] frames, int key) => key == 0 ? 0 : frames[key] - frames[key - 1];

    static float SlopeAfter(float[] frames, int key) => key == frames.Length - 1 ? 0 : frames[key + 1] - frames[key];

    static float Round(float value) => MathF.Round(value, 3);
}
