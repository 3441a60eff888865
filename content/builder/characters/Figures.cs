namespace Builder.Characters;

/// <summary>How much of somebody shows; an armed bust has room above it for hats and blades.</summary>
public enum Crop { Full, Bust, Face, Armed }
public enum Mood { Calm, Happy, Angry, Sad, Amazed, Hurt }

/// <summary>What a face does for a moment without changing its mood.</summary>
public enum Twitch { None, Blink, Talk }

public sealed record Member(string Id, Element Element, int Rarity);

/// <summary>Everyone who can appear, drawn in three forms: illustration, small battle figure, icon (a face crop).</summary>
public static class Figures
{
    public static readonly Member[] Cast =
    [
        .. Heroes.All.Select(hero => new Member(hero.Id, hero.Element, hero.Rarity)),
        new("6006", Element.Water, 2), // 墨丸
        new("9001", Element.Water, 1), // 凝露怪
        new("9002", Element.Wood, 1), // 灰牙狼
        new("9004", Element.Darkness, 1), // 夜啼蝠
        new("9005", Element.Wood, 2), // 朽木精
        new("9006", Element.Fire, 5), // 燈塔巨像
    ];

    /// <summary>The illustration, standing, cut to the crop, filling the rectangle's height, centred.</summary>
    public static void Illustration(SKCanvas canvas, string id, SKRect where, Crop crop, Mood mood = Mood.Calm) =>
        Illustrate(canvas, id, Heroes.Find(id)?.In(mood), where, crop, mood);

    /// <summary>The whole illustration with another face only: the body stays as it is in the calm one.</summary>
    public static void WithFace(SKCanvas canvas, string id, SKRect where, Mood mood, Twitch twitch = Twitch.None) =>
        Illustrate(canvas, id, Heroes.Find(id), where, Crop.Full, mood, twitch);

    /// <summary>The illustration, so large that every head has the same size, with the eyes in one place.</summary>
    public static void WithEyesAt(SKCanvas canvas, string id, SKPoint at, float size, Mood mood)
    {
        var hero = Heroes.Find(id)!;
        var (view, eyes, scale) = (Tall.View(hero, Crop.Full), Tall.EyesOf(hero), size / hero.Build.Head);
        WithFace(canvas, id, Shapes.Box(at.X - (eyes.X - view.Left) * scale, at.Y - (eyes.Y - view.Top) * scale, view.Width * scale, view.Height * scale), mood);
    }

    static void Illustrate(SKCanvas canvas, string id, Hero? hero, SKRect where, Crop crop, Mood mood, Twitch twitch = Twitch.None)
    {
        var creature = Creature.Find(id);
        var view = hero != null ? Tall.View(hero, crop) : creature?.View(crop, where.Width / where.Height) ?? throw new ArgumentException("nobody has the id " + id);
        var scale = where.Height / view.Height;
        canvas.Save();
        if (crop != Crop.Full)
            canvas.ClipRect(where);
        canvas.Translate(where.MidX, where.Top);
        canvas.Scale(scale);
        canvas.Translate(-view.MidX, -view.Top);
        if (creature != null)
            Puppet.Draw(canvas, creature.Parts(Creature.Twitching(mood, twitch), LineOf(canvas) * 1.75f));
        else if (hero != null)
            new Tall(new Ink(canvas, LineOf(canvas), true), hero, mood, twitch).Draw();
        canvas.Restore();
    }

    /// <summary>Everything drawn inside leans toward the colour of an element: for variants of a being.</summary>
    public static void Tinted(SKCanvas canvas, Element element, Action draw)
    {
        const float part = 0.7f;
        var colour = Palette.Of(element);
        // Light stays as it is: the colour's own brightness is evened out.
        var even = part * 1.7f / 255;
        float[] Row(int channel, byte tone) =>
            [.. ((float[])[0.3f, 0.59f, 0.11f]).Select((weight, i) => weight * tone * even + (i == channel ? 1 - part : 0)), 0, 0];
        using var filter = SKColorFilter.CreateColorMatrix([.. Row(0, colour.Red), .. Row(1, colour.Green), .. Row(2, colour.Blue), 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        draw();
        canvas.Restore();
    }

    /// <summary>Lines grow slower than the picture: a large one shows finer lines. In the figure's units, from the canvas's scale.</summary>
    static float LineOf(SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        var scale = MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
        return Math.Clamp(1.9f / MathF.Sqrt(scale), 1, 4);
    }

    /// <summary>People have a long body; beings are drawn as wide as they are.</summary>
    public static bool IsPerson(string id) => Heroes.Find(id) != null;

    /// <summary>The height of a small figure in the units of its parts.</summary>
    public const float SmallHeight = 500;

    /// <summary>The small figure's parts in the order of drawing. The mood changes only the part "face".</summary>
    public static IReadOnlyList<Part> Parts(string id, Mood mood = Mood.Calm) =>
        Heroes.Find(id) is { } hero ? new SmallFigure(hero, mood).Parts() : Creature.Find(id)?.Parts(mood, 5) ?? [];
}
