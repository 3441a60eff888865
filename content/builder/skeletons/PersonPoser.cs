using System.Numerics;

namespace Builder.Skeletons;

/// <summary>
/// Turns the controls of a score into a person's pose. People face left; forward is left. Leaning forward, reaching forward
/// and lifting count upwards. Arms and weapons say where they point: 0 down, 90 forward, 180 up. Feet stay where they stand
/// while the hips move.
/// </summary>
sealed class PersonPoser(Body body, Score stance) : IPoser
{
    /// <summary>From the knee to the ankle.</summary>
    public const float Shin = 82;

    public Pose At(Score score, float frame)
    {
        float[] Read(string control, int count)
        {
            var values = score.At(control, frame) ?? stance.At(control, stance.FrameUnder(score, frame)) ?? new float[count];
            if (score.At(control + "+", frame) is { } more)
                values = [.. values.Select((value, i) => value + more.ElementAtOrDefault(i))];
            return [.. values, .. new float[Math.Max(0, count - values.Length)]];
        }

        var pose = new Pose(body);
        pose["mouth"] = new Stand(0, Vector2.Zero, new(1, 1 + Read("talk", 1)[0]));
        if (score.Adds)
        {
            var lift = Read("float", 2);
            pose["weapon"] = Skeletons.Stand.Rest with { Move = new(-lift[0], lift[1]) };
            return pose;
        }
        var hips = Read("hips", 3);
        pose["hips"] = new Stand(hips[2], new(-hips[0], hips[1]), Vector2.One);
        var chest = Read("chest", 1)[0];
        pose.Turn("chest", chest);
        pose.Turn("head", Read("head", 1)[0] - hips[2] - chest);

        foreach (var arm in (string[])["weapon", "free"])
        {
            var directions = Read($"{arm}-arm", 2);
            var upper = -directions[0];
            var lower = -directions[1];
            pose.Turn($"arm-{arm}-upper", upper - hips[2] - chest);
            pose.Turn($"arm-{arm}-lower", lower - upper);
        }
        var (hand, away) = (Read("weapon-arm", 2)[1], Read("float", 2));
        pose["weapon"] = new Stand(180 - Read("weapon", 1)[0] + hand, Vector2.Transform(new(-away[0], away[1]), Matrix3x2.CreateRotation(hand * MathF.PI / 180)), new(1, score.At("blade", frame)?[0] ?? 1));
        Draw(pose, Read("draw", 1)[0]);
        foreach (var side in (string[])["far", "near"])
            Stand(pose, side, Read($"{side}-foot", 3));

        // Moved, turned and squeezed as a whole, feet included.
        var (all, size) = (Read("all", 3), Read("size", 1)[0]);
        pose["root"] = new Stand(all[2], new(-all[0], all[1]), new(1 - size * 0.6f, 1 + size));
        return pose;
    }

    public Vector2 WindAt(Score score, float frame) => score.At("wind", frame) is { } wind ? new(wind[0], wind.ElementAtOrDefault(1)) : Vector2.Zero;

    /// <summary>Takes the middle of a bow's string to the hand that draws it.</summary>
    void Draw(Pose pose, float share)
    {
        if (share == 0 || !body.Bones.Any(bone => bone.Name == PersonBody.BowString))
            return;
        var hand = pose.PlaceOf("arm-back1").Joint;
        var rest = body.JointOf(PersonBody.BowString) - body.JointOf("weapon");
        pose[PersonBody.BowString] = Skeletons.Stand.Rest with { Move = (pose.SeenFrom("weapon", hand) - rest) * share };
    }

    /// <summary>Bends a leg so that its ankle comes to where the foot stands.</summary>
    void Stand(Pose pose, string side, float[] foot)
    {
        var (hip, around) = pose.PlaceOf($"leg-{side}-upper");
        var rest = body.JointOf($"foot-{side}");
        var way = rest + new Vector2(-foot[0], foot[1]) - hip;
        var thigh = body.JointOf($"leg-{side}-upper").Y - body.JointOf($"leg-{side}-lower").Y;
        var length = Math.Clamp(way.Length(), MathF.Abs(thigh - Shin) + 1, thigh + Shin - 0.2f);
        var direction = MathF.Atan2(-way.X, -way.Y) * 180 / MathF.PI;      // 0 down, 90 forward
        var bend = Degrees(thigh * thigh + length * length - Shin * Shin, 2 * thigh * length);
        var knee = Degrees(thigh * thigh + Shin * Shin - length * length, 2 * thigh * Shin);
        var upper = -(direction + bend);
        var lower = upper + 180 - knee;
        pose.Turn($"leg-{side}-upper", upper - around);
        pose.Turn($"leg-{side}-lower", lower - upper);
        pose.Turn($"foot-{side}", foot[2] - lower);
    }

    static float Degrees(float over, float under) => MathF.Acos(Math.Clamp(over / under, -1, 1)) * 180 / MathF.PI;
}
