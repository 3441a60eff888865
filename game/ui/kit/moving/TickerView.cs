namespace Game.UI.Kit;

/// <summary>A line of news that glides in from the right, and again and again. What is longer than its place glides on to its end.</summary>
public sealed class TickerView : BaseBehaviour
{
    const double GlideSeconds = 1;
    const double RestSeconds = 4;
    const double SecondsPerUnit = 0.015;

    public Text infoText = null!;

    Routine? playing;

    public void SetData(string message)
    {
        Stop();
        infoText.Value = message;
        Node.Active = true;
        playing = StartRoutine(Play());
    }

    /// <summary>Leaves the line where it is.</summary>
    public void Stop()
    {
        playing?.Stop();
        Live.Tweens.Stop(infoText.Node);
    }

    IEnumerator Play()
    {
        var (line, place) = (infoText.Node.AddRect(), Node.AddRect());
        line.Size = line.Size with { X = infoText.PreferredWidth };
        (line.AnchorMin, line.AnchorMax, line.Pivot) = (new Vector2(0, 0.5f), new Vector2(0, 0.5f), new Vector2(0, 0.5f));
        while (true)
        {
            line.Anchored = new Vector2(place.Width, 0);
            line.SlideTo(Vector2.Zero, GlideSeconds, Ease.InOutQuad);
            yield return Delay.Seconds(GlideSeconds + RestSeconds / 2);
            var hidden = line.Width - place.Width;
            if (hidden > 0)
            {
                line.SlideTo(new Vector2(-hidden, 0), hidden * SecondsPerUnit, Ease.InOutQuad);
                yield return Delay.Seconds(hidden * SecondsPerUnit);
            }
            yield return Delay.Seconds(RestSeconds / 2);
        }
    }
}
