/*
 * Draws the controls of the interface: buttons, segments, tabs, toggles, knobs and the text field.
 * A control's state comes in as an argument and nothing is remembered between calls; the only
 * shared data are the fixed colour tables that Button reads. Edges are stroked before the face is
 * filled, so the fill hides the inner half of a stroke and about half its width remains visible.
 * Round buttons go through RoundFace, which picks the tones and leaves the disc to Medal.
 */
namespace Builder.Interface;

public enum Rank { Primary, Secondary, Danger }
public enum Press { Normal, Pressed, Disabled }

public static partial class Kit
{
    /// <summary>
    /// The tones are hex strings that Button parses on each draw, so a malformed one fails there
    /// and not when the table is built.
    /// </summary>
    sealed record ButtonTones(string Face, string Shade, string Lip, string Hairline);

    /// <summary>
    /// Button indexes this directly, so a new Rank needs an entry here or drawing it throws a
    /// KeyNotFoundException.
    /// </summary>
    static readonly Dictionary<Rank, ButtonTones> Buttons = new()
    {
        [Rank.Primary] = new("#ffd569", "#f7b13f", "#a8601f", "#fff2c4"),
        [Rank.Secondary] = new("#46569c", "#364480", "#1b2247", "#8fa0e0"),
        [Rank.Danger] = new("#f98470", "#e25f50", "#8c2c33", "#ffd0bd"),
    };

    /// <summary>
    /// Replaces the tones of whatever rank is given, so disabled buttons look alike.
    /// </summary>
    static readonly ButtonTones Disabled = new("#a5abbf", "#9197ae", "#5d637b", "#c6cbdb");

    /// <summary>A button of 48 to 64 units height. Pressed, its face sinks onto the lip.</summary>
    public static void Button(SKCanvas canvas, SKRect box, Rank rank, Press press = Press.Normal)
    {
        const float lip = 4;
        var tones = press == Press.Disabled ? Disabled : Buttons[rank];
        var point = 12;
        using var whole = Shapes.Pointed(box, point);
        if (press != Press.Pressed)
            Brush.Shadow(canvas, whole, 3, 3, 120);
        Brush.Line(canvas, whole, Palette.Ink, 4.5f);
        Brush.Fill(canvas, whole, SKColor.Parse(tones.Lip));

        // Pressing moves the face down by 3 of the lip's 4 units without changing its height. In a
        // box from 0 to 48 the face spans 0 to 44 at rest and 3 to 47 when pressed, which leaves 1
        // unit of lip below.
        var down = press == Press.Pressed ? lip - 1 : 0;
        var top = new SKRect(box.Left, box.Top + down, box.Right, box.Bottom - lip + down);
        using var face = Shapes.Pointed(top, point);
        var (light, shade) = (SKColor.Parse(tones.Face), SKColor.Parse(tones.Shade));
        // The former shade becomes the light tone, and the new shade leans a quarter towards the
        // lip, so the whole face darkens.
        if (press == Press.Pressed)
            (light, shade) = (shade, Colours.Mix(shade, SKColor.Parse(tones.Lip), 0.25f));
        Brush.FillCel(canvas, face, light, shade, 0.54f);
        Brush.Inside(canvas, face, () =>
        {
            // Starts 1 lower than the face and ends 12 below it, so the bottom edge falls outside
            // the clip and the highlight shows only at the top and sides.
            using var rim = Shapes.Pointed(new(top.Left, top.Top + 1, top.Right, top.Bottom + 12), point);
            Brush.Line(canvas, rim, SKColor.Parse(tones.Hairline), 2.5f);
        });
        using var line = Shapes.Pointed(Shapes.Inset(top, 5), point - 2);
        // The press is tested as well as the rank, because a disabled primary button would
        // otherwise keep its brown line on a grey face.
        Brush.Line(canvas, line, SKColor.Parse(rank == Rank.Primary && press != Press.Disabled ? "#c47a26" : tones.Hairline).WithAlpha(130), 1.2f);
    }

    /// <summary>
    /// Uses the normal face, as it passes no press. The icon scales with the radius: 21 gives it a
    /// half-size of about 11.3.
    /// </summary>
    public static void RoundButton(SKCanvas canvas, SKPoint middle, float radius, string icon, SKColor colour)
    {
        RoundFace(canvas, middle, radius);
        Icon(canvas, icon, Around(middle, radius * 0.54f), colour, Tones.NightDeep, 2.5f);
    }

    public static void RoundFace(SKCanvas canvas, SKPoint middle, float radius, Press press = Press.Normal)
    {
        using var ring = Shapes.Circle(middle, radius);
        Brush.Shadow(canvas, ring, 3, 3, 120);
        var (light, shade) = press switch
        {
            Press.Disabled => Tones.StillFace,
            Press.Pressed => (Palette.Night, Tones.NightDeep),
            _ => Tones.NightFace,
        };
        Medal(canvas, middle, radius, light, shade);
    }

