namespace Engine;

/// <summary>A whole texture, or a window on it, stretched over the rectangle: for what cameras draw and for loaded pictures.</summary>
public sealed class RawImage : Graphic
{
    Texture? texture;
    Vector4 part = new(0, 0, 1, 1);

    [Setting]
    public Texture? Texture
    {
        get => texture;
        set => Change(ref texture, value);
    }

    /// <summary>Left, bottom, width and height of what shows, as shares of the texture.</summary>
    [Setting]
    public Vector4 Part
    {
        get => part;
        set => Change(ref part, value);
    }

    protected override void Build(UiMesh mesh, Vector2 min, Vector2 max) =>
        mesh.AddRectangle(texture ?? Texture.White, min, max, new Vector2(part.X, part.Y), new Vector2(part.X + part.Z, part.Y + part.W), Color);
}
