/*
 * Paints a board of five rows and six columns, square by square, as plain or marked tiles. Shapes
 * are worked out on the ground in tile sizes and pass through the view to become canvas points,
 * and line widths follow view.Size, so signs and edges shrink with distance. Marked lays the tile
 * and then adds the sign for its mark, with Ring and Corners for the larger ones. Shadow stands
 * apart and works in canvas units without the view.
 */
namespace Builder.Scenery;

/// <summary>The battle board: quiet glass tiles with light edges; marked squares glow in their colour and carry a sign of their own.</summary>
static class Tiles
{
    public static void Paint(SKCanvas canvas, BattleView view, IReadOnlyDictionary<(int Row, int Column), World.Mark> marks, float moment)
    {
        for (var row = 0; row < 5; row++)
            for (var column = 0; column < 6; column++)
            {
                var (x, z) = BattleView.Middle(row, column);
                // Squares missing from the dictionary are plain; entries beyond the five rows and
                // six columns are never looked up.
                if (marks.TryGetValue((row, column), out var mark)) Marked(canvas, view, x, z, mark, moment);
                else Plain(canvas, view, x, z);
            }
    }

    /// <summary>
    /// Half is the reach from the centre: 0.49 makes a tile 0.98 wide, 0.09 the small one that
    /// marks a move.
    /// </summary>
    static SKPath Tile(BattleView view, float x, float z, float half) => Shapes.Soft(view.Patch(x, z, half, half), view.Size(z) * 0.09f);

    static void Plain(SKCanvas canvas, BattleView view, float x, float z)
    {
        var tile = Tile(view, x, z, 0.49f);
        Brush.Fade(canvas, tile, [Colours.Hex("#3f58a8", 0.2f), Colours.Hex("#2b3a80", 0.3f)]);
        Brush.Line(canvas, tile, Palette.Night.WithAlpha(80), view.Size(z) * 0.05f);
        Brush.Line(canvas, tile, Colours.Hex("#fffaf0", 0.85f), view.Size(z) * 0.018f);
    }

    static void Marked(SKCanvas canvas, BattleView view, float x, float z, World.Mark mark, float moment)
    {
        // Chosen and Target share the last colour and differ by their sign alone.
        var colour = mark switch { World.Mark.Move => Colours.Hex("#37c9bd"), World.Mark.Attack => Colours.Hex("#ff6a55"), _ => Colours.Hex("#ffc64f") };
        var light = Colours.Mix(colour, SKColors.White, 0.6f);
        var size = view.Size(z);
        var tile = Tile(view, x, z, 0.49f);
        Brush.Fill(canvas, tile, Palette.Night.WithAlpha(80));
        Brush.Fade(canvas, tile, [colour.WithAlpha(120), colour.WithAlpha(190)]);
        Brush.Line(canvas, tile, Palette.Night.WithAlpha(90), size * 0.05f);
        Brush.Line(canvas, tile, light, size * 0.026f);
        if (mark == World.Mark.Move) Brush.Fill(canvas, Tile(view, x, z, 0.09f), light.WithAlpha(210));
        // Two thin bars make a cross: turn mirrors the z offsets, so the first runs from near left
        // to far right and the second from far left to near right.
        if (mark == World.Mark.Attack)
            foreach (var turn in new[] { 1, -1 })
                Brush.Fill(canvas, Shapes.Polygon(view.Point(x - 0.2f, z - 0.15f * turn), view.Point(x - 0.15f, z - 0.2f * turn), view.Point(x + 0.2f, z + 0.15f * turn), view.Point(x + 0.15f, z + 0.2f * turn)), light.WithAlpha(220));
        if (mark == World.Mark.Chosen) Ring(canvas, view, x, z, colour);
        // The reach swings between 0.43 and 0.57 once per run of moment: 0.5 at 0, widest at 0.25,
        // narrowest at 0.75. It ends where it began, so it can repeat without a jump.
        if (mark == World.Mark.Target) Corners(canvas, view, x, z, 0.5f + 0.07f * MathF.Sin(moment * MathF.Tau));
    }

    static void Ring(SKCanvas canvas, BattleView view, float x, float z, SKColor colour)
    {
        // Forty points are projected one by one, because a circle on the ground is no circle on
        // the canvas.
        SKPath Round(float radius) => Shapes.Polygon([.. Enumerable.Range(0, 40).Select(i => view.Point(x + MathF.Cos(i * MathF.Tau / 40) * radius, z + MathF.Sin(i * MathF.Tau / 40) * radius))]);
        Brush.Line(canvas, Round(0.4f), SKColors.White.WithAlpha(230), view.Size(z) * 0.035f);
        Brush.Line(canvas, Round(0.33f), colour, view.Size(z) * 0.02f);
        for (var i = 0; i < 4; i++)
        {
            // Four arrowheads sit on the diagonals, starting at 45 degrees. The tip lies 0.54 from
            // the centre and the base at 0.42, 0.08 to either side, so they point outward.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2 + MathF.PI / 4);
            Brush.Fill(canvas, Shapes.Polygon(view.Point(x + cos * 0.54f, z + sin * 0.54f), view.Point(x + cos * 0.42f - sin * 0.08f, z + sin * 0.42f + cos * 0.08f), view.Point(x + cos * 0.42f + sin * 0.08f, z + sin * 0.42f - cos * 0.08f)), SKColors.White);
        }
    }

    /// <summary>Four golden brackets that open and close around the square.</summary>
    static void Corners(SKCanvas canvas, BattleView view, float x, float z, float half)
    {
        for (var i = 0; i < 4; i++)
        {
            // Gives the signs of the four corners: i = 0 is left and near (-1, -1), i = 3 right
            // and far (1, 1). At uses them to mirror a single bracket.
            var (right, away) = (i % 2 * 2 - 1, i / 2 * 2 - 1);
            SKPoint At(float across, float along) => view.Point(x + right * across, z + away * along);
            const float arm = 0.24f, thick = 0.075f;
            // Six points of an L whose outer corner lies at half: for 0.5 its arms reach back to
            // 0.26.
            var bracket = Shapes.Polygon(At(half - arm, half), At(half, half), At(half, half - arm), At(half - thick, half - arm), At(half - thick, half - thick), At(half - arm, half - thick));
            // The ink goes first; the fill hides its inner half and leaves a contour.
            Brush.Line(canvas, bracket, Palette.Ink, view.Size(z) * 0.07f);
            Brush.Fill(canvas, bracket, Colours.Hex("#fff0b0"));
        }
    }

    /// <summary>The soft round shadow under a unit, as flat as the ground is seen.</summary>
    public static void Shadow(SKCanvas canvas, SKPoint feet, float width, float flat = 0.62f)
    {
        canvas.Save();
        canvas.Translate(feet.X, feet.Y);
        canvas.Scale(1, flat);
        // Stays nearly even up to 62% of the radius, then fades out. With the default flat, a
        // shadow 100 wide is 62 high.
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(0, 0), width / 2, [Palette.Ink.WithAlpha(125), Palette.Ink.WithAlpha(105), Palette.Ink.WithAlpha(0)], [0, 0.62f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(0, 0, width / 2, paint);
        canvas.Restore();
    }
}
