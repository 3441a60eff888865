namespace Engine;

/// <summary>Makes its node as large as the text or the layout on it wants to be.</summary>
public sealed class FitContent : LayoutStep
{
    [Setting]
    public bool Width { get; set; }

    [Setting]
    public bool Height { get; set; }

    public override void Run()
    {
        var rect = Node.AddRect();
        if (Node.GetComponent<IPreferred>() is not { } content)
            return;
        if (Width)
            rect.Size = rect.Size with { X = content.PreferredWidth };
        if (Height)
            rect.Size = rect.Size with { Y = content.PreferredHeight };
    }
}
