namespace Engine;

/// <summary>A line of text under a caret: what typing, deleting and selecting do to it. Places count in 16 bit letters.</summary>
sealed class TextEdit
{
    /// <summary>What a key does, with the shift key and without.</summary>
    static readonly Dictionary<Key, Action<TextEdit, bool>> Moves = new()
    {
        [Key.Backspace] = (edit, _) => edit.Delete(forward: false),
        [Key.Delete] = (edit, _) => edit.Delete(forward: true),
        [Key.Left] = (edit, isShifted) => edit.Move(forward: false, select: isShifted),
        [Key.Right] = (edit, isShifted) => edit.Move(forward: true, select: isShifted),
        [Key.Home] = (edit, isShifted) => edit.PutCaret(0, isShifted),
        [Key.End] = (edit, isShifted) => edit.PutCaret(edit.Text.Length, isShifted),
        [Key.SelectAll] = (edit, _) => (edit.anchor, edit.Caret) = (0, edit.Text.Length),
    };

    /// <summary>What an input method is still putting together; it stands at the caret and is not part of the text yet.</summary>
    string composition = "";
    int compositionCaret;
    int anchor;

    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    public bool IsComposing => composition.Length > 0;

    public (int Start, int End) Selection => (Math.Min(anchor, Caret), Math.Max(anchor, Caret));

    public string Selected => Text[Selection.Start..Selection.End];

    /// <summary>The text as it is to be seen, with what is being composed.</summary>
    public string Shown => IsComposing ? Text.Insert(Caret, composition) : Text;

    public int ShownCaret => Caret + compositionCaret;

    /// <summary>Where the composition stands in the text to be seen.</summary>
    public (int Start, int End) Composed => (Caret, Caret + composition.Length);

    public void Replace(string text)
    {
        Text = text;
        PutCaret(Math.Min(Caret, text.Length));
    }

    public void PutCaret(int place, bool select = false)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!select)
            anchor = Caret;
    }

    /// <summary>Does what a key means; false if it means nothing here.</summary>
    public bool Take(Key key, bool isShifted)
    {
        if (!Moves.TryGetValue(key, out var move))
            return false;
        move(this, isShifted);
        return true;
    }

    /// <summary>Puts letters in place of the selection.</summary>
    public void Insert(string letters)
    {
        var (start, end) = Selection;
        Text = Text[..start] + letters + Text[end..];
        PutCaret(start + letters.Length);
        Compose("", 0);
    }

    public void Compose(string letters, int caret)
    {
        if (letters.Length > 0 && Selected.Length > 0)
            Insert("");
        (composition, compositionCaret) = (letters, Math.Clamp(caret, 0, letters.Length));
    }

    /// <summary>Takes away the selection or, without one, the letter on one side of the caret.</summary>
    void Delete(bool forward)
    {
        if (Selected.Length == 0)
            PutCaret(Step(forward), select: true);
        Insert("");
    }

    /// <summary>Selects the letters around the caret up to the next gap.</summary>
    public void SelectWord()
    {
        var (start, end) = (Caret, Caret);
        while (start > 0 && !char.IsWhiteSpace(Text[start - 1]))
            start--;
        while (end < Text.Length && !char.IsWhiteSpace(Text[end]))
            end++;
        (anchor, Caret) = (start, end);
    }

    /// <summary>One letter on; a selection shrinks to its edge, unless it is to grow.</summary>
    void Move(bool forward, bool select) =>
        PutCaret(select || Selected.Length == 0 ? Step(forward) : forward ? Selection.End : Selection.Start, select);

    /// <summary>The next place for the caret; a pair of halves is one letter.</summary>
    int Step(bool forward)
    {
        var next = Caret + (forward ? 1 : -1);
        return next > 0 && next < Text.Length && char.IsLowSurrogate(Text[next]) ? next + (forward ? 1 : -1) : next;
    }
}
