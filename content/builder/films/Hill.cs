/*
 * Paints a grassy hilltop about 1200 wide in coordinates of its own, which the caller places by
 * moving the canvas. The outline is filled first and then serves as a clip for shade, light
 * patches, flowers and tufts.
 */
using Builder.Scenery;

namespace Builder.Films;

/// <summary>The edge of the guild's island at dawn, where everybody gathers.</summary>
static class Hill
{
    static readonly Tone Grass = new("#ffd98a", "#7fa676", "#47706c");

    public static void Paint(SKCanvas canvas)
    {
        var top = Shapes.Path("M-20 130 C200 40 420 20 620 34 C840 44 1020 70 1180 140 V700 H-20 Z");
        Brush.Cel(canvas, top, Grass, 0, 8);
        Brush.Inside(canvas, top, () =>
        {
            Brush.Fade(canvas, Shapes.Block(-20, 130, 1200, 470), Grass.Shade.WithAlpha(0), Grass.Shade.WithAlpha(210));
            foreach (var (x, y, width) in ((float, float, float)[])[(210, 190, 150), (560, 120, 210), (900, 180, 160), (400, 300, 190), (760, 320, 180)])
                Brush.Fill(canvas, Shapes.Oval(x, y, width, width * 0.2f), Grass.Light.WithAlpha(60));
            var chance = new Random(8);
            for (var i = 0; i < 60; i++)
            {
                var (x, y) = (chance.NextSingle() * 1160, 110 + chance.NextSingle() * 440);
                // Each third pass sets a group of three dots, and i % 2 switches the colour
                // between groups: 0 is paper, 3 the other, 6 paper again. The fixed seed keeps
                // them in place.
                if (i % 3 == 0)
                    foreach (var (dx, dy) in ((float, float)[])[(0, 0), (13, 5), (5, 13)])
                        Brush.Fill(canvas, Shapes.Oval(x + dx, y + dy, 4.6f, 4.6f), i % 2 == 0 ? Palette.Paper : Colours.Hex("#ff9a86"));
                else
                    Ground.Tuft(canvas, x, y, 22, Grass.Shade, i);
            }
        });
    }
}
