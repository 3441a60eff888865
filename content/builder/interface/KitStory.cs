/*
 * Draws what a story scene needs around its words: name plate, subtitle, picture frame, speech
 * bubble with its tail, and the signs for going on and for waiting. Most shapes are built in the
 * same order, shadow, ink outline, fill and fine inner line, because each step covers part of the
 * one before. A loud subtitle takes its jagged edge from Burst, which walks round the box side by
 * side.
 */
namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>The ground of a speaker's name.</summary>
    public static void NamePlate(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Pointed(box, 11);
        Brush.Shadow(canvas, shape, 2, 2);
        Brush.Line(canvas, shape, Palette.Ink, 4.5f);
        Brush.FillCel(canvas, shape, Tones.GoldFace, 0.54f);
        using var line = Shapes.Pointed(Shapes.Inset(box, 5), 8);
        Brush.Line(canvas, line, Tones.GoldDeep.WithAlpha(120), 1.2f);
    }

    /// <summary>The ground of what is said in a story; what is shouted has an edge of sparks.</summary>
    public static void Subtitle(SKCanvas canvas, SKRect box, bool isLoud)
    {
        if (isLoud)
        {
            using var burst = Burst(box);
            Brush.Shadow(canvas, burst, 4, 4, 130);
            Brush.Line(canvas, burst, Palette.Ink, 5);
            Brush.Fade(canvas, burst, Tones.GoldLight, Palette.Coral, Tones.CoralShade);
            // The dark face is 7 smaller on each side, so the fiery ground stays visible as a rim
            // around it, and the words get a calm surface.
            using var face = Shapes.Round(Shapes.Inset(box, 7), 12);
            Brush.Line(canvas, face, Palette.Ink, 4);
            Brush.Fade(canvas, face, Colours.Hex("#5a2f5c"), Colours.Hex("#33254c"), Tones.NightDeep);
            Brush.Inside(canvas, face, () => Rays(canvas, new(box.MidX, box.Bottom), box.Width, SKColors.White.WithAlpha(16)));
            using var line = Shapes.Round(Shapes.Inset(box, 11), 9);
            Brush.Line(canvas, line, Palette.Coral.WithAlpha(170), 1.4f);
            return;
        }
        Surface(canvas, box, 12, [Tones.NightLight, Palette.Night, Tones.NightDeep], Tones.NightLine);
    }

    /// <summary>Paper between gold edges, around a picture that lies over the scene.</summary>
    public static void StillFrame(SKCanvas canvas, SKRect box) => Surface(canvas, box, 8, [SKColors.White, Palette.Paper, Tones.PaperShade], Tones.PaperLine);

    /// <summary>Tells that everything is said and the next touch leads on.</summary>
    public static void NextArrow(SKCanvas canvas, SKRect box)
    {
        using var arrow = Shapes.Soft(Shapes.Polygon(new(box.Left, box.Top + 2), new(box.Right, box.Top + 2), new(box.MidX, box.Bottom)), 3);
        Brush.Line(canvas, arrow, Palette.Ink, 5);
        Brush.Fill(canvas, arrow, Tones.GoldFace.Light);
        // The right half is darkened inside the arrow's softened outline; the gold line follows,
        // so that the shade doesn't cover it.
        Brush.Inside(canvas, arrow, () => Brush.Fill(canvas, Shapes.Polygon(new(box.MidX, box.Top), new(box.Right + 2, box.Top), new(box.MidX, box.Bottom + 2)), Tones.GoldFace.Shade));
        Brush.Line(canvas, arrow, Tones.GoldDeep, 1.2f);
    }

    /// <summary>A box whose edge breaks into points, long and short in turn.</summary>
    static SKPath Burst(SKRect box)
    {
        const float tooth = 22;
        var points = new List<SKPoint>();
        // The fixed seed gives the same teeth for the same box on each call, so the edge doesn't
        // flicker when it is drawn again.
        var chance = new Random(5);
        // The sides follow one another clockwise, each with its direction outwards. They run 4
        // inside the box and stop 10 short of the corners, which the polygon then joins with a
        // slant.
        Side(new(box.Left + 10, box.Top + 4), new(box.Right - 10, box.Top + 4), new(0, -1));
        Side(new(box.Right - 4, box.Top + 10), new(box.Right - 4, box.Bottom - 10), new(1, 0));
        Side(new(box.Right - 10, box.Bottom - 4), new(box.Left + 10, box.Bottom - 4), new(0, 1));
        Side(new(box.Left + 4, box.Bottom - 10), new(box.Left + 4, box.Top + 10), new(-1, 0));
        return Shapes.Polygon([.. points]);

        void Side(SKPoint from, SKPoint to, SKPoint outwards)
        {
            // The number of teeth is rounded, and their width adapts: a side of 230 gets 10 teeth
            // of 23. A side of up to 11 gets none; then only its end point is added, and At, which
            // divides by the count, isn't called.
            var count = (int)MathF.Round(SKPoint.Distance(from, to) / tooth);
            for (var i = 0; i < count; i++)
            {
                points.Add(At(i, 0));
                points.Add(At(i + 0.5f, i % 2 * 3 + 3 + chance.NextSingle() * 4));
            }
            points.Add(to);

            SKPoint At(float step, float reach) => new(
                from.X + (to.X - from.X) * step / count + outwards.X * reach,
                from.Y + (to.Y - from.Y) * step / count + outwards.Y * reach);
        }
    }

    /// <summary>What somebody on the screen says to the player. Its tail lies over the edge, on the side of who speaks.</summary>
    public static void Bubble(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Round(box, 14);
        Brush.Shadow(canvas, shape);
        Brush.Line(canvas, shape, Palette.Ink, 4.5f);
        Brush.Fade(canvas, shape, SKColors.White, Palette.Paper);
    }

    /// <summary>
    /// A triangle with its root on the left and its tip on the right, laid over the edge of a
    /// bubble that is already drawn.
    /// </summary>
    public static void BubbleTail(SKCanvas canvas, SKRect box)
    {
        using var tail = Shapes.Polygon(new(box.Left, box.Top + 8), new(box.Right - 2, box.Top + 14), new(box.Left, box.Bottom - 14));
        // The cut at the left side takes away the outline beyond the root, so no ink spills into
        // the bubble.
        canvas.ClipRect(new(box.Left, box.Top - 8, box.Right + 8, box.Bottom + 8));
        Brush.Line(canvas, tail, Palette.Ink, 4.5f);
        // This strip covers the ink along the root, so that tail and bubble look like one piece.
        // Its colour is halfway between the two that Bubble fades through.
        canvas.DrawRect(Shapes.Box(box.Left, box.Top + 10.5f, 3, box.Height - 27), new SKPaint { Color = Colours.Mix(SKColors.White, Palette.Paper, 0.5f) });
        Brush.Fill(canvas, tail, Colours.Mix(SKColors.White, Palette.Paper, 0.5f));
    }

    /// <summary>Eight feathers in a ring; the brightest one walks round while the game waits.</summary>
    public static void Spinner(SKCanvas canvas, SKPoint middle, float radius, int step = 0)
    {
        for (var i = 0; i < 8; i++)
        {
            // The feather just behind the step is the brightest: at step 3, feather 2 gives 7/7
            // and feather 3 gives 0. Adding 8 before the second remainder keeps the value from 0
            // to 7 when the difference is negative.
            var bright = ((i - step) % 8 + 8) % 8 / 7f;
            canvas.Save();
            canvas.Translate(middle.X, middle.Y);
            canvas.RotateDegrees(i * 45);
            using var feather = Shapes.Path(FormattableString.Invariant(
                $"M0 {-radius * 0.38f}Q{radius * 0.26f} {-radius * 0.55f} {radius * 0.14f} {-radius * 0.9f}L0 {-radius}Q{-radius * 0.2f} {-radius * 0.7f} 0 {-radius * 0.38f}Z"));
            Brush.Line(canvas, feather, Palette.Ink, radius * 0.1f);
            // Squaring makes the trail fade faster: 6/7 becomes 0.73 and 3/7 only 0.18.
            Brush.Fill(canvas, feather, Colours.Mix(Tones.NightLight, Tones.GoldLight, bright * bright));
            canvas.Restore();
        }
    }
}
