/*
 * Finds a painter by name and fits its 960 x 1600 picture into any rectangle; an unknown name
 * throws before the canvas is changed.
 */
namespace Builder.Scenery;

/// <summary>Places are composed on 960 x 1600 and cover the rectangle; what sticks out is cut off.</summary>
static class Places
{
    static readonly Dictionary<string, Action<SKCanvas>> Painters = new()
    {
        ["title"] = Title.Paint, ["home"] = Home.Paint, ["evening"] = Home.PaintEvening, ["meadow"] = Meadow.Paint, ["forest"] = Forest.Paint, ["ruins"] = Ruins.Paint,
        ["volcano"] = Volcano.Paint, ["summoning"] = Summoning.Paint, ["inn"] = Inn.Paint, ["chapter"] = Chapter.Paint, ["voyage"] = Voyage.Paint, ["store"] = Store.Paint,
    };

    static SKMatrix Cover(SKRect where)
    {
        // The larger ratio leaves no gap. For 1080 x 1920 the ratios are 1.125 and 1.2, so the
        // picture becomes 1152 wide and loses 36 on each side.
        var scale = Math.Max(where.Width / 960, where.Height / 1600);
        return SKMatrix.CreateScaleTranslation(scale, scale, where.MidX - 480 * scale, where.MidY - 800 * scale);
    }

    public static void Paint(SKCanvas canvas, string name, SKRect where) => Paint(canvas, Painters[name], where);

    public static void Paint(SKCanvas canvas, Action<SKCanvas> painter, SKRect where)
    {
        canvas.Save();
        // Clipping comes before the matrix, because the rectangle is given in the caller's
        // coordinates.
        canvas.ClipRect(where);
        canvas.Concat(Cover(where));
        painter(canvas);
        canvas.Restore();
    }
}
