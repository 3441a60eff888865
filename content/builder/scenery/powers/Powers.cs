/*
 * Lists named drawing functions in three static tables: soft glows, single pictures grouped by
 * sheet, and strips of moving pictures. Painters of the first two take only a canvas, while those
 * of a strip also take a moment, which has to be bound before they fit Paint. Paint moves and
 * scales the canvas so that a drawing made around the origin lands in a given rectangle. The
 * entries hold functions, so building the tables draws nothing.
 */
namespace Builder.Scenery;

/// <summary>The pictures that battle effects are put together from. Each is drawn in a field of 200 x 200 around the origin.</summary>
static class Powers
{
    /// <summary>Soft lights by their colour; being soft, they can be small.</summary>
    public static readonly (string Name, Action<SKCanvas> Paint)[] Glows =
    [
        .. from glow in new[] { ("white", "#ffe9b8"), ("gold", "#ffc23c"), ("fire", "#ff6a20"), ("red", "#ff4a30"), ("cold", "#6ac8ff"), ("air", "#7fe8d4"), ("lightning", "#4a7cff"), ("mana", "#a060ff") }
           select (glow.Item1, (Action<SKCanvas>)(canvas => LightShapes.Halo(canvas, SKColor.Parse(glow.Item2)))),
        ("gold-rays", canvas => LightShapes.Rays(canvas, SKColor.Parse("#ffd46a"))), ("red-rays", canvas => LightShapes.Rays(canvas, SKColor.Parse("#ff7048"))),
    ];

    /// <summary>Single pictures, by their sheet.</summary>
    public static readonly Dictionary<string, (string Name, Action<SKCanvas> Paint)[]> Sheets = new()
    {
        ["lights"] =
        [
            ("star", LightShapes.Star), ("ring", LightShapes.Ring), ("disc", LightShapes.Disc),
            ("pillar", LightShapes.Pillar), ("lines", LightShapes.Lines), ("whirl", LightShapes.Whirl), ("sparks", LightShapes.Sparks),
            ("cone", LightShapes.Cone), ("sun", LightShapes.Sun),
        ],
        ["matter"] =
        [
            ("gale", Winds.Gale), ("ice-back", Frost.Back), ("ice-front", Frost.Front), ("splinters", Frost.Splinters), ("glint", Frost.Glint), ("dark-core", Gloom.Core), ("dark-pull", Gloom.Pull), ("dark-streak", Gloom.Streak),
            ("cracks", Earth.Cracks), ("slabs", Earth.Slabs), ("stones", Earth.Stones),
        ],
        ["waters"] = [("ball", Tides.Ball), ("wave", Tides.Wave), ("crown", Tides.Crown), ("ripples", Tides.Ripples), ("ice-flower", Frost.Flower), ("ice-spear", Frost.Spear)],
        ["conjured"] = [.. Conjured.All.Select(thing => (thing.Name, (Action<SKCanvas>)(canvas => Conjured.Paint(canvas, thing.Paint))))],
        ["circus"] = [.. Circus.All.Select(thing => (thing.Name, (Action<SKCanvas>)(canvas => Conjured.Paint(canvas, thing.Paint))))],
        ["lands"] = [("hill", Earth.Hill), ("rope", Earth.Rope)],
        ["bodies"] = [("meteor", Earth.Meteor), ("coin", Spoils.Coin), ("mana", Spoils.Mana), ("chest", Spoils.Chest)],
    };

    /// <summary>Moving pictures, with the number of their frames. What burns, crackles or whirls goes round.</summary>
    public static readonly (string Name, int Frames, bool GoesRound, Action<SKCanvas, float> Paint)[] Strips =
    [
        ("explosion", 12, false, Explosion.InAir), ("eruption", 12, false, Explosion.OnGround),
        ("blaze", 8, true, Blaze.Paint), ("electricity", 6, true, Electricity.Ball), ("twister", 6, true, Winds.Twister), ("wind-ball", 6, true, Winds.Ball),
    ];

    /// <summary>
    /// Leaves the canvas moved and scaled, so a caller that paints several pictures on one canvas
    /// must save it before each call and restore it after.
    /// </summary>
    public static void Paint(SKCanvas canvas, SKRect where, Action<SKCanvas> paint)
    {
        // Moving must come before scaling, or the middle itself would be scaled too. In a
        // rectangle from x = 300 to 400, the field's -100 lands on 350 - 100 * 0.5 = 300.
        canvas.Translate(where.MidX, where.MidY);
        // The width alone sets the scale for both directions; the height only helps to find the
        // middle.
        canvas.Scale(where.Width / 200);
        paint(canvas);
    }
}
