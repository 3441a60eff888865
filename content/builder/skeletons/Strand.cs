using System.Numerics;

namespace Builder.Skeletons;

/// <summary>
/// How a loose thing moves: how strongly it goes back to its shape, how soon it comes to rest, how much it hangs down, what
/// the wind does to it, and how many degrees it bends at a joint at most.
/// </summary>
sealed record Feel(float Spring, float Rest, float Weight, float Wind, float MostBend)
{
    public static readonly Feel Hair = new(90, 7, 0.35f, 0.42f, 42);
    public static readonly Feel Tail = new(60, 6, 0.45f, 0.6f, 42);
    public static readonly Feel Lock = new(160, 11, 0.2f, 0.4f, 30);
    public static readonly Feel Cloth = new(70, 8, 0.4f, 1.2f, 42);
    public static readonly Feel Skirt = new(190, 13, 0.25f, 0.5f, 30);
    /// <summary>A tail or a wing, which its bearer holds up.</summary>
    public static readonly Feel Raised = new(110, 7, 0, 0.5f, 34);
    public static readonly Feel Stiff = new(420, 14, 0, 0.1f, 18);
    public static readonly Feel Jelly = new(300, 7, 0, 0.1f, 9);
}

/// <summary>
/// A lock of hair, a cloak's side, a tail: a chain of bones along its joints, the last of which is its tip. It takes the
/// points that lie within its reach.
/// </summary>
sealed record Strand(string Name, string Parent, Vector2[] Joints, float Reach, Feel Feel)
{
    public int Count => Joints.Length - 1;

    public IEnumerable<Bone> Bones => Enumerable.Range(0, Count).Select(i => new Bone(BoneName(i), i == 0 ? Parent : BoneName(i - 1), Joints[i]));

    public string BoneName(int index) => $"{Name}{index + 1}";

    /// <summary>The bones that carry a point, and how much of it they take from its piece.</summary>
    public IEnumerable<(string Bone, float Share)> Take(Vector2 point)
    {
        var (place, distance) = Project(point);
        // Near the root the piece itself holds on, so that nothing tears.
        var share = Soft(place / 0.6f) * Soft((Reach - distance) / (Reach * 0.4f));
        if (share <= 0.01f)
            yield break;
        // Each bone is strongest in its own middle.
        var middle = Math.Clamp(place - 0.5f, 0, Count - 1);
        var (first, rest) = ((int)middle, middle - (int)middle);
        yield return (BoneName(first), share * (1 - rest));
        if (rest > 0.001f)
            yield return (BoneName(first + 1), share * rest);
    }

    /// <summary>How many joints down the chain the nearest place lies, and how far away it is.</summary>
    (float Place, float Distance) Project(Vector2 point)
    {
        var best = (Place: 0f, Distance: float.MaxValue);
        for (var i = 0; i < Count; i++)
        {
            var way = Joints[i + 1] - Joints[i];
            var share = Vector2.Dot(point - Joints[i], way) / way.LengthSquared();
            var within = Math.Clamp(share, 0, i == Count - 1 ? 1.5f : 1);
            var distance = Vector2.Distance(point, Joints[i] + way * within);
            if (distance < best.Distance)
                best = (i + within, distance);
        }
        return best;
    }

    static float Soft(float share)
    {
        share = Math.Clamp(share, 0, 1);
        return share * share * (3 - 2 * share);
    }
}
