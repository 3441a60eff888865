using Builder.Characters;

namespace Builder;

public enum Crop { Full, Bust, Face }
public enum Mood { Calm, Happy, Angry, Sad, Amazed, Hurt }
public enum Pose { Idle, Walk, Attack, Cast, Hurt, Fallen, Win }

public sealed record Member(string Id, string Name, Element Element, string Weapon, int Rarity);

/// <summary>Everyone who can appear, drawn in three forms: illustration, small battle figure, icon (a face crop).</summary>
public static class Figures
{
    public static readonly Member[] Cast =
    [
        new("5001", "燼羽", Element.Fire, "slash", 5),
        new("3004", "鐵苓", Element.Fire, "slash", 4),
        new("4001", "汐音", Element.Water, "magic", 5),
        new("1001", "緋鈴", Element.Fire, "gun", 4),
        new("3015", "青嵐", Element.Wood, "arrow", 4),
        new("3003", "葉月", Element.Wood, "stab", 4),
        new("5004", "岳磊", Element.Fire, "strike", 4),
        new("3006", "曜華", Element.Light, "slash", 5),
        new("3011", "夜璃", Element.Darkness, "magic", 5),
        new("5002", "玄霄", Element.Darkness, "stab", 5),
        new("3002", "凌霜", Element.Water, "arrow", 4),
        new("5005", "洛書", Element.Water, "gun", 3),
        new("6006", "墨丸", Element.Water, "strike", 3),
        new("9001", "凝露怪", Element.Water, "strike", 1),
        new("9002", "灰牙狼", Element.Wood, "slash", 1),
        new("9003", "廢塔衛兵", Element.Light, "stab", 2),
        new("9004", "夜啼蝠", Element.Darkness, "slash", 1),
        new("9005", "朽木精", Element.Wood, "strike", 2),
        new("9006", "燈塔巨像", Element.Fire, "strike", 5),
    ];

    /// <summary>The illustration, standing, cut to the crop, filling the rectangle's height, centred.</summary>
    public static void Illustration(SKCanvas canvas, string id, SKRect where, Crop crop, Mood mood = Mood.Calm) =>
        Illustrate(canvas, id, Heroes.Find(id)?.In(mood), where, crop, mood);

    /// <summary>The whole illustration with another face only: the body stays as it is in the calm one.</summary>
    public static void WithFace(SKCanvas canvas, string id, SKRect where, Mood mood) =>
        Illustrate(canvas, id, Heroes.Find(id), where, Crop.Full, mood);

    static void Illustrate(SKCanvas canvas, string id, Hero? hero, SKRect where, Crop crop, Mood mood)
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
            Puppet.Draw(canvas, creature.Parts(mood, LineOf(canvas) * 1.75f), creature.Turns(Pose.Idle));
        else if (hero != null)
            new Tall(new Ink(canvas, LineOf(canvas), true), hero, mood).Draw();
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

    /// <summary>The small battle figure, feet at the point, faces left unless turned. Height is a person's; beings keep their size beside it.</summary>
    public static void Small(SKCanvas canvas, string id, SKPoint feet, float height, Pose pose = Pose.Idle, bool faceRight = false)
    {
        var mood = pose switch { Pose.Attack => Mood.Angry, Pose.Hurt or Pose.Fallen => Mood.Hurt, Pose.Win => Mood.Happy, _ => Mood.Calm };
        var scale = height / SmallHeight;
        canvas.Save();
        canvas.Translate(feet.X, feet.Y);
        canvas.Scale(faceRight ? -scale : scale, scale);
        Puppet.Draw(canvas, Parts(id, mood), Turns(id, pose));
        canvas.Restore();
    }

    /// <summary>People have a long body; beings are drawn as wide as they are.</summary>
    public static bool IsPerson(string id) => Heroes.Find(id) != null;

    /// <summary>The height of a small figure in the units of its parts.</summary>
    public const float SmallHeight = 500;

    /// <summary>The small figure's parts in the order of drawing. The mood changes only the part "face".</summary>
    public static IReadOnlyList<Part> Parts(string id, Mood mood = Mood.Calm) =>
        Heroes.Find(id) is { } hero ? new SmallFigure(hero, mood).Parts() : Creature.Find(id)?.Parts(mood, 5) ?? [];

    /// <summary>How the parts are turned in a pose; parts that are not named rest.</summary>
    public static IReadOnlyDictionary<string, Turn> Turns(string id, Pose pose) =>
        Heroes.Find(id) is { } hero ? Poses.Of(hero.Weapon, pose)
            : Creature.Find(id)?.Turns(pose) ?? [];
}
