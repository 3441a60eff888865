/*
 * Paints one still map from back to front, each step covering part of the one before. Paint lays a
 * ground of three colours and has Chapter draw the sea, then Land puts the inked coast over it and
 * Things sets trees, town, fields, ruins, mountains and a ship on top. Ravens and the edge come
 * last, so nothing here covers them. No state is kept, and positions are fixed numbers on the
 * ground's own scale.
 */
namespace Builder.Scenery;

/// <summary>The map on which a chapter's episodes stand: the inked lands of the traveller's map, with open ground for stations, names and trail.</summary>
static class Voyage
{
    public static void Paint(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(-10, -10, 980, 1620), [Colours.Hex("#e8d0a0"), Colours.Hex("#f6e6c0"), Colours.Hex("#e6c898")]);
        Chapter.Sea(canvas);
        Land(canvas);
        Things(canvas);
        Ravens.Flying(canvas, 96, 196, 56, Colours.Hex("#4a3650"), Colours.Hex("#c8a0a0"), true, true);
        Chapter.Edge(canvas);
    }

    static void Land(SKCanvas canvas)
    {
        var coast = Chapter.Coast;
        // The coast's own shape, moved 7 right and 12 down, goes under the land, so just a strip
        // along the right and lower shores shows as shadow.
        Brush.Fill(canvas, Shapes.Moved(coast, 7, 12), Colours.Hex("#4a7a7c", 0.5f));
        Brush.Fade(canvas, coast, [Colours.Hex("#eef0c0"), Colours.Hex("#f8ecc8"), Colours.Hex("#f6d8b0")]);
        Brush.Inside(canvas, coast, () =>
        {
            foreach (var (x, y, wide, high, colour) in new[] { (520f, 290f, 470f, 230f, "#b4dc90"), (250f, 640f, 300f, 190f, "#8fc48a"), (720f, 800f, 300f, 200f, "#f4d080"), (260f, 1070f, 300f, 180f, "#c8a8d0"), (560f, 1390f, 520f, 220f, "#f0987a") })
                Brush.Fill(canvas, Puffs.Edge(x, y, wide, high, 15, (int)x, 0.2f), Colours.Hex(colour, 0.5f));
            var river = Shapes.Path("M930 470 C800 470 760 500 620 476 C500 456 520 560 440 590 C360 620 300 590 40 640");
            // The same course is drawn twice: 19 wide in pen, then 13 wide in water, which leaves
            // a bank of 3 on either side.
            Brush.Line(canvas, river, Chapter.Pen, 19);
            Brush.Line(canvas, river, Colours.Hex("#6fc8cc"), 13);
        });
        // The shoreline comes after the patches and the river, which would otherwise paint over
        // its inner half.
        Brush.Line(canvas, coast, Chapter.Pen, 5);
    }

    static void Things(SKCanvas canvas)
    {
        foreach (var (x, y) in new[] { (430f, 210f), (474f, 188f), (790f, 330f), (834f, 362f) })
            Chapter.Tree(canvas, x, y, "#8cc068");
        foreach (var (x, y) in new[] { (130f, 580f), (176f, 600f), (108f, 706f), (154f, 730f), (206f, 712f), (440f, 700f), (850f, 610f) })
            Chapter.Tree(canvas, x, y);
        Chapter.Town(canvas, 790, 880);
        Chapter.Fields(canvas, 600, 820);
        foreach (var (x, y) in new[] { (520f, 900f), (880f, 900f) })
            Chapter.Tree(canvas, x, y, "#e0a848");
        Chapter.Ruin(canvas, 160, 1110);
        Chapter.Ruin(canvas, 330, 1090, 0.72f);
        foreach (var (x, y) in new[] { (270f, 1110f), (420f, 1100f), (456f, 1126f) })
            Chapter.Tree(canvas, x, y, "#b08ac0");
        foreach (var (x, y, size) in new[] { (846f, 1020f, 56f), (150f, 1300f, 62f), (200f, 1340f, 70f), (640f, 1410f, 54f) })
            Chapter.Mountain(canvas, x, y, size);
        Chapter.Mountain(canvas, 440, 1400, 116, true);
        Chapter.Ship(canvas, 78, 900);
    }
}
