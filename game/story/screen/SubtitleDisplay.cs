namespace Game.Story;

/// <summary>Writes a line into its window, letter by letter or at once.</summary>
public sealed class SubtitleDisplay : BaseBehaviour
{
    const double SecondsPerLetter = 0.05;

    public Image Window = null!;

    /// <summary>The frames of the window; the page says which.</summary>
    public List<Sprite> WindowSprites = [];

    /// <summary>A text for each <see cref="Font"/>; the one in use shows the line.</summary>
    public List<Text> Texts = [];

    public Animator WindowMotion = null!;

    /// <summary>Says that the line is complete.</summary>
    public Image NextArrow = null!;

    Text display = null!;
    string text = "";
    double start;
    bool isTyping;

    /// <summary>Whether letters are still to come.</summary>
    public bool IsInAction => isTyping;

    public void Show(string line, Font font, int window, bool isTyped)
    {
        // A window that is gone can't go once more: it would as soon as it has opened again.
        if (line != "" || text != "")
            WindowMotion.Trigger(line == "" ? "Hide" : "Open");
        display.Value = "";
        display = Texts[(Enum.IsDefined(font) ? font : Font.Normal) - Font.Micro];
        text = line;
        Window.Enabled = line != "";
        if (WindowSprites.ElementAtOrDefault(window) is { } frame)
            Window.Sprite = frame;
        start = Live.Clock.Time;
        isTyping = line != "";
        if (!isTyped)
            ShowAll();
    }

    public void ShowAll()
    {
        if (isTyping)
            Write(text.Length);
    }

    protected override void OnCreated()
    {
        display = Texts[Font.Normal - Font.Micro];
        NextArrow.Enabled = false;
    }

    protected override void FrameStep()
    {
        if (isTyping)
            Write(Math.Min(text.Length, (int)((Live.Clock.Time - start + Clock.Tolerance) / SecondsPerLetter)));
    }

    void Write(int letters)
    {
        if (letters != display.Value.Length)
            display.Value = text[..letters];
        if (letters == text.Length)
            (isTyping, NextArrow.Enabled) = (false, true);
    }
}
