namespace Game.UI.Kit;

/// <summary>Writes on its text how long it still is until a moment of the server's clock.</summary>
public sealed class Countdown : Component
{
    Text? text;
    TimeWords words = TimeWords.Event;
    Func<string, string>? frame;
    Action? whenOver;
    DateTime? end;
    long shownSecond = -1;

    public TimeSpan Left => end is { } moment ? TimeComputer.CalcTimeSpanNow(moment) : TimeSpan.Zero;

    /// <param name="whenOver">Told once, also when the moment has passed already.</param>
    /// <param name="frame">Puts the time into a sentence.</param>
    public void RunTo(DateTime end, TimeWords? words = null, Action? whenOver = null, Func<string, string>? frame = null)
    {
        (this.end, this.words, this.whenOver, this.frame, shownSecond) = (end, words ?? TimeWords.Event, whenOver, frame, -1);
        Show();
    }

    public void Stop() => end = null;

    protected override void FrameStep()
    {
        if (end != null)
            Show();
    }

    void Show()
    {
        var left = Left;
        var second = (long)Math.Ceiling(left.TotalSeconds);
        if (second == shownSecond)
            return;
        shownSecond = second;
        text = text == null ? GetComponent<Text>()! : text;
        text.Value = frame?.Invoke(words.Write(left)) ?? words.Write(left);
        if (left > TimeSpan.Zero)
            return;
        end = null;
        whenOver?.Invoke();
    }
}
