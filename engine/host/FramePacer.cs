namespace Engine;

/// <summary>
/// Keeps the loop at its rate, whatever the screen's is: the game counts frames. A frame that comes on time counts
/// exactly its length; small delays are caught up, long ones are counted.
/// </summary>
public sealed class FramePacer(Func<double> now, Action<double> sleep)
{
    /// <summary>Not worth a sleep.</summary>
    const double Moment = 0.00002;

    double due = double.NaN;
    bool wasLate;

    /// <summary>Waits until the next frame is due and returns the seconds that it counts.</summary>
    public double Next(double rate)
    {
        var length = 1 / rate;
        if (double.IsNaN(due))
            due = now();
        var isLate = now() - due > Moment;
        for (var rest = due - now(); rest > Moment; rest = due - now())
            sleep(rest);
        var late = now() - due;
        // One late frame is caught up. Where every frame takes too long, each counts what it took: even steps look right.
        var isBehind = late >= length || (wasLate && isLate);
        wasLate = isLate;
        due = isBehind ? now() + length : due + length;
        return isBehind ? length + late : length;
    }
}
