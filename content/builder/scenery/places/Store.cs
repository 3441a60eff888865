/*
 * Paints a wall of goods in three bays, from the back to the front: backdrop, shelves, posts,
 * ceiling beam, lanterns and a last dark wash. Paint hands one seeded Random to each call of
 * Shelf, which draws from it what stands there, so the shop looks the same on every call. Any
 * change in the number or order of draws alters the goods that follow.
 */
namespace Builder.Scenery;

/// <summary>The guild's shop: shelves up to the ceiling, lanterns between them. Lists cover its lower part.</summary>
static class Store
{
    static readonly SKColor Line = SKColor.Parse("#2f2440");
    static readonly Tone Board = new("#d8946a", "#8f5850", "#573448");
    static readonly string[] Goods = ["#2fa8a0", "#ee6a56", "#f0b64a", "#7a5ac0", "#4fb457", "#e8d8c0", "#3f8fe8", "#c86a9a"];

    public static void Paint(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, 0, 960, 1600), [Colours.Hex("#7a4a56"), Colours.Hex("#c98a6c"), Colours.Hex("#9a5f5c"), Colours.Hex("#5f3a4c")], [0, 0.24f, 0.5f, 1]);
        var chance = new Random(12);
        // Ten shelves fit in each bay, at y = 262, 394 and so on to 1450; the next, 1582, fails
        // the test.
        foreach (var (left, right) in new[] { (18f, 300f), (330f, 630f), (660f, 942f) })
            for (var y = 262f; y < 1500; y += 132)
                Shelf(canvas, left, right, y, chance);
        // Posts come after the shelves because they hide the board ends and goods that stick out.
        // The one from 300 to 328 covers the boards that end at 304 and begin at 326.
        foreach (var x in new[] { -6f, 300f, 630f, 940f })
            Brush.Cel(canvas, Shapes.Block(x, 90, 28, 1520), Board, 8, 4, 3, Line);
        Brush.Cel(canvas, Shapes.Block(-20, -20, 1000, 150), Board.Toward("#2f2440", 0.25f), 0, 7, 3.5f, Line);
        foreach (var (x, y, size) in new[] { (120f, 250f, 46f), (460f, 232f, 38f), (840f, 262f, 50f) })
        {
            Brush.Line(canvas, Shapes.Path($"M{x} 120 V{y - size}"), Line, 4);
            Sky.Lantern(canvas, x, y, size, 1.3f);
        }
        Brush.Shine(canvas, 480, 330, 620, Colours.Hex("#ffb060"), 0.3f);
        Brush.Fade(canvas, Shapes.Block(0, 0, 960, 1600), [Colours.Hex("#241a44", 0.5f), Colours.Hex("#241a44", 0.22f), Colours.Hex("#241a44", 0.7f)], [0, 0.2f, 0.7f]);
    }

    /// <summary>Flasks, books, boxes and rolls, as they came in.</summary>
    static void Shelf(SKCanvas canvas, float left, float right, float y, Random chance)
    {
        // An item may start just short of right - 30 and be 52 wide, so it can pass the bay by
        // almost 22; the post of 28 covers that.
        for (var x = left + 16; x < right - 30;)
        {
            var colour = Colours.Hex(Goods[chance.Next(Goods.Length)]);
            var tone = new Tone(Colours.Mix(colour, SKColors.White, 0.55f), Colours.Mix(colour, Colours.Hex("#a06058"), 0.3f), Colours.Mix(colour, Line, 0.5f));
            // Drawn for each item, though only flasks and books use it. Every item thus takes four
            // draws, whatever its kind.
            var high = 50 + chance.Next(26);
            var wide = 26f;
            // Six equal chances: two give a flask, two give books, one a box and one a round
            // bottle. Each case sets wide to the room it fills, as the next item's place depends
            // on it.
            switch (chance.Next(6))
            {
                case 0 or 1:
                    Brush.Cel(canvas, Shapes.Path($"M{x + 8} {y - high} h10 v{high * 0.32f} q8 5 8 14 V{y} h-26 v{-high * 0.45f} q0 -9 8 -14 Z"), tone, 7, 3, 2, Line);
                    break;
                case 2 or 3:
                    for (var i = 0; i < 3; i++)
                        Brush.Cel(canvas, Shapes.Block(x + i * 15, y - high + i * 5, 14, high - i * 5, 2), i == 1 ? Board.Toward("#ffe0b0", 0.3f) : tone, 4, 2, 2, Line);
                    wide = 44;
                    break;
                case 4:
                    Brush.Cel(canvas, Shapes.Block(x, y - 40, 52, 40, 4), tone, 7, 3, 2, Line);
                    Brush.Line(canvas, Shapes.Path($"M{x + 26} {y - 39} V{y - 1} M{x + 1} {y - 22} H{x + 51}"), Colours.Hex("#f0b64a"), 5);
                    wide = 52;
                    break;
                default:
                    Brush.Cel(canvas, Shapes.Oval(x + 20, y - 21, 20, 20), tone, 8, 4, 2, Line);
                    Brush.Cel(canvas, Shapes.Block(x + 8, y - 48, 24, 12, 3), Board, 3, 2, 2, Line);
                    wide = 40;
                    break;
            }
            x += wide + 10 + chance.Next(12);
        }
        // Goods stand on y, the board's upper edge; painted after them, the board covers the
        // outlines of their feet.
        Brush.Cel(canvas, Shapes.Block(left - 4, y, right - left + 8, 15, 3), Board, 0, 4, 3, Line);
        Brush.Fill(canvas, Shapes.Block(left, y + 18, right - left, 10), Line.WithAlpha(70));
    }
}
