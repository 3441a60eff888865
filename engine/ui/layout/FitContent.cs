namespace Engine;

/// <summary>Makes its node as large as the text or the layout on it wants to be.</summary>
public sealed class FitContent : LayoutStep
{
    [Setting]
    public bool Width { get; set; }

    [Setting]
    public bool Height { get; set; }

    /// <summary>Never grows wider than the node around it; a text with best fit then shrinks its letters.</summary>
    [Setting]
    public bool WithinParent { get; set; }

    public override void Run()
    {
        var rect = Node.AddRect();
        if (Node.GetComponent<IPreferred>() is not { } content)
            return;
        if (Width)
            rect.Size = rect.Size with { X = Math.Min(content.PreferredWidth, WithinParent ? Node.Parent?.Rect?.Width ?? float.MaxValue : float.MaxValue) };
        if (Height)
            rect.Size = rect.Size with { Y = content.PreferredHeight };
    }
}
