/*
 * Holds the shared parts of the interface as one array of cuts: windows, buttons, gauges, cards,
 * marks and plain white shapes. The array is a static field, so it is built once, when the class
 * is initialised, and an exception while building it would make the class unusable. Each cut pairs
 * a name and a size with a callback that paints into the box it is given, mostly through Kit. A
 * Kit method that needs just the canvas and the box is passed as it is; others are wrapped to add
 * a state, a colour or the centre that Middle works out.
 */
using Builder.Interface;
using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>The pictures of the interface, as content/README.md lists them.</summary>
static class KitParts
{
    /// <summary>
    /// Names for ranks, presses and elements come from the enum members in lower case, so a new
    /// member adds sprites and a renamed one changes their names. Case counts elsewhere: "panel"
    /// and "Panel" are two cuts. The gauge's frame and fills share size and margins, so they must
    /// change together; so must "card-0" and the cards 1 to 6. "header" and "footer" are painted 32
    /// wider on either side, 80 instead of 16, which keeps the strip's ends outside the cut. The
    /// wide spaces in "tag" give it length without showing letters.
    /// </summary>
    public static readonly Cut[] All =
    [
        new("window", 64, 64, Kit.Window, [24, 24, 24, 24]),
        new("panel", 64, 64, Kit.Panel, [24, 24, 24, 24]),
        new("inner-panel", 40, 40, Kit.InnerPanel, [12, 12, 12, 12]),
        new("row", 48, 48, (canvas, box) => Kit.Row(canvas, box), [12, 12, 12, 12]),
        new("row-chosen", 48, 48, (canvas, box) => Kit.Row(canvas, box, true), [12, 12, 12, 12]),
        new("ribbon", 128, 40, Kit.Ribbon, [52, 0, 52, 0], 12),
        .. from rank in Enum.GetValues<Rank>()
           from press in Enum.GetValues<Press>()
           select new Cut($"button-{rank}-{press}".ToLowerInvariant(), 80, 52, (canvas, box) => Kit.Button(canvas, box, rank, press), [24, 0, 24, 0]),
        new("tab", 72, 40, (canvas, box) => Kit.Tab(canvas, box, false), [16, 16, 16, 8]),
        new("tab-chosen", 72, 40, (canvas, box) => Kit.Tab(canvas, box, true), [16, 16, 16, 8]),
        new("toggle-off", 56, 28, (canvas, box) => Kit.Toggle(canvas, box, false)),
        new("toggle-on", 56, 28, (canvas, box) => Kit.Toggle(canvas, box, true)),
        new("text-field", 48, 44, Kit.TextField, [12, 12, 12, 12]),
        new("gauge-frame", 40, 10, (canvas, box) => Kit.Gauge(canvas, box, 0, Palette.Gold), [8, 0, 8, 0]),
        new("gauge-health", 40, 10, (canvas, box) => Kit.Gauge(canvas, box, 1, Kit.HealthColour(1)), [8, 0, 8, 0]),
        new("gauge-experience", 40, 10, (canvas, box) => Kit.Gauge(canvas, box, 1, Palette.Gold), [8, 0, 8, 0]),
        new("gauge-stamina", 40, 10, (canvas, box) => Kit.Gauge(canvas, box, 1, Palette.Teal), [8, 0, 8, 0]),
        new("gauge-danger", 40, 10, (canvas, box) => Kit.Gauge(canvas, box, 1, Palette.Coral), [8, 0, 8, 0]),
        .. from rarity in Enumerable.Range(1, 6)
           select new Cut($"card-{rarity}", 72, 88, (canvas, box) => Kit.Card(canvas, box, rarity, _ => { }), [12, 12, 12, 12]),
        new("step", 16, 16, (canvas, box) => Kit.Step(canvas, box, true), [6, 6, 6, 6], 2),
        new("step-empty", 16, 16, (canvas, box) => Kit.Step(canvas, box, false), [6, 6, 6, 6], 2),
        new("card-0", 72, 88, Kit.EmptyCard, [12, 12, 12, 12]),
        new("chosen", 72, 72, Kit.ChosenEdge, [16, 16, 16, 16]),
        new("check", 24, 24, Kit.Check, Room: 4),
        new("value", 40, 36, Kit.Value, [12, 12, 12, 12]),
        new("currency", 64, 28, Kit.CurrencyPlate, [28, 0, 28, 0]),
        new("name-plate", 120, 36, Kit.NamePlate, [24, 0, 24, 0]),
        new("badge", 32, 22, Kit.BadgeFace, [11, 0, 11, 0]),
        new("plus", 22, 22, (canvas, box) => Kit.Plus(canvas, Middle(box), 11)),
        new("segments", 96, 44, Kit.Segments, [22, 0, 22, 0]),
        new("segment-chosen", 48, 36, Kit.SegmentChosen, [18, 0, 18, 0]),
        new("choice-chosen", 48, 28, Kit.ChoiceChosen, [14, 0, 14, 0]),
        new("tag", 56, 20, (canvas, box) => Kit.Tag(canvas, Middle(box), "　　"), [14, 0, 14, 0]),
        new("header", 16, 56, (canvas, box) => Kit.Strip(canvas, SKRect.Inflate(box, 32, 0), below: true)),
        new("footer", 16, 80, (canvas, box) => Kit.Strip(canvas, SKRect.Inflate(box, 32, 0), below: false)),
        new("notice", 96, 32, Kit.Notice, [40, 0, 40, 0]),
        new("scroll-handle", 6, 24, Kit.ScrollHandle, [0, 4, 0, 4]),
        new("slider-knob", 24, 28, (canvas, box) => Kit.SliderKnob(canvas, Middle(box), 14)),
        new("page-quest", 92, 92, (canvas, box) => Kit.GreatButton(canvas, Middle(box), "own-compass", true), Room: 24),
        new("page-home", 76, 76, (canvas, box) => Kit.GreatButton(canvas, Middle(box), "camping-tent", false)),
        new("rank", 64, 64, (canvas, box) => Kit.RankEmblem(canvas, box, "", 4), Room: 2),
        new("new", 48, 20, (canvas, box) => Kit.NewMark(canvas, Middle(box))),
        new("star", 16, 16, (canvas, box) => Kit.Stars(canvas, new(box.Left, box.MidY), 1, 8)),
        new("star-empty", 16, 16, (canvas, box) => Kit.Stars(canvas, new(box.Left, box.MidY), 0, 8, 1)),
        .. from press in Enum.GetValues<Press>()
           select new Cut($"round-{press}".ToLowerInvariant(), 52, 52, (canvas, box) => Kit.RoundFace(canvas, Middle(box), 26, press)),
        .. from element in Enum.GetValues<Element>()
           select new Cut($"element-{element}".ToLowerInvariant(), 32, 32, (canvas, box) => Kit.ElementIcon(canvas, element, Middle(box), 16)),
        new("command-chosen", 84, 92, Kit.CommandLight, Room: 32),
        new("command-rim", 84, 92, Kit.CommandRim, [14, 14, 14, 14]),
        new("turn-own", 44, 46, (canvas, box) => Kit.TurnCard(canvas, box, false)),
        new("turn-enemy", 44, 46, (canvas, box) => Kit.TurnCard(canvas, box, true)),
        new("turn-acting", 44, 46, (canvas, box) => Kit.TurnCard(canvas, box, false, true), Room: 20),
        .. from step in Enumerable.Range(0, 8)
           select new Cut($"spinner-{step}", 56, 56, (canvas, box) => Kit.Spinner(canvas, Middle(box), 28, step)),
        .. from digit in Enumerable.Range(0, 10)
           select new Cut($"digit-{digit}", 28, 40, (canvas, box) => Kit.Digits(canvas, digit.ToString(), Middle(box), 40)),
        new("bubble", 64, 48, Kit.Bubble, [18, 18, 18, 18]),
        new("bubble-tail", 24, 40, Kit.BubbleTail),
        .. from colour in ((string, SKColor)[])[("none", SKColor.Parse("#2e3863")), ("origin", Palette.Gold), ("help", Palette.Teal), ("hit", Palette.Coral)]
           select new Cut("square-" + colour.Item1, 12, 12, (canvas, box) => Kit.Square(canvas, box, colour.Item2), Room: 0),
        new("gem", 10, 10, (canvas, box) => Kit.Gem(canvas, Middle(box), 5), Room: 2),
        new("gem-small", 6, 6, (canvas, box) => Kit.Gem(canvas, Middle(box), 3), Room: 2),
        new("line", 96, 2, (canvas, box) => Kit.FadingLine(canvas, box.Left, box.Right, box.MidY, Palette.Gold), [32, 0, 32, 0], 1),
        new("seal", 48, 48, Kit.Seal, Room: 4),
        new("shadow", 64, 40, (canvas, box) => World.Shadow(canvas, Middle(box), 64), Room: 0),

        // White ones take the colour that the template gives them.
        new("Panel", 32, 32, (canvas, box) => Kit.Plain(canvas, box, 8), [10, 10, 10, 10], 0),
        new("card-veil", 72, 72, Kit.PlainCard, [12, 12, 12, 12], 0),
        new("white", 4, 4, (canvas, box) => Kit.Plain(canvas, box, 0), Room: 0),
        new("glow", 96, 96, (canvas, box) => Brush.Glow(canvas, Middle(box), 48, SKColors.White), Room: 0),
        new("rays", 192, 192, (canvas, box) => Kit.Rays(canvas, Middle(box), 96, SKColors.White), Room: 0),
        new("fade-down", 4, 64, (canvas, box) => Kit.Fade(canvas, box, 255, 0), Room: 0),
        new("fade-up", 4, 64, (canvas, box) => Kit.Fade(canvas, box, 0, 255), Room: 0),
    ];

    /// <summary>
    /// For drawings that start from a centre. The box may lie anywhere on the canvas, so the centre
    /// comes from its edges: one from 100 to 152 has its middle at 126, not 26. The radius is not
    /// worked out here; the entries pass it by hand, often as half the cut's size, such as 26 for
    /// 52 or 5 for 10, so whoever changes a size must change that number too.
    /// </summary>
    static SKPoint Middle(SKRect box) => new(box.MidX, box.MidY);
}
