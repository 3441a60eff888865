using System.Numerics;
using Builder.Characters;

namespace Builder.Skeletons;

/// <summary>
/// What a blow leaves in the air: a ribbon whose sections stand where the weapon was a moment ago. Scores show it as "arc",
/// along a blade from one distance of its bone to another, or as "streak", behind the far end alone.
/// </summary>
/// <param name="Aside">Where the limb points, in degrees counter-clockwise from upwards, while its bone rests.</param>
sealed record Trail(string Bone, float From, float To, Tone Tone, float Aside = 0)
{
    public const string Slot = "trail";

    const int Sections = 15;

    /// <summary>Between two sections in the drawing.</summary>
    const float Gap = 10;

    /// <summary>How many frames ago the last section was the weapon's place.</summary>
    const float Memory = 7;

    const float Length = Gap * (Sections - 1), HalfStreak = 46;

    /// <summary>How far a streak reaches out before the point that it follows.</summary>
    const float Before = 70;

    /// <summary>Behind everything else, so that no face is ever covered.</summary>
    public Piece PieceOn(Vector2 joint) => new(Slot, BoneName(0), joint, [("arc", new Part("arc", null, default, DrawArc)), ("streak", new Part("streak", null, default, DrawStreak))], point => Hold(point.X - joint.X))
    {
        Cell = new(Gap, 40),
        IsHidden = true,
    };

    /// <summary>They hang on the weapon, so that the trace stays with it while one motion passes into another.</summary>
    public IEnumerable<Bone> BonesOn(Vector2 joint) => Enumerable.Range(0, Sections).Select(i => new Bone(BoneName(i), Bone, joint + new Vector2(i * Gap, 0)));

    /// <summary>Places the sections while the score shows them; before and after they wait where they are needed next.</summary>
    public void Apply(Score score, Pose[] poses, Func<float, Pose> poseAt)
    {
        if (!score.Pictures.TryGetValue(Slot, out var keys))
            return;
        var newest = 0f;
        for (var frame = 0; frame < poses.Length; frame++)
        {
            var (start, picture) = keys.LastOrDefault(key => key.Value != "nothing" && key.Frame <= frame, keys[0]);
            var end = keys.FirstOrDefault(key => key.Frame > start, (poses.Length - 1, "")).Frame;
            var now = Math.Clamp(frame, start, end);
            var places = Enumerable.Range(0, Sections).Select(i => PlaceIn(poseAt(Math.Max(start, now - Ago(i))))).ToArray();
            if (picture == "streak")
                places = StreakAlong([.. places.Select(place => place.Joint + place.Up * To)]);
            var (pose, turn) = (poseAt(now), newest);
            for (var i = 0; i < Sections; i++)
            {
                var joint = pose.SeenFrom(Bone, places[i].Joint);
                var up = pose.SeenFrom(Bone, places[i].Joint + places[i].Up) - joint;
                // Keeps on turning instead of jumping from 180 to -180.
                turn += MathF.IEEERemainder(Degrees(up) - 90 - turn, 360);
                if (i == 0)
                    newest = turn;
                poses[frame][BoneName(i)] = new Stand(turn, joint - new Vector2(i * Gap, 0), new(1, up.Length()));
            }
        }
    }

    /// <summary>The newest sections lie closest, since a blow is fastest at its end.</summary>
    static float Ago(int section) => Memory * MathF.Pow((float)section / (Sections - 1), 1.5f);

    /// <summary>Where the bone's joint lies, and one unit along the blade.</summary>
    (Vector2 Joint, Vector2 Up) PlaceIn(Pose pose)
    {
        var (joint, turn) = pose.PlaceOf(Bone);
        return (joint, Vector2.Transform(new(0, pose[Bone].Size.Y), Matrix3x2.CreateRotation((turn + Aside) * MathF.PI / 180)));
    }

    /// <summary>Spreads the sections evenly over the way that a point has taken, and a little before it.</summary>
    static (Vector2 Joint, Vector2 Up)[] StreakAlong(Vector2[] way)
    {
        var whole = way[0] - way[^1];
        var ahead = whole / MathF.Max(whole.Length(), 1);
        var up = new Vector2(ahead.Y, -ahead.X) * Math.Clamp(whole.Length() / 60, 0.01f, 1);
        way = [way[0] + ahead * Before, .. way];
        var lengths = new float[way.Length];
        for (var i = 1; i < way.Length; i++)
            lengths[i] = lengths[i - 1] + Vector2.Distance(way[i - 1], way[i]);
        return [.. Enumerable.Range(0, Sections).Select(i =>
        {
            var length = lengths[^1] * i / (Sections - 1);
            var next = Math.Clamp(Array.FindIndex(lengths, other => other >= length), 1, way.Length - 1);
            var share = (length - lengths[next - 1]) / MathF.Max(lengths[next] - lengths[next - 1], 0.01f);
            return (Vector2.Lerp(way[next - 1], way[next], share), up);
        })];
    }

    static float Degrees(Vector2 way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;

    static string BoneName(int section) => $"trail{section + 1}";

    static IReadOnlyList<(string Bone, float Share)> Hold(float along)
    {
        var place = Math.Clamp(along / Gap, 0, Sections - 1);
        var (first, share) = ((int)place, place - (int)place);
        return share < 0.01f ? [(BoneName(first), 1)] : [(BoneName(first), 1 - share), (BoneName(first + 1), share)];
    }

    void DrawArc(SKCanvas canvas)
    {
        var ink = new Ink(canvas);
        var width = To - From;
        string Crescent(float outer, float inner, float end) => FormattableString.Invariant(
            $"0,{-To + outer}! {end},{-To + outer}! {end * 0.5f},{-To + outer + (To - outer - inner) * 0.42f} 0,{-inner}!");
        ink.Flat(Crescent(0, From, Length), Tone.Flat);
        ink.Flat(Crescent(width * 0.05f, From + width * 0.24f, Length * 0.88f), Tone.Light);
        ink.Flat(Crescent(width * 0.05f, From + width * 0.46f, Length * 0.72f), SKColors.White);
    }

    void DrawStreak(SKCanvas canvas)
    {
        var ink = new Ink(canvas);
        string Lens(float half, float end) => FormattableString.Invariant($"0,0! {end * 0.32f},{-half} {end * 0.62f},{-half * 0.5f} {end},0! {end * 0.62f},{half * 0.5f} {end * 0.32f},{half}");
        ink.Flat(Lens(HalfStreak, Length), Tone.Flat);
        ink.Flat(Lens(HalfStreak * 0.72f, Length * 0.86f), Tone.Light);
        ink.Flat(Lens(HalfStreak * 0.4f, Length * 0.7f), SKColors.White);
    }
}
