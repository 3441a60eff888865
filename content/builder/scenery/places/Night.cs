/*
 * Chooses the night painter for a place and supplies the parts such painters share: sky, moon,
 * tint, lantern and fireflies. Paint hands the chosen painter to Places.Paint, which fits and
 * clips it. A painter lays down sky and moon, runs its land through Shade, and adds lights
 * afterwards, since anything drawn inside Shade is darkened.
 */
namespace Builder.Scenery;

/// <summary>Places after sunset: stars in place of clouds, the land in blue shade, and over it all that gives light.</summary>
static class Night
{
    /// <summary>
    /// A name without an entry makes Paint throw before the canvas is touched. The summoning entry
    /// is the same painter that Places uses.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas>> Painters = new()
    {
        ["meadow"] = Meadow.PaintNight, ["forest"] = Forest.PaintNight, ["ruins"] = Ruins.PaintNight, ["inn"] = Inn.PaintNight,
        ["summoning"] = Summoning.Paint, ["volcano"] = Volcano.PaintNight,
    };

    public static void Paint(SKCanvas canvas, string place, SKRect where) => Places.Paint(canvas, Painters[place], where);

    public static void Stars(SKCanvas canvas, float bottom, string horizon, int seed)
    {
        Sky.Air(canvas, bottom, ["#0f1640", "#23307a", "#4c4c9c", horizon], [0, 0.45f, 0.8f, 1]);
        // The stars reach 15 percent below the sky, to 529 for a bottom of 460, so the land has to
        // be painted afterwards to cover the rest.
        Sky.Stars(canvas, bottom * 1.15f, 230, seed);
    }

    public static void Moon(SKCanvas canvas, float x, float y, float size)
    {
        Brush.Shine(canvas, x, y, size * 6, Colours.Hex("#8a9af8"), 0.6f);
        var moon = Shapes.Oval(x, y, size, size);
        Brush.Fade(canvas, moon, [Colours.Hex("#fffbe6"), Colours.Hex("#dcd8f8")]);
        Brush.Inside(canvas, moon, () =>
        {
            // Offsets and radii are shares of the moon's size, so the spots scale with it and stay
            // inside the disc.
            foreach (var (aside, down, part) in new[] { (-0.35f, -0.3f, 0.26f), (0.35f, 0.3f, 0.32f), (-0.3f, 0.5f, 0.16f), (0.4f, -0.4f, 0.12f) })
                Brush.Fill(canvas, Shapes.Oval(x + size * aside, y + size * down, size * part, size * part), Colours.Hex("#b8b2e4", 0.5f));
        });
    }

    /// <summary>What gives no light of its own.</summary>
    public static void Shade(SKCanvas canvas, string tint, Action land)
    {
        using var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Colours.Hex(tint), SKBlendMode.Modulate) };
        // All that land draws gathers in a layer, and Restore puts it down multiplied by the tint.
        // The land action must balance its own Save and Restore calls, or this Restore would close
        // the wrong level.
        canvas.SaveLayer(dusk);
        land();
        canvas.Restore();
    }

    /// <summary>A lantern with the light that falls on the ground below it.</summary>
    public static void Lantern(SKCanvas canvas, float x, float y, float size, float ground)
    {
        // The ground value is the height at which the light falls, given apart from y because the
        // lantern hangs above it.
        Brush.Shine(canvas, x, ground, size * 7, Colours.Hex("#ff9a40"), 0.6f, 0.34f);
        Sky.Lantern(canvas, x, y, size, 1.7f);
    }

    public static void Fireflies(SKCanvas canvas, SKRect area, int count, int seed)
    {
        // The seed fixes the places. Each fly takes two numbers, x then y, so a higher count adds
        // flies without moving the earlier ones.
        var chance = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (x, y) = (area.Left + chance.NextSingle() * area.Width, area.Top + chance.NextSingle() * area.Height);
            Brush.Shine(canvas, x, y, 22, Colours.Hex("#e8ff80"), 0.7f);
            Brush.Fill(canvas, Shapes.Oval(x, y, 3.2f, 3.2f), Colours.Hex("#fdffd0"));
        }
    }
}
