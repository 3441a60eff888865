/*
 * Paints lights on a clear ground, most of them in white with only the alpha changing; Plume
 * brings warm colours of its own. Soft edges come from gradients, and where two fades must
 * multiply, the light is built in a canvas layer and masked with DstIn. Rays and Rush scatter
 * their lines by chance from a fixed seed, so each run paints the same picture. White turns a
 * share from 0 to 1 into the colour that the others use.
 */
using Builder.Scenery;

namespace Builder.Lottery;

/// <summary>White lights, which templates colour and lay over what stands behind them.</summary>
static class Lights
{
    /// <summary>The summoning ring from above.</summary>
    public static void Ring(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        // Runes.Ring is given no centre, so the origin has to be brought to the middle of the box
        // first.
        canvas.Translate(box.MidX, box.MidY);
        Runes.Ring(canvas, box.Width * 0.47f, SKColors.White, 0.9f);
        canvas.Restore();
    }

    /// <summary>The small star within it, which turns the other way.</summary>
    public static void Star(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        Runes.Ring(canvas, box.Width * 0.46f, SKColors.White, 1, 8, 22);
        canvas.Restore();
    }

    /// <summary>Light that stands on the ring and fades towards the sky and the sides.</summary>
    public static void Column(SKCanvas canvas, SKRect box)
    {
        // Without a layer the mask would also cut into what was painted here before.
        canvas.SaveLayer();
        using var whole = Shapes.Round(box, 0);
        Brush.Fade(canvas, whole, [White(0), White(0.35f), White(1), White(0.35f), White(0)], [0, 0.24f, 0.5f, 0.76f, 1], across: true);
        // Multiplies the light across by the light down, so the column is brightest at 0.9 of the
        // height. At 0.24 across and 0.4 down the alpha is 0.35 times 0.5, about 0.18.
        Brush.Fade(canvas, whole, [White(0), White(0.5f), White(1), White(0)], [0, 0.4f, 0.9f, 1], SKBlendMode.DstIn);
        canvas.Restore();
    }

    /// <summary>Where light breaks out: a hot heart, four long rays and four short ones.</summary>
    public static void Flare(SKCanvas canvas, SKRect box)
    {
        var (x, y, far) = (box.MidX, box.MidY, box.Width / 2);
        Brush.Glow(canvas, new(x, y), far * 0.62f, White(0.8f));
        Brush.Fill(canvas, Sky.Star(x, y, far, 0.045f), White(0.95f));
        canvas.Save();
        // Sets the short rays between the long ones. In a box 320 wide the long star is given 160
        // and the short one 88.
        canvas.RotateDegrees(45, x, y);
        Brush.Fill(canvas, Sky.Star(x, y, far * 0.55f, 0.07f), White(0.7f));
        canvas.Restore();
        Brush.Glow(canvas, new(x, y), far * 0.24f, White(1));
    }

    /// <summary>A ring that runs outwards.</summary>
    public static void Wave(SKCanvas canvas, SKRect box)
    {
        // Empty up to 0.6 of the radius, full at 0.94 and empty again at the rim, so the circle
        // shows no hard edge. The radius comes from the width alone.
        using var shader = SKShader.CreateRadialGradient(new(box.MidX, box.MidY), box.Width / 2, [White(0), White(0), White(0.25f), White(1), White(0)], [0, 0.6f, 0.82f, 0.94f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
        canvas.DrawCircle(box.MidX, box.MidY, box.Width / 2, paint);
    }

    /// <summary>Broad and narrow rays from the middle, which fade on their way.</summary>
    public static void Rays(SKCanvas canvas, SKRect box)
    {
        // The fixed seed makes the rays repeatable. Adding, removing or reordering a draw of
        // chance changes all the rays after it.
        var chance = new Random(5);
        var far = box.Width / 2;
        canvas.SaveLayer();
        for (var i = 0; i < 26; i++)
        {
            // Each ray starts in its own slot of about 13.8 degrees and is shifted by up to half
            // of it, so the rays spread evenly without looking regular. The half width lies
            // between 0.018 and 0.078 radians.
            var (angle, half) = ((i + chance.NextSingle() * 0.5f) * MathF.Tau / 26, 0.018f + chance.NextSingle() * 0.06f);
            SKPoint At(float turn) => new(box.MidX + MathF.Cos(angle + turn) * far, box.MidY + MathF.Sin(angle + turn) * far);
            Brush.Fill(canvas, Shapes.Polygon(new(box.MidX, box.MidY), At(-half), At(half)), White(0.35f + chance.NextSingle() * 0.65f));
        }
        // The mask is empty at the radius where the triangles end, which hides their straight
        // outer edges.
        using var shader = SKShader.CreateRadialGradient(new(box.MidX, box.MidY), far, [White(1), White(0.75f), White(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawRect(box, paint);
        canvas.Restore();
    }

    /// <summary>A feather of light.</summary>
    public static void Plume(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        // The feather is drawn for a square of 40 around the origin, upright, and then leans 35
        // degrees.
        canvas.Scale(box.Width / 40);
        canvas.RotateDegrees(35);
        var vane = Shapes.Path("M0 -19 C9 -13 10 2 5 11 L3 8 L2 14 H-2 L-3 9 L-6 11 C-10 0 -8 -13 0 -19 Z");
        Brush.Line(canvas, vane, Colours.Hex("#c8762c"), 2);
        Brush.Fade(canvas, vane, Colours.Hex("#fffbe0"), Colours.Hex("#ffd458"));
        Brush.Line(canvas, Shapes.Path("M0 -15 V19"), Colours.Hex("#d98f2f"), 1.3f);
        canvas.Restore();
    }

    /// <summary>Lines that rush past while somebody comes nearer.</summary>
    public static void Rush(SKCanvas canvas, SKRect box)
    {
        var chance = new Random(7);
        for (var i = 0; i < 46; i++)
        {
            // The values are drawn from left to right, and their order belongs to the picture as
            // much as the seed does. Top and high are shares of the height of the box.
            var (x, wide, top, high) = (box.Left + chance.NextSingle() * box.Width, 0.8f + chance.NextSingle() * 3.4f, chance.NextSingle() * 0.7f, 0.2f + chance.NextSingle() * 0.5f);
            // Cuts the line off at the bottom of the box: a top of 0.6 with a height of 0.5 leaves
            // 0.4.
            using var line = Shapes.Block(x, box.Top + top * box.Height, wide, Math.Min(high, 1 - top) * box.Height);
            Brush.Fade(canvas, line, White(0), White(0.3f + chance.NextSingle() * 0.6f), White(0));
        }
    }

    /// <summary>
    /// The cast cuts off the fraction, so 0.35 gives 89. It does not clamp, so alpha must stay
    /// within 0 to 1.
    /// </summary>
    static SKColor White(float alpha) => SKColors.White.WithAlpha((byte)(255 * alpha));
}
