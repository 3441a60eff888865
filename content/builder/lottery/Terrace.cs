using Builder.Scenery;

namespace Builder.Lottery;

/// <summary>The terrace with the summoning ring before anything is lit, higher than a screen so that the eye can travel.</summary>
static class Terrace
{
    /// <summary>How far it goes on above and below the place that pages show, as places are composed.</summary>
    public const float More = 320;

    public static void Paint(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(-20, 0, 1000, More + 40), Colours.Hex("#090c24"), Colours.Hex("#0f1436"));
        Sky.Stars(canvas, More, 46, 23);
        Brush.Fill(canvas, Shapes.Block(-20, More + 1500, 1000, More + 200), Colours.Hex("#0f1230"));
        canvas.Save();
        canvas.Translate(0, More);
        canvas.ClipRect(new(-20, 0, 980, 1600));
        Summoning.PaintUnlit(canvas);
        canvas.Restore();
        Brush.Fade(canvas, Shapes.Block(-20, More + 1240, 1000, 361), Colours.Hex("#0f1230", 0), Colours.Hex("#0f1230"));
        // Whoever waits looks at the ring: the rest steps back.
        Brush.Fade(canvas, Shapes.Block(-20, 0, 1000, 1600 + More * 2), [Colours.Hex("#0a0d26", 0.72f), Colours.Hex("#0a0d26", 0.3f), Colours.Hex("#0a0d26", 0.12f), Colours.Hex("#0a0d26", 0.6f)], [0, 0.4f, 0.62f, 1]);
    }
}
