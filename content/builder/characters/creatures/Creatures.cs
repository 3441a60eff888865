namespace Builder.Characters;

/// <summary>One being that is not a person: its parts serve the battle figure and, with finer lines, the illustration.</summary>
/// <param name="Face">The square around the face, from the point between the feet.</param>
/// <param name="Whole">What the whole being covers.</param>
/// <param name="Fallen">How it lies when it is beaten: everyone falls in their own way.</param>
sealed record Creature(string Id, SKRect Face, SKRect Whole, Func<Mood, float, List<Part>> Parts, string Fallen)
{
    public static readonly Creature[] All =
    [
        new("6006", new(-125, -245, 105, -15), new(-160, -290, 190, 10), Raven.Parts,
            "body 82 0 4, wing-far -10, wing-near 30, leg-far 20, leg-near -20"),
        new("9001", new(-130, -225, 130, 25), new(-140, -260, 140, 20), Slime.Parts,
            "body 0, face 6 6 18, tail 62 18 10"),
        new("9002", new(-240, -320, -20, -100), new(-240, -330, 250, 10), Wolf.Parts,
            "body 3 0 66, head -16 0 26, leg-front-far 74, leg-front-near 80, leg-back-far -70, leg-back-near -76, tail 46"),
        new("9004", new(-110, -380, 110, -160), new(-230, -420, 230, -60), Bat.Parts,
            "body 168 0 176, wing-far -30, wing-near 30"),
        new("9005", new(-160, -450, 140, -150), new(-260, -600, 260, 10), Treant.Parts,
            "body 82 60 62, arm-far 40, arm-near 50, leg-far 10, leg-near -10"),
        new("9006", new(-170, -830, 170, -490), new(-420, -860, 420, 20), Colossus.Parts,
            "body 8 0 40, head 24 16 10, arm-far -6, arm-near 10, leg-far 12 0 -36, leg-near -18 0 -36, wing-far 30 -30 300, wing-near -40 20 330"),
    ];

    /// <summary>The part of the being that a crop shows; a small being stands at the picture's foot and keeps air above it.</summary>
    public SKRect View(Crop crop, float shape)
    {
        if (crop != Crop.Full)
            return crop == Crop.Face ? Face : SKRect.Inflate(Face, Face.Width * 0.16f, Face.Height * 0.16f);
        var height = MathF.Max(MathF.Max(Whole.Height, 480), Whole.Width / shape);
        return new(Whole.Left, Whole.Bottom - height, Whole.Right, Whole.Bottom);
    }

    public static Creature? Find(string id) => All.FirstOrDefault(creature => creature.Id == id);

    /// <summary>All beings share their part names, so they share the poses; names that one does not have are without effect.</summary>
    public Dictionary<string, Turn> Turns(Pose pose) => Puppet.Read(pose switch
    {
        Pose.Walk => "body -4 0 -10, head -4, wing-far 24, wing-near -24, leg-front-far 24, leg-front-near -22, leg-back-far -20, leg-back-near 22, leg-far 16, leg-near -16, arm-far 12, arm-near -12, tail -8",
        Pose.Attack => "body -14 -46 0, head -8, wing-far 40, wing-near -40, leg-front-far 50, leg-front-near 36, leg-back-far -16, leg-back-near -24, leg-far 24, leg-near -6, arm-far 76, arm-near 30, tail 16",
        Pose.Cast => "body 4 0 -14, head 6, wing-far 50, wing-near -50, arm-far 110, arm-near -110, tail 20",
        Pose.Hurt => "body 14 26 0, head 12, wing-far -20, wing-near 20, leg-front-far 20, leg-front-near 30, arm-far -20, arm-near -30, tail -20",
        Pose.Fallen => Fallen,
        Pose.Win => "body 0 0 -26, head 8, wing-far 60, wing-near -60, arm-far 130, arm-near -130, tail 24",
        _ => "body 0",
    });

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
