/*
 * Paints leaves, ice, snow, clouds, waves and other loose things around the origin, with fixed
 * shapes and colours apart from a number that picks a rune or a wing beat. Most methods stroke an
 * outline, fill it, and then lay lit faces or veins over it, so their calls must keep their order.
 * Rune, Gust and Hoop are lights instead: white over red, using the same red as Lights.Edge, so a
 * change to that colour belongs in both places. No method depends on another, but Gust leaves the
 * canvas turned and relies on its caller to restore it.
 */
namespace Builder.Scenery;

/// <summary>What elements and weather carry about, each with a dark edge, its upper end in front.</summary>
static class Matter
{
    public static void Leaf(SKCanvas canvas)
    {
        var leaf = Shapes.Path("M2 -42 C34 -22 34 14 2 32 C-32 16 -30 -20 2 -42 Z");
        // The stalk comes first, so that the leaf covers its upper end.
        Brush.Line(canvas, Shapes.Path("M2 30 Q0 38 -6 44"), Colours.Hex("#14502c"), 9);
        Brush.Line(canvas, leaf, Colours.Hex("#14502c"), 12);
        Brush.Fill(canvas, leaf, Colours.Hex("#4cc048"));
        // The light half is cut roughly and reaches out to -50, far beyond the leaf; Brush.Inside
        // keeps it within the outline. Its right side runs close to the middle vein, which is
        // drawn afterwards and hides the seam.
        Brush.Inside(canvas, leaf, () => Brush.Fill(canvas, Shapes.Path("M2 -50 Q-4 0 2 40 H-50 V-50 Z"), Colours.Hex("#b8f26a")));
        Brush.Line(canvas, Shapes.Path("M2 -30 Q-3 4 2 32"), Colours.Hex("#1e7038"), 4);
    }

    /// <summary>A page on its way out of a book.</summary>
    public static void Page(SKCanvas canvas)
    {
        var page = Shapes.Path("M-30 -36 C-10 -46 14 -28 32 -38 L28 34 C10 44 -12 28 -34 38 Z");
        Brush.Line(canvas, page, Colours.Hex("#6a4a58"), 9);
        Brush.Fade(canvas, page, Colours.Hex("#ffffff"), Colours.Hex("#f4dcb8"));
        // Three lines of writing in one path, 16 apart, waved like the upper edge of the page.
        Brush.Line(canvas, Shapes.Path("M-20 -20 C-6 -26 8 -14 21 -20 M-21 -4 C-6 -10 8 2 20 -4 M-22 12 C-8 6 6 18 19 12"), Colours.Hex("#b8907c"), 4);
    }

    public static void Petal(SKCanvas canvas)
    {
        // The point (0, -28) between the two tips at height -42 makes the notch at the top.
        var petal = Shapes.Path("M0 44 C-40 20 -38 -24 -14 -42 L0 -28 L14 -42 C38 -24 40 20 0 44 Z");
        Brush.Line(canvas, petal, Colours.Hex("#a83a72"), 11);
        Brush.Fade(canvas, petal, Colours.Hex("#fff2f6"), Colours.Hex("#ff9cc0"));
        Brush.Line(canvas, Shapes.Path("M0 36 Q-4 8 0 -12"), Colours.Hex("#e8689a"), 4);
    }

    /// <summary>A splinter of ice.</summary>
    public static void Shard(SKCanvas canvas)
    {
        var shard = Shapes.Polygon(new(2, -44), new(20, -12), new(12, 34), new(-4, 44), new(-20, 12), new(-14, -18));
        Brush.Line(canvas, shard, Colours.Hex("#1c62b8"), 9);
        Brush.Fill(canvas, shard, Colours.Hex("#7ad0ff"));
        // This face repeats the left corners of the outline and adds (4, -8) as a ridge, so the
        // blue below stays visible on the right.
        Brush.Fill(canvas, Shapes.Polygon(new(2, -44), new(4, -8), new(-4, 44), new(-20, 12), new(-14, -18)), Colours.Hex("#f2fcff"));
    }

