/*
 * Paints three still pictures around the origin, each on its own and without shared state. The
 * methods work from back to front: later shapes cover what must not show of earlier ones, so the
 * order of the calls is part of the picture.
 */
namespace Builder.Scenery;

/// <summary>What falls to the ground when somebody is beaten.</summary>
static class Spoils
{
    public static void Coin(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Oval(0, 0, 84, 84), new("#fff2b8", "#f7be48", "#c47a2c"), 12, 7, 7, SKColor.Parse("#5c3418"));
        // The face starts with the brown that ends the rim's colours, which turns the shading
        // round and makes the face look sunk in.
        Brush.Cel(canvas, Shapes.Oval(0, 0, 60, 60), new("#c47a2c", "#ffd569", "#f7b13f"), 9, 5);
        Particles.Feather(canvas, 0, 0, 92, -52, new("#fff6cc", "#b4692a", "#96521f"));
    }

    public static void Mana(SKCanvas canvas)
    {
        var body = Shapes.Through(0, -90, 52, -34, 40, 50, 0, 90, -40, 50, -52, -34);
        // Only the outer half of this line, 7 units, stays visible, as the fill that follows
        // covers the inner half.
        Brush.Line(canvas, body, SKColor.Parse("#2c1a66"), 14);
        Brush.Fill(canvas, body, SKColor.Parse("#a06af0"));
        // This facet and the next two share the corner (16, -22), so moving it means changing all
        // three.
        Brush.Fill(canvas, Shapes.Through(0, -90, 52, -34, 16, -22), SKColor.Parse("#c9a4ff"));
        Brush.Fill(canvas, Shapes.Through(0, -90, -52, -34, -18, -22, 16, -22), SKColor.Parse("#f2e6ff"));
        Brush.Fill(canvas, Shapes.Through(52, -34, 40, 50, 0, 90, 16, -22), SKColor.Parse("#6a3cc4"));
        Brush.Fill(canvas, Shapes.Through(-40, -22, -28, -20, -22, 34, -32, 40), SKColors.White.WithAlpha(220));
    }

    /// <summary>A chest with iron bands, closed.</summary>
    public static void Chest(SKCanvas canvas)
    {
        var ink = SKColor.Parse("#2b1a2c");
        var lid = Shapes.Path("M-82 -12 C-82 -66 -58 -78 0 -78 C58 -78 82 -66 82 -12 Z");
        Brush.Cel(canvas, Shapes.Block(-78, -12, 156, 92, 8), new("#d98f5a", "#a85f3c", "#70392f"), 14, 6, 7, ink);
        Brush.Cel(canvas, lid, new("#f0b07a", "#bf7044", "#8a4a36"), 14, 7, 7, ink);
        foreach (var x in new[] { -62f, 40 })
            Brush.Cel(canvas, Shapes.Path(FormattableString.Invariant($"M{x} 80 V-68 H{x + 22} V80 Z")), new("#fff2b8", "#f0b64a", "#b97a3c"), 4, 3, 3, ink);
        // Hides the joint of lid and box at y = -12, and comes after the bands so that it cuts
        // across them too.
        Brush.Fill(canvas, Shapes.Block(-80, -16, 160, 8), ink);
        Brush.Cel(canvas, Shapes.Block(-17, -30, 34, 42, 6), new("#fff2b8", "#f7be48", "#c47a2c"), 5, 4, 5, ink);
        Brush.Fill(canvas, Shapes.Path("M-5 -12 A5 5 0 1 1 5 -12 L7 3 H-7 Z"), ink);
    }
}
