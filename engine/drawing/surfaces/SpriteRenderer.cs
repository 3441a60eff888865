namespace Engine;

/// <summary>Shows a sprite in the world, a hundred canvas units to one of the world's, or one frame of a strip.</summary>
public sealed class SpriteRenderer : SurfaceRenderer
{
    const float UnitsPerWorldUnit = 100;

    [Setting]
    public Sprite? Sprite { get; set; }

    /// <summary>Pictures that take turns in place of the sprite.</summary>
    [Setting]
    public Atlas? Strip { get; set; }

    /// <summary>The strip's picture that shows, counted from 0; beyond its end nothing does.</summary>
    [Setting]
    public int Frame { get; set; }

    protected override Surface? Shown
    {
        get
        {
            var sprite = Strip == null ? Sprite : Strip.Sprites.ElementAtOrDefault(Frame);
            if (sprite == null)
                return null;
            var size = sprite.Size / UnitsPerWorldUnit;
            var middle = (new Vector2(0.5f) - sprite.Pivot) * size;
            return new Surface(Mesh.Square, sprite.Texture, new Vector4(sprite.UvMin, sprite.UvMax.X - sprite.UvMin.X, sprite.UvMax.Y - sprite.UvMin.Y), new Vector4(middle, size.X, size.Y));
        }
    }
}
