/*
 * Measures in every frame but writes the text only once per SampleSeconds. FrameStep first looks
 * whether a collection has run, then reads the memory, counts the frame and, when their spans are
 * over, works out the frame rate and the growth.
 */
namespace Game.Tools;

/// <summary>Memory in use, how fast it grows, how often it is tidied up, and the frames a second, over every screen.</summary>
public sealed class AllocMem : SingletonBehaviour<AllocMem>
{
    const string TemplatePath = "Tools/AllocMem";

    /// <summary>Of real time.</summary>
    const double SampleSeconds = 0.3, FrameSeconds = 1;

    const double Megabyte = 1e6;

    double sampledAt, collectedAt, framesSince, betweenCollects, frameOfCollect;
    /// <summary>
    /// In bytes. The growth is the rise between two samples, not per second, and keeps its last
    /// value when memory has fallen.
    /// </summary>
    long lastMemory, peak, growth, beforeCollect, memory;
    int collects, frames;
    double rate;

    public Text Lines = null!;

    public static void Create() => Live.Scenes.Keep(Template.Create<AllocMem>(TemplatePath).Node);

    protected override void OnCreated()
    {
        base.OnCreated();
        sampledAt = collectedAt = framesSince = Live.Clock.RealTime;
    }

    protected override void FrameStep()
    {
        var now = Live.Clock.RealTime;
        // Must come before memory is read anew, as beforeCollect takes the figure of the frame
        // before. The right side is worked out first, so the span still uses the old collectedAt.
        if (GC.CollectionCount(0) is var count && count != collects)
            (collects, betweenCollects, collectedAt, beforeCollect, frameOfCollect) = (count, now - collectedAt, now, memory, Live.Clock.UnscaledDelta);
        memory = GC.GetTotalMemory(forceFullCollection: false);
        peak = Math.Max(peak, memory);
        frames++;
        // Divided by the time that really passed: 66 frames in 1.1 seconds are 60 fps.
        if (now - framesSince >= FrameSeconds)
            (rate, frames, framesSince) = (frames / (now - framesSince), 0, now);
        if (now - sampledAt < SampleSeconds)
            return;
        // What was tidied up says nothing about how fast it grows.
        growth = memory >= lastMemory ? memory - lastMemory : growth;
        (lastMemory, sampledAt) = (memory, now);
        Lines.Value = $"""
            Currently allocated {memory / Megabyte:0}mb
            Peak allocated {peak / Megabyte:0}mb (last collect {beforeCollect / Megabyte:0} mb)
            Allocation rate {growth / Megabyte:0.0}mb
            Collection frequency {betweenCollects:0.00}s
            Last collect delta {frameOfCollect:0.000}s
            {rate:0.0} fps
            """;
    }
}