    /// <summary>The track of a choice between a few views of one page, of which exactly one is shown.</summary>
    public static void Segments(SKCanvas canvas, SKRect box)
    {
        using var track = Shapes.Round(box, box.Height / 2);
        Brush.Shadow(canvas, track, 2, 3);
        Brush.Line(canvas, track, Palette.Ink, 4);
        Brush.Fade(canvas, track, Tones.NightDeep.WithAlpha(235), Palette.Night.WithAlpha(235));
        Brush.Line(canvas, track, Tones.NightLine, 1.2f);
    }

    /// <summary>
    /// Takes the box of the single segment, not of the track, and has to be drawn after Segments,
    /// whose nearly opaque fill would cover it.
    /// </summary>
    public static void SegmentChosen(SKCanvas canvas, SKRect box)
    {
        using var face = Shapes.Round(box, box.Height / 2);
        Brush.FillCel(canvas, face, SKColors.White, Tones.PaperShade, 0.6f);
        Brush.Line(canvas, face, Palette.Gold, 1.5f);
    }

    /// <summary>The chosen one of two: letters stay as they are on it.</summary>
    public static void ChoiceChosen(SKCanvas canvas, SKRect box)
    {
        using var face = Shapes.Round(box, box.Height / 2);
        Brush.FillCel(canvas, face, Tones.TealFace, 0.55f);
        Brush.Line(canvas, face, SKColor.Parse("#8fe6da"), 1.5f);
    }

    /// <summary>A tab stands on the upper edge of its panel; the chosen one is paper and taller.</summary>
    public static void Tab(SKCanvas canvas, SKRect box, bool chosen)
    {
        // Only the top edge moves, by 5, so chosen and other tabs share the same foot on the
        // panel.
        var body = chosen ? box : new SKRect(box.Left, box.Top + 5, box.Right, box.Bottom);
        // Invariant formatting is needed because a decimal comma would split one coordinate into
        // two in the path data. The corners take 12 units at either side, so a tab must be wider
        // than 24.
        using var shape = Shapes.Path(FormattableString.Invariant(
            $"M{body.Left} {body.Bottom}V{body.Top + 12}Q{body.Left + 10} {body.Top + 10} {body.Left + 12} {body.Top}H{body.Right - 12}Q{body.Right - 10} {body.Top + 10} {body.Right} {body.Top + 12}V{body.Bottom}Z"));
        Brush.Line(canvas, shape, Palette.Ink, 4);
        Brush.Line(canvas, shape, chosen ? Palette.Gold : Tones.NightLine, 1.5f);
        if (chosen)
            Brush.Fade(canvas, shape, SKColors.White, Palette.Paper);
        else
            Brush.FillCel(canvas, shape, Tones.NightFace);
        // The bar is a plain rectangle; drawing it inside the shape trims it to the curved
        // corners.
        Brush.Inside(canvas, shape, () => canvas.DrawRect(Shapes.Box(body.Left, body.Top, body.Width, 4), new SKPaint { Color = chosen ? Palette.Gold : Tones.NightLine }));
    }

    public static void Toggle(SKCanvas canvas, SKRect box, bool on)
    {
        var radius = box.Height / 2;
        using var track = Shapes.Round(box, radius);
        Brush.Line(canvas, track, Palette.Ink, 4);
        Brush.FillCel(canvas, track, on ? Tones.TealShade : SKColor.Parse("#6b7290"), on ? Palette.Teal : SKColor.Parse("#8188a6"), 0.4f);
        // The knob's centre stays half the height away from the end. In a track of 44 by 24
        // starting at 0 it lies at 12 when off and at 32 when on; its radius of 13 lets it stand 1
        // unit over the track.
        var knob = new SKPoint(on ? box.Right - radius : box.Left + radius, box.MidY);
        using var face = Shapes.Circle(knob, radius + 1);
        Brush.Line(canvas, face, Palette.Ink, 3.5f);
        Brush.FillCel(canvas, face, SKColors.White, Tones.PaperShade, 0.6f);
        Gem(canvas, knob, radius * 0.36f);
    }

    public static void SliderKnob(SKCanvas canvas, SKPoint middle, float radius)
    {
        using var stone = Shapes.Diamond(middle, radius, 0.8f);
        Brush.Shadow(canvas, stone, 2, 2);
        Brush.Line(canvas, stone, Palette.Ink, 4);
        Brush.FillCel(canvas, stone, Tones.GoldLight, Palette.Gold, 0.5f);
    }

    public static void ScrollHandle(SKCanvas canvas, SKRect box)
    {
        // Rounds by half the width, not the height as the segments do, because the handle stands
        // upright.
        using var handle = Shapes.Round(box, box.Width / 2);
        Brush.Fill(canvas, handle, Palette.Gold);
        Brush.Line(canvas, handle, Tones.GoldDeep, 1.2f);
    }

    public static void TextField(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Round(box, 8);
        Brush.Line(canvas, shape, Tones.GoldDeep, 3);
        Brush.Fill(canvas, shape, SKColors.White);
        // A strip under the top edge makes the field look sunken; it follows the white fill, which
        // would hide it.
        Brush.Inside(canvas, shape, () => canvas.DrawRect(Shapes.Box(box.Left, box.Top, box.Width, 3), new SKPaint { Color = Tones.PaperLine.WithAlpha(150) }));
    }
}