    public static void Snow(SKCanvas canvas)
    {
        var flake = Shapes.Build(path =>
        {
            for (var i = 0; i < 6; i++)
            {
                // Turns a point given along and beside an arm into canvas coordinates. Arm 0
                // points up, and the others follow clockwise at 60 degrees: At(34, -13) is (-13,
                // -34) on arm 0, and At(40, 0) is about (34.6, -20) on arm 1.
                SKPoint At(float along, float aside)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.PI / 3);
                    return new(sin * along + cos * aside, sin * aside - cos * along);
                }
                path.MoveTo(0, 0);
                path.LineTo(At(40, 0));
                // Two barbs as one open stroke, which meets the arm at 22 and opens outwards.
                path.MoveTo(At(34, -13));
                path.LineTo(At(22, 0));
                path.LineTo(At(34, 13));
            }
        });
        Brush.Line(canvas, flake, Colours.Hex("#2f86e0"), 15);
        Brush.Line(canvas, flake, SKColors.White, 7);
    }

    /// <summary>A sign of light from a spell; like all lights it takes any hue.</summary>
    public static void Rune(SKCanvas canvas, int number)
    {
        // Any number other than 0 and 1 gives the third sign.
        var rune = Shapes.Path(number switch
        {
            0 => "M-14 -38 V38 M-14 -38 L20 -14 L-14 6 L20 38",
            1 => "M0 -40 V40 M-26 -14 L0 -40 L26 -14 M-18 20 L0 4 L18 20",
            _ => "M-22 -34 L22 2 L-22 38 M22 -34 L-22 2 M0 -20 V-40",
        });
        // From wide and faint to narrow and white; the other way round the red would hide the
        // core.
        Brush.Line(canvas, rune, Colours.Hex("#ff4a4a", 0.35f), 20);
        Brush.Line(canvas, rune, Colours.Hex("#ff4a4a"), 13);
        Brush.Line(canvas, rune, SKColors.White, 5);
    }

    /// <summary>Wind that goes round somebody, the part of its way in front of them; like all lights it takes any hue.</summary>
    public static void Gust(SKCanvas canvas)
    {
        // This tilt and the shift below are not undone here: Signs.Paint saves the canvas before
        // and restores it after. As the turn comes first, the shift of 14 runs along the tilted
        // axis.
        canvas.RotateDegrees(-8);
        canvas.Translate(0, -14);
        // The same sickle is stroked and then filled, so its numbers must stay equal in both
        // calls.
        Brush.Line(canvas, Strokes.Sickle(44, -14, 196, 9, 0.4f), Colours.Hex("#ff4a4a"), 6);
        Brush.Fill(canvas, Strokes.Sickle(44, -14, 196, 9, 0.4f), SKColors.White);
        Brush.Fill(canvas, Strokes.Sickle(30, 30, 170, 5, 0.4f), Colours.Hex("#ff4a4a"));
    }

    /// <summary>A ring that runs over the ground, as it looks from above and aside; like all lights it takes any hue.</summary>
    public static void Hoop(SKCanvas canvas)
    {
        // Heights are about 0.74 of the widths in both ovals, so they look like circles lying on
        // the same ground.
        Brush.Line(canvas, Shapes.Oval(0, 0, 38, 28), Colours.Hex("#ff4a4a", 0.35f), 8);
        Brush.Line(canvas, Shapes.Oval(0, 0, 43, 32), Colours.Hex("#ff4a4a"), 9);
        Brush.Line(canvas, Shapes.Oval(0, 0, 43, 32), SKColors.White, 4);
    }

    public static void Bat(SKCanvas canvas, int frame)
    {
        // Frame 0 has the wings raised, any other number has them lowered.
        var wings = frame == 0
            ? "M0 -6 L-8 2 C-20 -10 -30 -26 -48 -36 C-46 -16 -42 2 -30 16 L-24 8 L-16 20 L-10 14 L0 30 L10 14 L16 20 L24 8 L30 16 C42 2 46 -16 48 -36 C30 -26 20 -10 8 2 Z"
            : "M0 -10 L-8 -4 C-22 -18 -38 -14 -48 6 C-40 4 -36 8 -36 20 L-26 12 L-20 24 L-10 14 L0 28 L10 14 L20 24 L26 12 L36 20 C36 8 40 4 48 6 C38 -14 22 -18 8 -4 Z";
        // Body and ears are joined to the wings before the stroke, so no edge runs between them.
        var bat = Shapes.Path(wings).Op(Shapes.Path("M-12 -20 L-8 -8 H8 L12 -20 L14 2 L0 14 L-14 2 Z"), SKPathOp.Union);
        Brush.Line(canvas, bat, Colours.Hex("#c27aff"), 8);
        Brush.Fade(canvas, bat, Colours.Hex("#4a1e74"), Colours.Hex("#1a0a30"));
        Brush.Fill(canvas, Shapes.Ovals([(-5, -3, 3, 3), (5, -3, 3, 3)]), Colours.Hex("#ffe04a"));
    }

    /// <summary>A whole cloud, for skies and heavy smoke. It takes any colour.</summary>
    public static void Cloud(SKCanvas canvas)
    {
        // Radii change by grow and centres only move up, so the layers keep the same bumps. With
        // -3 and 4 the lowest ball ends at 21 instead of 28, which leaves a grey belly of 7.
        SKPath Layer(float grow, float up) => Shapes.Ovals([(-31, 9 - up, 15 + grow, 13 + grow), (-14, -5 - up, 20 + grow, 19 + grow), (11, -8 - up, 20 + grow, 20 + grow), (31, 7 - up, 15 + grow, 14 + grow), (0, 13 - up, 27 + grow, 15 + grow)]);
        Brush.Line(canvas, Layer(0, 0), Colours.Hex("#8a7a86"), 4);
        Brush.Fill(canvas, Layer(0, 0), Colours.Hex("#d4c8cc"));
        Brush.Fill(canvas, Layer(-3, 4), Colours.Hex("#fffdf8"));
    }

    /// <summary>A piece of a mountain, for blows that break one.</summary>
    public static void Rock(SKCanvas canvas)
    {
        var rock = Shapes.Polygon(new(-40, 10), new(-26, -26), new(2, -42), new(32, -26), new(42, 8), new(24, 34), new(-12, 40));
        Brush.Line(canvas, rock, Colours.Hex("#33242e"), 8);
        Brush.Fill(canvas, rock, Colours.Hex("#8e7668"));
        // The lit top and the left face below share corners with the outline and meet at (-18,
        // -2). A corner must move in each place where it occurs, or a gap opens.
        Brush.Fill(canvas, Shapes.Polygon(new(-26, -26), new(2, -42), new(32, -26), new(8, -8), new(-18, -2)), Colours.Hex("#e2cfb2"));
        Brush.Fill(canvas, Shapes.Polygon(new(-40, 10), new(-26, -26), new(-18, -2), new(-12, 40)), Colours.Hex("#b89c86"));
    }

    /// <summary>The head of a great wave, which breaks to the left.</summary>
    public static void Wave(SKCanvas canvas)
    {
        var wave = Shapes.Path("M-48 48 C-20 42 -6 26 -10 4 C-14 -12 -30 -12 -38 2 C-46 -22 -26 -42 2 -40 C30 -36 42 -4 48 48 Z");
        var foam = Shapes.Ovals([(-38, -4, 8, 8), (-34, -20, 9, 9), (-20, -33, 11, 9), (0, -38, 12, 8), (18, -33, 8, 7), (-22, -14, 6, 5)]);
        // The edge of the foam goes under the wave and its white goes on top at the end. So the
        // water hides the inner part of that edge, the white hides the wave's edge, and no dark
        // line parts the two.
        Brush.Line(canvas, foam, Colours.Hex("#123f96"), 6);
        Brush.Line(canvas, wave, Colours.Hex("#123f96"), 6);
        Brush.Fade(canvas, wave, Colours.Hex("#7ad8ff"), Colours.Hex("#1f6ee0"));
        Brush.Line(canvas, Shapes.Path("M4 -26 C20 -16 26 10 28 44"), Colours.Hex("#c8f2ff"), 5);
        Brush.Line(canvas, Shapes.Path("M-2 -18 C10 -4 10 22 0 44"), Colours.Hex("#a4e4ff"), 4);
        Brush.Fill(canvas, foam, SKColors.White);
    }
}
