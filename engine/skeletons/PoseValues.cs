namespace Engine;

/// <summary>
/// The numbers that motions move, in one row: five a bone (x, y, angle, width, height), then four a slot (its colour).
/// </summary>
static class PoseValues
{
    public const int X = 0, Y = 1, Turn = 2, Width = 3, Height = 4, PerBone = 5, PerSlot = 4;

    public static float[] OfRest(BonePlan[] bones, SlotPlan[] slots)
    {
        var values = new List<float>();
        foreach (var bone in bones)
            values.AddRange([bone.Place.X, bone.Place.Y, bone.Turn, 1, 1]);
        foreach (var slot in slots)
            values.AddRange([slot.Color.R, slot.Color.G, slot.Color.B, slot.Color.A]);
        return [.. values];
    }

    /// <summary>Goes a share of the way to another pose; angles take the shorter one.</summary>
    public static void Blend(Span<float> pose, ReadOnlySpan<float> other, float share, int boneCount)
    {
        for (var turn = Turn; turn < boneCount * PerBone; turn += PerBone)
            // A whole turn added here is none, and makes the way below the shorter one.
            pose[turn] += MathF.Round((other[turn] - pose[turn]) / 360) * 360;
        for (var i = 0; i < pose.Length; i++)
            pose[i] += (other[i] - pose[i]) * share;
    }
}
