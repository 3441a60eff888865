/*
 * Builds a taproom as a Land: a floor of boards with a round rug, walls made of repeated room
 * sections, and tables, barrels and benches with their places. Round cuts the strip into seven
 * equal sections and has Inn paint its room into each, scaled and clipped. As whole sections fill
 * the strip exactly, it does without Panorama.Around. Barrel serves both the single barrel and the
 * stack, where its last argument lifts one onto the other two.
 */
namespace Builder.Scenery;

/// <summary>The taproom with its tables pushed to the walls.</summary>
static class InnLand
{
    static readonly SKColor Line = SKColor.Parse("#2f2440");
    static readonly Tone Beam = new("#d08a60", "#84504e", "#4f3048");

    public static readonly Land Land = new(Floor, Round,
    [
        new("table", 260, 190, canvas => Table(canvas)),
        new("barrel", 120, 150, canvas => Barrel(canvas, 0, 52, 118)),
        new("barrels", 230, 220, canvas => { Barrel(canvas, -48, 50, 112); Barrel(canvas, 50, 50, 112); Barrel(canvas, 2, 46, 96, -104); }),
        new("bench", 190, 70, canvas => { Brush.Cel(canvas, Shapes.Block(-66, -34, 16, 36), Beam, 5, 3, 3, Line); Brush.Cel(canvas, Shapes.Block(50, -34, 16, 36), Beam, 5, 3, 3, Line); Brush.Cel(canvas, Shapes.Block(-82, -50, 164, 20, 5), Beam.Toward("#ffc890", 0.3f), 0, 5, 3, Line); }),
    ],
    [
        new("barrels", -4.6f, 3.4f), new("table", 4.6f, 3.1f), new("bench", -2.7f, 3.8f), new("barrel", 2.9f, 3.8f), new("table", -5.2f, 0.6f), new("barrel", 5.2f, 0.4f),
        new("bench", -4.7f, -1.6f), new("barrels", 5.8f, -2.4f), new("table", -4.9f, -4.4f, 1.1f), new("table", 4.8f, -5.6f, 1.1f), new("bench", 2.4f, -8.4f, 1.2f), new("barrel", -2.6f, -8.6f, 1.2f),
    ]);

    static void Floor(SKCanvas canvas)
    {
        Above.Fill(canvas, Colours.Hex("#5a3448"));
        var chance = new Random(8);
        const float wide = 0.53f;
        // Each row of boards starts up to 3 tiles before the edge, so the joints of neighbouring
        // rows don't line up.
        for (var x = -Above.Reach; x < Above.Reach; x += wide)
            for (var z = -Above.Reach - chance.NextSingle() * 3; z < Above.Reach;)
            {
                // Boards are 2.4 to 4.4 tiles long. The inner loop has no step of its own and ends
                // because this length is added to z at the bottom.
                var length = 2.4f + chance.NextSingle() * 2;
                // With z pointing up, the far end z + length is the upper left corner on the
                // canvas, from which the block is then measured.
                var (at, colour) = (Above.Point(x, z + length), Colours.Mix(Colours.Hex("#b0705e"), Colours.Hex("#8a5652"), chance.NextSingle()));
                // Moving in by 1.5 and cutting 3 off both sides leaves a 3 unit gap between
                // boards, where the dark fill shows as a joint.
                var board = Shapes.Block(at.X + 1.5f, at.Y + 1.5f, wide * Above.Tile - 3, length * Above.Tile - 3, 3);
                Brush.Cel(canvas, board, new(Colours.Mix(colour, Colours.Hex("#ffc890"), 0.35f), colour, colour), 0, 2);
                Brush.Line(canvas, Shapes.Path($"M{at.X + 11} {at.Y + 12} q4 {length * 26} -2 {length * 50}"), Colours.Hex("#5a3448", 0.25f), 2);
                z += length;
            }
        Brush.Cel(canvas, Shapes.Oval(0, 0, Above.Tile * 4.1f, Above.Tile * 3.4f), new("#6fc8b8", "#2f7f88", "#1f5a70"), 0, 5);
        // Both rings take the same amount off either radius, 0.3 and then 0.5 of a tile, so the
        // border looks equally wide at the sides and at the ends.
        Brush.Line(canvas, Shapes.Oval(0, 0, Above.Tile * 3.8f, Above.Tile * 3.1f), Palette.Gold.WithAlpha(190), 5);
        Brush.Line(canvas, Shapes.Oval(0, 0, Above.Tile * 3.6f, Above.Tile * 2.9f), Colours.Hex("#1f5a70"), 3);
        Above.Glow(canvas, 2, 5, 7, Colours.Hex("#ffa060"), 0.5f);
        Above.Glow(canvas, 0, -10, 8, Colours.Hex("#2a1c40"), 0.7f);
    }

