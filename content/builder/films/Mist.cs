using Builder.Scenery;

namespace Builder.Films;

/// <summary>The Hush, the mist between the islands, and the sky above it.</summary>
static class Mist
{
    /// <summary>From the back to the front.</summary>
    static readonly Tone[] Tones = [new("#b9c9ee", "#8a9dd0", "#6176b4"), new("#dbe5f8", "#a9b9de", "#7688bd"), new("#f2f6fd", "#c6d2ec", "#8fa0cc")];

    /// <summary>A bank of it, 1000 high; a wide one can drift.</summary>
    public static void Bank(SKCanvas canvas, int row, float width)
    {
        var (tone, seed) = (Tones[row], 60 + row * 20);
        Brush.Fade(canvas, Shapes.Block(0, 200, width, 800), [tone.Shade.WithAlpha(0), tone.Shade.Mix(tone.Flat, 0.5f), tone.Shade.Mix(tone.Flat, 0.5f)], [0, 0.27f, 1]);
        for (var x = -80f; x < width + 160; x += 300)
            Puffs.Cloud(canvas, x, 430, 620, 210 + seed * 7 % 5 * 30, tone, seed++);
    }

    public static void Night(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, 0, 960, 2000), [.. new[] { "#0b0f2c", "#161d4d", "#2b3a80", "#5269b4", "#8fa6dc" }.Select(SKColor.Parse)], [0, 0.3f, 0.56f, 0.8f, 1]);
        // A path of faint light across the sky.
        canvas.Save();
        canvas.Translate(560, 520);
        canvas.RotateDegrees(-34);
        for (var i = 0; i < 5; i++)
            Brush.Shine(canvas, (i - 2) * 240, i % 2 * 40 - 20, 300, Colours.Hex("#6f82d8"), 0.28f, 0.42f);
        canvas.Restore();
        Sky.Stars(canvas, 1500, 260, 23);
    }
}
