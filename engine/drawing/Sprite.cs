namespace Engine;

/// <summary>A part of a texture, with the margins that keep their size when it is stretched.</summary>
public sealed class Sprite : EngineObject
{
    public Sprite(Texture texture) : this(texture, Vector2.Zero, new Vector2(texture.Width, texture.Height)) { }

    public Sprite(Texture texture, Vector2 corner, Vector2 pixels) => (Texture, Corner, Pixels) = (texture, corner, pixels);

    public Texture Texture { get; }

    /// <summary>Upper left corner in the texture's pixels.</summary>
    public Vector2 Corner { get; }

    /// <summary>Width and height in the texture's pixels.</summary>
    public Vector2 Pixels { get; }

    /// <summary>Pixels that make one canvas unit; a hundred canvas units are one unit of the world.</summary>
    public float Density { get; init; } = 1;

    /// <summary>Left, top, right and bottom margins in pixels.</summary>
    public Vector4 Border { get; init; }

    /// <summary>The point that is placed, as a share of the size.</summary>
    public Vector2 Pivot { get; init; }

    /// <summary>Natural size in canvas units.</summary>
    public Vector2 Size => Pixels / Density;

    /// <summary>Lower left corner in texture coordinates.</summary>
    public Vector2 UvMin => new(Corner.X / Texture.Width, 1 - (Corner.Y + Pixels.Y) / Texture.Height);

    public Vector2 UvMax => new((Corner.X + Pixels.X) / Texture.Width, 1 - Corner.Y / Texture.Height);
}
