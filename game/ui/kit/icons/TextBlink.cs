namespace Game.UI.Kit;

/// <summary>Words that take turns on one line, each in its colour. All such lines of a screen fade and change together.</summary>
public sealed class TextBlink : Component
{
    const double TurnSeconds = 1.5;
    const double FadeSeconds = 0.2;

    readonly List<(string Text, Color Color)> texts = [];
    Text? label;
    int shown;
    long turn;

    Text Label => label == null ? label = GetComponent<Text>()! : label;

    static long Turn => (long)(Live.Clock.UnscaledTime / TurnSeconds);

    public void SetText(string text, string color)
    {
        Clear();
        AddText(text, color);
    }

    /// <param name="color">As texts write it, for example "#FF8A00".</param>
    public void AddText(string text, string color) => texts.Add((text, Color.TryParse(color, out var parsed) ? parsed : Color.White));

    /// <summary>Without a text nothing is seen.</summary>
    public void Clear()
    {
        texts.Clear();
        Label.Enabled = false;
    }

    /// <summary>Begins with the first text.</summary>
    public void StartAnim()
    {
        turn = Turn;
        ChangeTo(0);
    }

    protected override void FrameStep()
    {
        if (texts.Count == 0)
            return;
        if (turn != Turn)
        {
            turn = Turn;
            ChangeTo(shown + 1);
        }
        var since = Live.Clock.UnscaledTime % TurnSeconds;
        Node.AddComponentWithCheck<CanvasGroup>().Alpha = (float)Math.Min(1, Math.Min(since, TurnSeconds - since) / FadeSeconds);
    }

    void ChangeTo(int index)
    {
        Label.Enabled = texts.Count > 0;
        if (texts.Count == 0)
            return;
        shown = index % texts.Count;
        (Label.Value, Label.Color) = texts[shown];
    }
}
