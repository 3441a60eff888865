/*
 * Keeps the table from a sign's name to its wanted size and its painter, and draws a sign into any
 * box. A caller reads All to learn names and sizes, then calls Paint with one of those names.
 * Paint maps the field of 100 x 100 onto the box and hands the canvas to a method of Lights,
 * Fires, Marks or Matter, which therefore need not know place or scale.
 */
namespace Builder.Scenery;

/// <summary>Single shapes that effects put together and move, drawn in a field of 100 x 100 around the origin.</summary>
static class Signs
{
    /// <summary>
    /// Frames of one sign share one size, so that it does not jump when they follow each other. The
    /// numbers passed to Lights.Bolt are seeds, not frames; another seed gives another crack.
    /// </summary>
    static readonly Dictionary<string, (float Size, Action<SKCanvas> Paint)> Painters = new()
    {
        ["glow"] = (48, Lights.Glow), ["ring"] = (96, Lights.Ring), ["rays"] = (96, Lights.Rays), ["flash"] = (64, Lights.Flash), ["streak"] = (32, Lights.Streak), ["mote"] = (24, Lights.Mote),
        ["shine"] = (96, Lights.Shine), ["moon"] = (48, Lights.Moon), ["bolt0"] = (64, canvas => Lights.Bolt(canvas, 3)), ["bolt1"] = (64, canvas => Lights.Bolt(canvas, 12)), ["bolt2"] = (64, canvas => Lights.Bolt(canvas, 7)),
        ["flame0"] = (64, canvas => Fires.Flame(canvas, 0)), ["flame1"] = (64, canvas => Fires.Flame(canvas, 1)), ["flame2"] = (64, canvas => Fires.Flame(canvas, 2)), ["flame3"] = (64, canvas => Fires.Flame(canvas, 3)),
        ["blast0"] = (56, canvas => Fires.Blast(canvas, 0)), ["blast1"] = (56, canvas => Fires.Blast(canvas, 1)), ["blast2"] = (56, canvas => Fires.Blast(canvas, 2)), ["blast3"] = (56, canvas => Fires.Blast(canvas, 3)), ["blast4"] = (56, canvas => Fires.Blast(canvas, 4)),
        ["puff0"] = (40, canvas => Fires.Puff(canvas, 0)), ["puff1"] = (40, canvas => Fires.Puff(canvas, 1)), ["puff2"] = (40, canvas => Fires.Puff(canvas, 2)),
        ["shade0"] = (64, canvas => Fires.Shade(canvas, 0)), ["shade1"] = (64, canvas => Fires.Shade(canvas, 1)), ["shade2"] = (64, canvas => Fires.Shade(canvas, 2)),
        ["heart"] = (72, Marks.Heart), ["heart-edge"] = (72, Marks.HeartEdge), ["bubble"] = (28, Marks.Bubble), ["bubble-open"] = (28, Marks.OpenBubble), ["letter"] = (36, Marks.Letter),
        ["star"] = (32, Marks.Star), ["stone"] = (24, Marks.Stone), ["feather"] = (56, Marks.Feather), ["cross"] = (32, Marks.Cross), ["whirl"] = (72, Marks.Whirl),
        ["chain"] = (96, Marks.Chain), ["cells"] = (96, Marks.Cells), ["mist"] = (72, Marks.Mist), ["splash"] = (56, Marks.Splash), ["branch"] = (64, Marks.Branch),
        ["leaf"] = (56, Matter.Leaf), ["page"] = (56, Matter.Page), ["petal"] = (32, Matter.Petal), ["shard"] = (40, Matter.Shard), ["snow"] = (36, Matter.Snow), ["gust"] = (72, Matter.Gust), ["hoop"] = (96, Matter.Hoop), ["cloud"] = (96, Matter.Cloud), ["rock"] = (56, Matter.Rock), ["wave"] = (96, Matter.Wave),
        ["rune0"] = (36, canvas => Matter.Rune(canvas, 0)), ["rune1"] = (36, canvas => Matter.Rune(canvas, 1)), ["rune2"] = (36, canvas => Matter.Rune(canvas, 2)), ["bat0"] = (48, canvas => Matter.Bat(canvas, 0)), ["bat1"] = (48, canvas => Matter.Bat(canvas, 1)),
    };

    /// <summary>Names, and how large each is wanted.</summary>
    public static IEnumerable<(string Name, float Size)> All => Painters.Select(painter => (painter.Key, painter.Value.Size));

    /// <summary>
    /// The name must be in the table, or the lookup throws. Scale comes from the width alone, so
    /// the box should be square: with a width of 64, a point at x = 50 lands 32 from the centre.
    /// </summary>
    public static void Paint(SKCanvas canvas, string name, SKRect box)
    {
        canvas.Save();
        // Move before scaling, or the centre of the box would be scaled too.
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(box.Width / 100);
        Painters[name].Paint(canvas);
        // Also takes back what a painter did to the canvas, such as the tilt in Matter.Gust.
        canvas.Restore();
    }
}
