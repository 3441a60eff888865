/*
 * Builds rounded, scalloped shapes and shades them as if lit from the upper left. Edge makes the
 * outline, Heap stacks three such outlines into one lit body, and Crown joins several heaps under
 * one contour. Cloud goes its own way: it merges many ovals into one shape, shades that in a layer
 * of its own and fades its foot. Seeds decide all irregularity, so the same seed gives the same
 * shape, which Crown relies on.
 */
namespace Builder.Scenery;

/// <summary>Round heaps with a scalloped edge: clouds, tree crowns, bushes, smoke.</summary>
static class Puffs
{
    /// <summary>A closed line of outward bows around an oval.</summary>
    public static SKPath Edge(float x, float y, float width, float height, int bows, int seed, float bulge = 0.42f)
    {
        var chance = new Random(seed);
        var turns = new float[bows];
        var sum = 0f;
        // Weights from 0.55 to 1.55 make bows of uneven width. Dividing by their sum later makes
        // the turns add up to one full circle, whatever the number of bows.
        for (var i = 0; i < bows; i++)
            sum += turns[i] = 0.55f + chance.NextSingle();
        var angle = chance.NextSingle() * 6.28f;
        SKPoint At(float turn, float far) => new(x + MathF.Cos(turn) * width * far, y + MathF.Sin(turn) * height * far);
        using var path = new SKPathBuilder();
        var start = At(angle, 0.9f);
        path.MoveTo(start);
        for (var i = 0; i < bows; i++)
        {
            var turn = turns[i] / sum * 6.2832f;
            // Bows meet a little inside the oval, at 0.86 to 0.98 of its radius. The last one ends
            // on the very start point, so the line closes without a step.
            var far = i == bows - 1 ? start : At(angle + turn, 0.86f + chance.NextSingle() * 0.12f);
            // Wider bows stand out further: eight equal ones turn 0.785 each and push their
            // control points to about 1.33 of the radius.
            var push = 1 + bulge * turn;
            path.CubicTo(At(angle + turn * 0.08f, push), At(angle + turn * 0.92f, push), far);
            angle += turn;
        }
        path.Close();
        return path.Detach();
    }

    /// <summary>One heap in three tones; the lit part is scalloped as well, so that it reads as smaller heaps.</summary>
    public static void Heap(SKCanvas canvas, float x, float y, float width, float height, Tone tone, int bows, int seed)
    {
        var edge = Edge(x, y, width, height, bows, seed);
        Brush.Fill(canvas, edge, tone.Shade);
        // The flat and light shapes are moved up and left and would stick out; Inside keeps them
        // within the outline, with shade left at the lower right.
        Brush.Inside(canvas, edge, () =>
        {
            Brush.Fill(canvas, Edge(x - width * 0.16f, y - height * 0.26f, width * 0.95f, height * 0.86f, bows, seed + 1), tone.Flat);
            Brush.Fill(canvas, Edge(x - width * 0.4f, y - height * 0.82f, width * 0.7f, height * 0.52f, Math.Max(6, bows), seed + 2), tone.Light);
        });
    }

    /// <summary>Several heaps, drawn in order, with one contour around them all.</summary>
    public static void Crown(SKCanvas canvas, (float X, float Y, float Width, float Height)[] heaps, Tone tone, int bows, int seed, float ink = 0, SKColor? inkColour = null)
    {
        // All contours are stroked before any heap is filled. The fills then hide the inner half
        // of each line and whatever runs through a neighbour, so double width leaves one ink
        // outside.
        if (ink > 0)
            for (var i = 0; i < heaps.Length; i++)
                Brush.Line(canvas, Edge(heaps[i].X, heaps[i].Y, heaps[i].Width, heaps[i].Height, bows, seed + i * 7), inkColour ?? Palette.Ink, ink * 2);
        // The seed must match that of the contour loop, or the line would not fit its heap. Steps
        // of 7 keep neighbours apart, as a heap uses three seeds in a row.
        for (var i = 0; i < heaps.Length; i++)
            Heap(canvas, heaps[i].X, heaps[i].Y, heaps[i].Width, heaps[i].Height, tone, bows, seed + i * 7);
    }

