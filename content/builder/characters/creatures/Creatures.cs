namespace Builder.Characters;

/// <summary>One being that is not a person: its parts serve the battle figure and, with finer lines, the illustration.</summary>
/// <param name="Face">The square around the face, from the point between the feet.</param>
/// <param name="Whole">What the whole being covers.</param>
sealed record Creature(string Id, SKRect Face, SKRect Whole, Func<Mood, float, List<Part>> Parts)
{
    public static readonly Creature[] All =
    [
        new("6006", new(-125, -245, 105, -15), new(-160, -290, 190, 10), Raven.Parts),
        new("9001", new(-130, -225, 130, 25), new(-140, -260, 140, 20), Slime.Parts),
        new("9002", new(-240, -320, -20, -100), new(-240, -330, 250, 10), Wolf.Parts),
        new("9004", new(-110, -380, 110, -160), new(-230, -420, 230, -60), Bat.Parts),
        new("9005", new(-160, -450, 140, -150), new(-260, -600, 260, 10), Treant.Parts),
        new("9006", new(-170, -830, 170, -490), new(-420, -860, 420, 20), Colossus.Parts),
    ];

    /// <summary>The part of the being that a crop shows; a small being stands at the picture's foot and keeps air above it.</summary>
    public SKRect View(Crop crop, float shape)
    {
        if (crop == Crop.Armed)
        {
            var side = MathF.Max(Whole.Width, Whole.Height) * 1.04f;
            return SKRect.Create(Whole.MidX - side / 2, Whole.Bottom - side, side, side);
        }
        if (crop != Crop.Full)
            return crop == Crop.Face ? Face : SKRect.Inflate(Face, Face.Width * 0.16f, Face.Height * 0.16f);
        var height = MathF.Max(MathF.Max(Whole.Height, 480), Whole.Width / shape);
        return new(Whole.Left, Whole.Bottom - height, Whole.Right, Whole.Bottom);
    }

    public static Creature? Find(string id) => All.FirstOrDefault(creature => creature.Id == id);

    /// <summary>A being's whole face goes with its mood, so that only a quiet one can do more.</summary>
    public static Mood Twitching(Mood mood, Twitch twitch) => (twitch, mood) switch
    {
        (Twitch.Blink, Mood.Calm or Mood.Amazed) => Mood.Hurt,
        (Twitch.Talk, Mood.Calm) => Mood.Amazed,
        (Twitch.Talk, Mood.Amazed) => Mood.Calm,
        _ => mood,
    };

    /// <summary>A pair of plain bright eyes for beings: dark, with a coloured ring and two highlights; the mood shapes the lid.</summary>
    public static void Eye(Ink ink, float x, float y, float radius, SKColor colour, Mood mood, int side, SKColor? closed = null)
    {
        if (mood is Mood.Happy or Mood.Hurt)
        {
            var bend = mood == Mood.Happy ? -radius * 0.9f : 0;
            ink.Edge(Curve.Open(mood == Mood.Happy
                ? FormattableString.Invariant($"{x - radius},{y + radius * 0.3f} {x},{y + bend} {x + radius},{y + radius * 0.3f}")
                : FormattableString.Invariant($"{x - radius * side * 0.8f},{y - radius * 0.7f}! {x + radius * side * 0.7f},{y}! {x - radius * side * 0.8f},{y + radius * 0.7f}!")), closed ?? Palette.Ink, radius * 0.32f);
            return;
        }
        var eye = Shapes.Oval(x, y, radius * 0.9f, radius * 1.1f);
        ink.Flat(eye, Palette.Ink);
        ink.Flat(Shapes.Oval(x, y + radius * 0.12f, radius * 0.7f, radius * 0.88f), colour);
        ink.Flat(Shapes.Oval(x, y, radius * 0.42f, radius * 0.6f), Palette.Ink);
        ink.Flat(Shapes.Oval(x - radius * 0.3f, y - radius * 0.4f, radius * 0.3f, radius * 0.34f), SKColors.White);
        ink.Flat(Shapes.Oval(x + radius * 0.32f, y + radius * 0.46f, radius * 0.14f, radius * 0.16f), SKColors.White);
        if (mood is Mood.Angry or Mood.Sad)
        {
            var tilt = (mood == Mood.Angry ? -0.5f : 0.35f) * side * radius;
            ink.Line(FormattableString.Invariant($"{x - radius * 1.2f},{y - radius - tilt} {x},{y - radius * 0.95f} {x + radius * 1.2f},{y - radius + tilt}"), radius * 0.5f, null, 0.5f, 0.5f);
        }
    }
}
