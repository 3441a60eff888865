namespace Builder.Pictures;

/// <summary>Lays rectangles side by side on shelves, the highest first.</summary>
static class Shelves
{
    /// <summary>Keeps soft drawing of one picture from taking in a line of its neighbour.</summary>
    public const int Gap = 2;

    /// <summary>The place of each rectangle, in the order given, and the size of the whole.</summary>
    public static SKRectI[] Pack(IReadOnlyList<SKSizeI> sizes, out SKSizeI whole, int gap = Gap)
    {
        var area = sizes.Sum(size => (long)(size.Width + gap) * (size.Height + gap));
        var width = Math.Max((int)Math.Sqrt(area * 1.08), sizes.Max(size => size.Width + gap));
        var places = new SKRectI[sizes.Count];
        var (x, y, shelf, right) = (0, 0, 0, 0);
        foreach (var i in Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Height))
        {
            if (x + sizes[i].Width > width)
                (x, y, shelf) = (0, y + shelf + gap, 0);
            places[i] = SKRectI.Create(x, y, sizes[i].Width, sizes[i].Height);
            x += sizes[i].Width + gap;
            shelf = Math.Max(shelf, sizes[i].Height);
            right = Math.Max(right, x - gap);
        }
        whole = new(right, y + shelf);
        return places;
    }
}
