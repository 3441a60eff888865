/*
 * Packs letters into one square texture, left to right in rows: TryPlace reserves a rectangle, the
 * painter fills it in Pixels, and Publish then uploads the touched rows.
 */
namespace Engine;

/// <summary>One texture full of letters, set in rows.</summary>
sealed class GlyphPage
{
    readonly int size;
    int penX;
    int penY;
    int rowHeight;
    /// <summary>
    /// Rows reserved since the last Publish, bottom exclusive; top at size and bottom at 0 mean
    /// none.
    /// </summary>
    int changedTop;
    int changedBottom;

    public GlyphPage(int size)
    {
        this.size = changedTop = size;
        Pixels = new byte[size * size * 4];
        Texture = new Texture(size, size, Pixels) { Name = "Letters" };
    }

    public byte[] Pixels { get; }

    public Texture Texture { get; }


    public bool TryPlace(int width, int height, out int x, out int y)
    {
        // With size 1024, penX 1000 and width 30, the row ends and the next starts below its
        // tallest letter.
        if (penX + width > size)
            (penX, penY, rowHeight) = (0, penY + rowHeight, 0);
        (x, y) = (penX, penY);
        // Only the last row can fail here; the caller then opens another page.
        if (penY + height > size)
            return false;
        penX += width;
        (changedTop, changedBottom) = (Math.Min(changedTop, y), Math.Max(changedBottom, y + height));
        rowHeight = Math.Max(rowHeight, height);
        return true;
    }

    /// <summary>Hands what was drawn since the last time to the drawing device.</summary>
    public void Publish()
    {
        if (changedTop < changedBottom)
            Texture.Update(Pixels, changedTop, changedBottom - changedTop);
        (changedTop, changedBottom) = (size, 0);
    }
}
