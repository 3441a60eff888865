namespace Game.UI.Kit;

/// <summary>
/// Shows what points that were won are worth: the gauge beside it fills to its end, a level is reached, and it starts again
/// at the next one. At the highest level it stays full.
/// </summary>
public sealed class LevelGauge : Component
{
    /// <summary>Seconds of one run, be it to the next level or less.</summary>
    public float RunSeconds = 1;

    IReadOnlyList<Levels> curve = [];
    Routine? running;
    int goalLevel, goalPoints;

    /// <summary>The level that is shown now.</summary>
    public int Level { get; private set; }

    /// <summary>How much of the way to the next level is done.</summary>
    public int Percent => (int)(100 * (Gauge.Slider.Value - Gauge.Slider.Min) / (Gauge.Slider.Max - Gauge.Slider.Min));

    public bool IsRunning => running is { IsDone: false };

    /// <summary>Told each level that is reached on the way.</summary>
    public Signal<int> LevelReached { get; } = new();

    GuageSlider Gauge => GetComponent<GuageSlider>()!;

    /// <summary>Shows a state of things at once.</summary>
    public void Show(LevelsType type, int level, int points)
    {
        running?.Stop();
        curve = Levels.GetExpTbl(type);
        Begin(level);
        Gauge.SetValue(IsHighest ? Gauge.Slider.Max : points);
    }

    /// <summary>Runs from what is shown to a new state; what is returned can be waited for.</summary>
    public Routine Run(int level, int points)
    {
        running?.Stop();
        (goalLevel, goalPoints) = (level, points);
        return running = StartRoutine(Steps());
    }

    /// <summary>Ends a run at its goal. Levels that it would still have reached count as one.</summary>
    public void Skip()
    {
        if (!IsRunning)
            return;
        running!.Stop();
        if (Level < goalLevel)
            Reach(goalLevel);
        Gauge.SetValue(IsHighest ? Gauge.Slider.Max : goalPoints);
    }

    bool IsHighest => Level >= curve.Count;

    IEnumerator Steps()
    {
        while (Level < goalLevel && !IsHighest)
        {
            yield return Fill(Gauge.Slider.Max);
            Reach(Level + 1);
        }
        if (!IsHighest)
            yield return Fill(goalPoints);
    }

    IEnumerator Fill(float value)
    {
        var isFull = false;
        Gauge.SetValue(value, RunSeconds, () => isFull = true);
        yield return Delay.Until(() => isFull);
    }

    void Reach(int level)
    {
        Begin(level);
        LevelReached.Invoke(level);
    }

    /// <summary>The gauge reaches from what a level takes to what the next one takes.</summary>
    void Begin(int level)
    {
        // Nobody is at level 0, but an answer may lack whose level it is.
        Level = Math.Max(level, 1);
        Gauge.SetMaxValue(IsHighest ? 1 : curve[Level].param2);
        Gauge.SetMinValue(IsHighest ? 0 : curve[Level - 1].param2);
        Gauge.SetValue(IsHighest ? 1 : Gauge.Slider.Min);
    }
}
