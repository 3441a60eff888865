namespace Engine;

/// <summary>Which letters a field takes.</summary>
public enum InputContent
{
    Standard,
    Integer,
    Decimal,
}

/// <summary>
/// A line to type into. It listens from a tap on it until a tap elsewhere, the enter or the back key. What an input
/// method is putting together shows at the caret, underlined.
/// </summary>
public class InputField : Control, IPointerClick, IBeginDrag, IDrag
{
    const double DoubleClickSeconds = 0.4;

    readonly TextEdit edit = new();
    TypingMarks? marks;
    double pressedAt;

    // A hand that trembles in a double click doesn't lose the word.
    bool holdsWord;

    /// <summary>Says the text whenever it changes, whoever changed it.</summary>
    public Signal<string> Changed { get; } = new();

    /// <summary>Says the text when the player has done with it.</summary>
    public Signal<string> Ended { get; } = new();

    [Setting]
    public string Value
    {
        get => edit.Text;
        set
        {
            if (edit.Text == value)
                return;
            edit.Replace(value);
            if (!Node.IsLive)
                return;
            Show();
            Changed.Invoke(edit.Text);
        }
    }

    /// <summary>Shows what is typed.</summary>
    [Setting]
    public Text? Label { get; set; }

    /// <summary>Shown while there is nothing else.</summary>
    [Setting]
    public Text? Placeholder { get; set; }

    [Setting]
    public InputContent Accepts { get; set; }

    /// <summary>Most letters that it takes; 0 for any number.</summary>
    [Setting]
    public int Limit { get; set; }

    /// <summary>Looks at every typed letter with the text so far and the letter's place; what it returns is put in, '\0' drops it.</summary>
    public Func<string, int, char, char>? Check { get; set; }

    public bool IsFocused => ReferenceEquals(Live.Stage.Interface.Focused, this);

    public void OnPointerClick(PointerEvent pointer) => Focus();

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!IsFocused)
            return;
        PutCaret(pointer, select: false);
        holdsWord = Live.Clock.OutsideTime - pressedAt < DoubleClickSeconds;
        if (holdsWord)
            Edit(edit.SelectWord);
        pressedAt = Live.Clock.OutsideTime;
    }

    public void OnBeginDrag(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer)
    {
        if (IsFocused && !holdsWord)
            PutCaret(pointer, select: true);
    }

    /// <summary>Listens to the keyboard from now on.</summary>
    public void Focus()
    {
        if (!Interactable || IsFocused || !IsAwake)
            return;
        Live.Stage.Interface.Focused?.End();
        Live.Stage.Interface.Focused = this;
        edit.PutCaret(edit.Text.Length);
        Show();
    }

    /// <summary>Stops listening and says that the text is done.</summary>
    public void End()
    {
        if (!IsFocused)
            return;
        Live.Stage.Interface.Focused = null;
        Live.Stage.Input.TextArea = null;
        edit.Compose("", 0);
        Show();
        Ended.Invoke(edit.Text);
    }

    internal void EndUnlessAt(Vector2 screenPoint)
    {
        if (Live.Events.TopAt(screenPoint) is not { } top || !top.IsInside(Node))
            End();
    }

    internal void Type(string letters) => Edit(() =>
    {
        edit.Insert("");
        foreach (var sign in letters.EnumerateRunes())
        {
            var admitted = string.Concat(sign.ToString().Select(Admit));
            if (!admitted.Contains('\0') && (Limit == 0 || edit.Text.Length + admitted.Length <= Limit))
                edit.Insert(admitted);
        }
    });

    internal void Compose(string letters, int caret) => Edit(() => edit.Compose(letters, caret));

    /// <summary>Whether the key was meant for the field; while letters are put together, keys belong to the input method.</summary>
    internal bool TakeKey(Key key, bool isShifted = false)
    {
        if (edit.IsComposing)
            return true;
        switch (key)
        {
            case Key.Escape when edit.Text.Length == 0:
                // With nothing typed there is nothing to leave but the page.
                End();
                return false;
            case Key.Enter:
                // What was typed is done, and goes where the page sends it.
                End();
                return false;
            case Key.Escape:
                End();
                return true;
            case Key.Copy or Key.Cut when edit.Selected.Length > 0:
                Live.Device.Clipboard = edit.Selected;
                if (key == Key.Cut)
                    Edit(() => edit.Insert(""));
                return true;
            case Key.Paste:
                Type(Live.Device.Clipboard);
                return true;
            default:
                var isMeant = false;
                Edit(() => isMeant = edit.Take(key, isShifted));
                return isMeant;
        }
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Show();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        End();
    }

    void Edit(Action change)
    {
        var before = edit.Text;
        change();
        Show();
        if (edit.Text != before)
            Changed.Invoke(edit.Text);
    }

    char Admit(char letter)
    {
        if (char.IsControl(letter))
            return '\0';
        if (Check is not null)
            letter = Check(edit.Text, edit.Caret, letter);
        var isNumber = char.IsAsciiDigit(letter) || letter == '-' && edit.Caret == 0 || letter == '.' && Accepts == InputContent.Decimal && !edit.Text.Contains('.');
        return Accepts == InputContent.Standard || isNumber ? letter : '\0';
    }

    void PutCaret(PointerEvent pointer, bool select)
    {
        if (Label == null || pointer.PointOn(Label.Node) is not { } point)
            return;
        edit.PutCaret(Label.PlaceAt(point.X), select);
        Show();
    }

    void Show()
    {
        if (Placeholder != null)
            Placeholder.Enabled = edit.Shown.Length == 0;
        if (Label == null)
            return;
        Label.HasTags = false;
        Label.Wrap = false;
        Label.Value = edit.Shown;
        Label.ShowPlace(IsFocused ? edit.ShownCaret : 0);
        if (marks == null && IsFocused)
            marks = TypingMarks.On(Label);
        marks?.Show(edit, IsFocused);
    }
}
