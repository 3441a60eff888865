/*
 * Paints a sheet of square pictures from a table, or a single one of them into any box. Both
 * public ways end in the private Paint, which lays a tinted tile with an outline and leaves the
 * sign to Draw. Cells with the Frame sign take a shorter path and get a border instead. Measures
 * are fractions of the box width, so the look is the same at any size.
 */
namespace Builder.Scenery;

/// <summary>The 4 x 4 pictures that the squares of a battlefield show, seen from above. The first row lies at the bottom.</summary>
static class RangeCells
{
    enum Sign { None, Dot, Cross, Plus, Ring, Diamond, Frame }

    /// <summary>
    /// Strength scales the alpha of the tile, its dark edge and the white outline of a cell without
    /// a sign; signs and frames ignore it.
    /// </summary>
    sealed record Cell(int Column, int Row, string Colour, Sign Sign = Sign.None, float Strength = 1);

    /// <summary>
    /// Positions must be unique, since the lookup of a single cell takes the first match and throws
    /// when there is none, as for column 0, row 1.
    /// </summary>
    static readonly Cell[] Cells =
    [
        new(0, 0, "#3f58a8", Strength: 0.3f),
        new(1, 0, "#37c9bd", Sign.Dot),
        new(2, 0, "#ff5540", Sign.Cross),
        new(3, 0, "#ffc64f", Sign.Ring),
        new(1, 1, "#ff9a88", Strength: 0.7f),
        new(2, 1, "#ffd84f", Sign.Diamond),
        new(3, 1, "#a77af0", Sign.Diamond),
        new(0, 2, "#ff7a3a", Sign.Frame),
        new(1, 2, "#4fd070", Sign.Frame),
        new(2, 2, "#ffc82a", Sign.Frame),
        new(3, 2, "#9a66f0", Sign.Frame),
        new(3, 3, "#5fcf80", Sign.Plus),
    ];

    public static void Paint(SKCanvas canvas, SKRect where)
    {
        // The width sets the height of the rows too, so the rectangle has to be square for four
        // rows to fill it. Row 0 ends at its bottom edge.
        var size = where.Width / 4;
        foreach (var cell in Cells)
            Paint(canvas, cell, Shapes.Box(cell.Column * size, where.Bottom - (cell.Row + 1) * size, size, size));
        UnitShadow.Paint(canvas, new(size / 2, size / 2), size * 0.9f, flat: 1);
    }

    /// <summary>One of them alone.</summary>
    public static void Paint(SKCanvas canvas, int column, int row, SKRect box) => Paint(canvas, Cells.First(cell => (cell.Column, cell.Row) == (column, row)), box);

    static void Paint(SKCanvas canvas, Cell cell, SKRect box)
    {
        var colour = Colours.Hex(cell.Colour);
        var light = colour.Mix(SKColors.White, 0.6f);
        // At a strength of 0.3 an alpha of 195 becomes 58.
        SKColor Clear(SKColor from, float alpha) => from.WithAlpha((byte)(alpha * cell.Strength));
        using var tile = Shapes.Round(Shapes.Inset(box, box.Width * 0.03f), box.Width * 0.1f);
        if (cell.Sign == Sign.Frame)
        {
            // It lies on other squares, whose colour is to be seen.
            using var edge = Shapes.Round(Shapes.Inset(box, box.Width * 0.065f), box.Width * 0.075f);
            Brush.Fill(canvas, tile, colour.WithAlpha(36));
            // The dark line is wider than the coloured one above it and shows as a rim of 0.0125
            // of the width on both sides.
            Brush.Line(canvas, edge, Palette.Night.WithAlpha(110), box.Width * 0.085f);
            Brush.Line(canvas, edge, colour, box.Width * 0.06f);
            return;
        }
        Brush.Fill(canvas, tile, Clear(Palette.Night, 80));
        Brush.Fade(canvas, tile, Clear(colour, 130), Clear(colour, 195));
        Brush.Line(canvas, tile, Clear(Palette.Night, 90), box.Width * 0.04f);
        // Without a sign the outline is white and weakened; with one it is a light tint of the
        // cell's own colour at full strength.
        Brush.Line(canvas, tile, cell.Sign == Sign.None ? SKColors.White.WithAlpha((byte)(230 * cell.Strength)) : light, box.Width * 0.022f);
        Draw(canvas, cell.Sign, new(box.MidX, box.MidY), box.Width, light.WithAlpha(225));
    }

    static void Draw(SKCanvas canvas, Sign sign, SKPoint middle, float size, SKColor colour)
    {
        // One lying bar serves both Cross and Plus. Sign.None matches no case below and draws
        // nothing.
        using var bar = Shapes.Round(new(middle.X - size * 0.22f, middle.Y - size * 0.045f, middle.X + size * 0.22f, middle.Y + size * 0.045f), size * 0.03f);
        switch (sign)
        {
            case Sign.Dot:
                Brush.Fill(canvas, Shapes.Circle(middle, size * 0.08f), colour);
                break;
            case Sign.Diamond:
                Brush.Fill(canvas, Shapes.Diamond(middle, size * 0.13f), colour);
                break;
            case Sign.Ring:
                Brush.Line(canvas, Shapes.Circle(middle, size * 0.36f), colour, size * 0.035f);
                break;
            case Sign.Cross or Sign.Plus:
                canvas.Save();
                canvas.RotateDegrees(sign == Sign.Cross ? 45 : 0, middle.X, middle.Y);
                Brush.Fill(canvas, bar, colour);
                // Rotations add up: the second bar lies at 135 degrees for a Cross and at 90 for a
                // Plus. Restore then drops both turns.
                canvas.RotateDegrees(90, middle.X, middle.Y);
                Brush.Fill(canvas, bar, colour);
                canvas.Restore();
                break;
        }
    }
}
