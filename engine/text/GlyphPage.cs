namespace Engine;

/// <summary>One texture full of letters, set in rows.</summary>
sealed class GlyphPage
{
    readonly int size;
    int penX;
    int penY;
    int rowHeight;

    public GlyphPage(int size)
    {
        this.size = size;
        Pixels = new byte[size * size * 4];
        Texture = new Texture(size, size, Pixels) { Name = "Letters" };
    }

    public byte[] Pixels { get; }

    public Texture Texture { get; }

    public bool IsChanged { get; set; }

    public bool TryPlace(int width, int height, out int x, out int y)
    {
        if (penX + width > size)
            (penX, penY, rowHeight) = (0, penY + rowHeight, 0);
        (x, y) = (penX, penY);
        if (penY + height > size)
            return false;
        penX += width;
        rowHeight = Math.Max(rowHeight, height);
        return true;
    }

    public void Publish()
    {
        if (IsChanged)
            Texture.Update(Pixels);
        IsChanged = false;
    }
}
