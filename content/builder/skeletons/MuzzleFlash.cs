/*
 * Builds a hidden piece on the weapon bone with two pictures to choose from, "fire" and "smoke",
 * each drawn by a method of its own around the muzzle.
 */
using System.Numerics;
using Builder.Characters;

namespace Builder.Skeletons;

/// <summary>What comes out of a pistol: fire for a moment, then smoke. Scores show it when the shot falls.</summary>
static class MuzzleFlash
{
    public static Piece Before(Vector2 muzzle) => new("flash", "weapon", muzzle, [("fire", new Part("fire", null, default, DrawFire)), ("smoke", new Part("smoke", null, default, DrawSmoke))])
    {
        IsHidden = true,
    };

    static void DrawFire(SKCanvas canvas)
    {
        var ink = new Ink(canvas);
        // The largest star comes first, as each smaller one is painted over it and leaves a rim.
        foreach (var (size, colour) in new[] { (1f, SKColor.Parse("#f0703c")), (0.78f, Tone.Gold.Flat), (0.52f, SKColors.White) })
            ink.At(0, 0, 0, size, size, () => ink.Flat("-14,4! -62,-10! -34,-34! -58,-84! -20,-66! 0,-150! 20,-66! 58,-84! 34,-34! 62,-10! 14,4!", colour));
    }

    static void DrawSmoke(SKCanvas canvas)
    {
        var ink = new Ink(canvas);
        // All circles are drawn 5 wider in the dark colour before any light one, so the rim
        // surrounds the whole cloud and not each puff.
        foreach (var (grow, colour) in new[] { (5f, SKColor.Parse("#b9b4c8")), (0f, SKColor.Parse("#f6f1ee")) })
            foreach (var (x, y, radius) in new[] { (-10, -22, 18f), (14, -40, 22f), (-14, -62, 17f), (8, -86, 12f) })
                ink.Flat(Shapes.Oval(x, y, radius + grow, radius + grow), colour);
    }
}
