using System.Globalization;

namespace Game.UI;

/// <summary>A number on the screen that counts to its new value when it changes. What it shows first is there at once.</summary>
sealed class CountedText(Text text)
{
    const double Seconds = 0.4;

    Tween? counting;
    long? shown;

    public void Show(long value)
    {
        counting?.Stop();
        if (shown is not { } before || before == value)
        {
            Write(value);
            return;
        }
        var share = 0f;
        counting = Live.Tweens.To(text, () => share, now => Write(before + (long)((value - before) * (double)(share = now))), 1, Seconds).InRealTime();
    }

    void Write(long value)
    {
        if (shown == value)
            return;
        shown = value;
        text.Value = value.ToString("N0", CultureInfo.InvariantCulture);
    }
}