    /// <summary>A cumulus cloud: crisp above, dissolving into haze at its bottom.</summary>
    public static void Cloud(SKCanvas canvas, float x, float bottom, float width, float height, Tone tone, int seed)
    {
        var chance = new Random(seed);
        float Any(float from, float to) => from + chance.NextSingle() * (to - from);
        var large = new List<(float X, float Y, float Width, float Height)>();
        for (var i = 0; i < 5; i++)
        {
            var side = (i - 2) / 2f + Any(-0.12f, 0.12f);
            // Heads get lower towards the sides: near the middle almost the full height, at side 1
            // between 0.3 and 0.55 of it.
            var tall = height * (1 - Math.Abs(side) * Any(0.45f, 0.7f));
            var round = tall * Any(0.36f, 0.46f);
            // The centre lies one radius below the top: tall 100 and round 40 put it 60 above the
            // bottom. The list also fixes the random values for the later reads.
            large.Add((x + side * width * 0.36f, bottom - tall + round, round * Any(1.05f, 1.35f), round));
        }
        // Smaller heads sit on the upper edges of the large ones.
        var small = large.SelectMany(heap => Enumerable.Range(0, 4).Select(i =>
        {
            // The angles stay between -3.1 and -0.15, which is the upper half, since y grows
            // downwards.
            var angle = -2.9f + i * 0.85f + Any(-0.2f, 0.2f);
            var round = heap.Height * Any(0.26f, 0.42f);
            return (heap.X + MathF.Cos(angle) * heap.Width * 0.86f, heap.Y + MathF.Sin(angle) * heap.Height * 0.86f, round * 1.1f, round);
        })).ToArray();
        // Wide flat ovals on the bottom line close the gaps between the heads; the box cuts off
        // their lower halves.
        var feet = large.Select(heap => (heap.X, bottom, heap.Width * 1.5f, height * 0.3f));
        var whole = Shapes.Ovals([.. large, .. small, .. feet]);

        var box = new SKRect(x - width, bottom - height * 1.5f, x + width, bottom + 1);
        // The layer keeps the cloud apart from the picture behind it, so the fade at the end
        // erases only the cloud.
        canvas.SaveLayer(box, null);
        canvas.ClipRect(box);
        Brush.Fill(canvas, whole, tone.Flat);
        Brush.Inside(canvas, whole, () =>
        {
            var slip = height * 0.09f;
            canvas.Save();
            // Cutting out the shape moved up and left leaves just its lower right rim for the
            // shade. The restore lifts this cut before the head is drawn.
            canvas.ClipPath(Shapes.Moved(whole, -slip, -slip * 0.4f), SKClipOperation.Difference, true);
            Brush.Fill(canvas, whole, Colours.Mix(tone.Shade, tone.Flat, 0.4f));
            canvas.Restore();
            // A head in front gives the body its volume.
            var front = large.OrderBy(heap => heap.Y).ElementAt(2);
            var head = Edge(front.X, front.Y + height * 0.2f, front.Width * 1.1f, front.Height, 9, seed, 0.3f);
            Brush.Fill(canvas, Shapes.Moved(head, slip * 0.2f, -slip * 0.6f), tone.Light.WithAlpha(110));
            Brush.Fill(canvas, head, tone.Flat);
            // The opposite cut leaves the upper left rim, which gets the light last, over the
            // head.
            canvas.ClipPath(Shapes.Moved(whole, slip * 0.7f, slip * 1.1f), SKClipOperation.Difference, true);
            Brush.Fill(canvas, whole, tone.Light);
        });
        // DstIn multiplies what the layer holds by the alpha of the gradient, so the cloud thins
        // out over the lowest 0.62 of its height.
        Brush.Fade(canvas, Shapes.Block(box.Left, bottom - height * 0.62f, box.Width, height * 0.62f + 2), [SKColors.Black, SKColors.Black.WithAlpha(0)], null, SKBlendMode.DstIn);
        canvas.Restore();
    }
}
