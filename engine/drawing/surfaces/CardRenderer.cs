namespace Engine;

/// <summary>A flat card of any size with a strip's picture on it.</summary>
public sealed class CardRenderer : StripRenderer
{
    [Setting]
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>The card's point that lies on the node, as shares from its lower left corner.</summary>
    [Setting]
    public Vector2 Pivot { get; set; } = new(0.5f);

    private protected override Surface Lay(Texture texture, Vector4 cell)
    {
        var middle = (new Vector2(0.5f) - Pivot) * Size;
        return new Surface(Mesh.Square, texture, cell, new Vector4(middle, Size.X, Size.Y));
    }
}