    static void Round(SKCanvas canvas)
    {
        const int parts = 7;
        // A section is 2048 / 7, about 293 units, and the room's 960 units shrink to fit it at
        // about 0.3.
        const float part = Panorama.Width / parts, scale = part / 960;
        Brush.Fade(canvas, Shapes.Block(-2, -2, Panorama.Width + 4, Panorama.Height + 4), [Colours.Hex("#3a2440"), Colours.Hex("#8a5458"), Colours.Hex("#e0a67c"), Colours.Hex("#c98a70")], [0, 0.36f, 0.7f, 1]);
        for (var i = 0; i < parts; i++)
        {
            // Section 3 runs from about 878 to 1170, so its hearth's wall holds the middle of the
            // strip, which the camera sees at rest.
            var (left, hasHearth) = (i * part, i is 3 or 6);
            canvas.Save();
            // Keeps a room from spilling into its neighbours. Clips add up, so without the Restore
            // at the end of the loop the next section would have nothing left to paint on.
            canvas.ClipRect(new(left, 0, left + part, Panorama.Height));
            Panorama.Set(canvas, left, 0, scale, new(0, 1090), room =>
            {
                Inn.Panels(room);
                Inn.Window(room, Inn.Evening);
                Inn.Shelves(room);
                if (hasHearth)
                    Inn.Hearth(room);
                else
                {
                    // A second window takes the place of the hearth. The shift is undone by hand
                    // because the beams, painted next, must line up with the room again.
                    room.Translate(420, 0);
                    Inn.Window(room, Inn.Evening);
                    room.Translate(-420, 0);
                }
                Inn.Beams(room);
            });
            canvas.Restore();
        }
    }

    static void Table(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Block(-16, -96, 32, 98), Beam, 9, 4, 3.5f, Line);
        // The same oval as the table top but 12 units lower and all in shade, so what shows below
        // the top reads as its thickness.
        Brush.Cel(canvas, Shapes.Oval(0, -92, 112, 30), new(Beam.Shade, Beam.Shade, Beam.Shade), 0, 0, 3.5f, Line);
        Brush.Cel(canvas, Shapes.Oval(0, -104, 112, 30), new("#ffc890", "#b87058", "#84504e"), 0, 5, 3, Line);
        foreach (var (x, y) in new[] { (-46f, -106f), (34f, -100f) })
        {
            // The handle is drawn twice, 10 wide in the line colour and then 5 wide in its own,
            // which leaves an outline of 2.5 on both sides, as on the mug. The mug follows and
            // covers the handle's ends.
            Brush.Line(canvas, Shapes.Path($"M{x + 16} {y - 32} q22 3 18 16 q-3 11 -20 8"), Line, 10);
            Brush.Line(canvas, Shapes.Path($"M{x + 16} {y - 32} q22 3 18 16 q-3 11 -20 8"), Colours.Hex("#c8885c"), 5);
            Brush.Cel(canvas, Shapes.Block(x - 18, y - 44, 36, 44, 5), new("#ffd8a0", "#c8885c", "#84504e"), 9, 3, 2.5f, Line);
            Brush.Cel(canvas, Puffs.Edge(x, y - 46, 22, 10, 7, 4, 0.4f), new("#ffffff", "#fff4dc", "#e0c0a8"), 3, 0, 2.5f, Line);
        }
    }

    static void Barrel(SKCanvas canvas, float x, float half, float height, float y = 0)
    {
        // The ends are 0.8 of half wide to each side. The curves aim at 1.06 but reach about 0.995
        // in the middle, so half is in effect the widest point.
        var body = Shapes.Path($"M{x - half * 0.8f} {y - height} H{x + half * 0.8f} C{x + half * 1.06f} {y - height * 0.66f} {x + half * 1.06f} {y - height * 0.34f} {x + half * 0.8f} {y} H{x - half * 0.8f} C{x - half * 1.06f} {y - height * 0.34f} {x - half * 1.06f} {y - height * 0.66f} {x - half * 0.8f} {y} Z");
        Brush.Cel(canvas, body, Beam.Toward("#c8885c", 0.3f), 12, 4, 3, Line);
        Brush.Inside(canvas, body, () =>
        {
            // Hoops are cut wider than the barrel and trimmed by Inside, so they follow its bulge.
            foreach (var part in new[] { 0.16f, 0.78f })
                Brush.Fill(canvas, Shapes.Block(x - half * 1.1f, y - height * part - 9, half * 2.2f, 10), Colours.Hex("#6a5a78"));
            foreach (var aside in new[] { -0.4f, 0f, 0.4f })
                Brush.Line(canvas, Shapes.Path($"M{x + half * aside} {y - height} V{y}"), Beam.Shade.WithAlpha(150), 2.5f);
        });
    }
}
