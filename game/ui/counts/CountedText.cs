namespace Game.UI;

/// <summary>A number on the screen that counts to its new value when it changes. What it shows first is there at once.</summary>
/// <param name="write">How the number is written, if not with its thousands apart.</param>
sealed class CountedText(Text text, Func<int, string>? write = null)
{
    const double Seconds = 0.4;

    Tween? counting;
    long? shown;

    public void Show(long value)
    {
        if (shown is not { } before || before == value)
        {
            Set(value);
            return;
        }
        counting?.Stop();
        var share = 0f;
        counting = Live.Tweens.To(text, () => share, now => Write(before + (long)((value - before) * (double)(share = now))), 1, Seconds).InRealTime();
    }

    /// <summary>Begins anew with a number that is there at once.</summary>
    public void Set(long value)
    {
        counting?.Stop();
        Write(value);
    }

    void Write(long value)
    {
        if (shown == value)
            return;
        shown = value;
        text.Value = write?.Invoke((int)value) ?? NumberText.Of(value);
    }
}
