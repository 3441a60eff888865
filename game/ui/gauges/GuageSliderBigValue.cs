namespace Game.UI;

/// <summary>A gauge for hit points, which can be more than a float tells apart. It looks full or empty only when it is.</summary>
public sealed class GuageSliderBigValue : GuageSlider
{
    long min, max, current;

    public new long GetValue() => current;

    public void SetMinValue(long value) => min = value;

    public void SetMaxValue(long value) => max = value;

    public void SetValue(long value, float duration = 0, Action? onComplete = null)
    {
        current = Math.Max(Math.Min(value, max), min);
        SetValue(LongValueStatus.CalcRate(current - min, max - min), duration, onComplete);
    }
}
