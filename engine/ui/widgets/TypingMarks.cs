/*
 * Draws selection, composition line and caret as bars over a Text, from places copied out of a
 * TextEdit. On hangs the marks on a child node of the text, and Show copies the places and the
 * text's colour. Nothing here watches the edit, so Show has to be called again after a change.
 * Between calls LateStep only turns the caret on and off, and Build makes bars of the copied
 * places.
 */
namespace Engine;

/// <summary>The caret over a text that is being typed, its selection, and the line below what an input method puts together.</summary>
sealed class TypingMarks : Graphic
{
    const float BlinkSeconds = 0.5f;
    const float LineWidth = 1.5f;
    static readonly Color SelectionColor = new(0.18f, 0.66f, 0.63f, 0.35f);

    Text text = null!;
    (int Start, int End) selection;
    (int Start, int End) composed;
    /// <summary>
    /// Counts in TextEdit.Shown, composition included, so the Text has to hold that string for
    /// StartOf to find the right letter.
    /// </summary>
    int caret;
    double shownSince;
    /// <summary>
    /// True during the half of the period in which Build leaves the caret out.
    /// </summary>
    bool isBlinking;

    public static TypingMarks On(Text text)
    {
        var node = new SceneNode("Typing");
        node.SetParent(text.Node, keepWorld: false);
        // With the same pivot and a stretched rectangle, x values from text.StartOf fit this node
        // without conversion.
        node.AddRect().Pivot = text.Node.Rect!.Pivot;
        node.Rect!.Stretch();
        var marks = node.AddComponent<TypingMarks>();
        (marks.text, marks.TakesTouches) = (text, false);
        return marks;
    }

    public void Show(TextEdit edit, bool isFocused)
    {
        Enabled = isFocused;
        (selection, composed, caret) = (edit.Selection, edit.Composed, edit.ShownCaret);
        (Color, shownSince) = (text.Color, Live.Clock.UnscaledTime);
        MarkStale();
        if (isFocused)
            Live.Stage.Input.TextArea = Area();
    }

    /// <summary>Hidden until its field shows it. The copy of a field makes its own, whatever came along with it.</summary>
    protected internal override void OnCreated()
    {
        base.OnCreated();
        Enabled = false;
    }

    protected internal override void LateStep()
    {
        // Counted from the last Show: after 0.3 s the caret is drawn, after 0.7 s it is hidden,
        // after 1.2 s it is back.
        var blinks = (Live.Clock.UnscaledTime - shownSince) % (2 * BlinkSeconds) >= BlinkSeconds;
        if (blinks == isBlinking)
            return;
        isBlinking = blinks;
        MarkStale();
    }

    protected override void Build(UiMesh mesh, Vector2 min, Vector2 max)
    {
        // Bars reach 0.65 of the text size to either side of the middle: size 20 gives 13 each
        // way, 26 in all.
        var (middle, half) = ((min.Y + max.Y) / 2, text.Size * 0.65f);
        if (selection.End > selection.Start)
            AddBar(mesh, text.StartOf(selection.Start), text.StartOf(selection.End), middle - half, middle + half, SelectionColor);
        if (composed.End > composed.Start)
            AddBar(mesh, text.StartOf(composed.Start), text.StartOf(composed.End), middle - half - LineWidth, middle - half, Color);
        if (!isBlinking)
            AddBar(mesh, text.StartOf(caret) - LineWidth / 2, text.StartOf(caret) + LineWidth / 2, middle - half, middle + half, Color);
    }

    static void AddBar(UiMesh mesh, float left, float right, float bottom, float top, Color color) =>
        mesh.AddRectangle(Texture.White, new Vector2(left, bottom), new Vector2(right, top), Vector2.Zero, Vector2.One, color);

    /// <summary>Where the system may open the windows of its input methods, in screen points.</summary>
    Vector4? Area()
    {
        if (Canvas.Of(Node) is not { } canvas)
            return null;
        var rect = text.Node.Rect!;
        var from = canvas.ToScreen(text.Transform.ToWorld(new Vector3(text.StartOf(caret), rect.Min.Y, 0)));
        var to = canvas.ToScreen(text.Transform.ToWorld(new Vector3(rect.Max, 0)));
        // A caret at the right edge would leave no width, so at least 1 is kept.
        return new Vector4(from, Math.Max(1, to.X - from.X), to.Y - from.Y);
    }
}
