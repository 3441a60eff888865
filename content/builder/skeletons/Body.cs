using System.Numerics;
using Builder.Characters;

namespace Builder.Skeletons;

/// <summary>A joint of a character at rest, in the units of its drawings, y upwards from the point between the feet.</summary>
sealed record Bone(string Name, string? Parent, Vector2 Joint);

/// <summary>
/// One slot of the drawing order with the pictures it can show. Holds tells for a point of the figure at rest which bones
/// carry it; a stiff piece has none and hangs on its bone.
/// </summary>
sealed record Piece(string Name, string Bone, Vector2 Joint, (string Name, Part Part)[] Pictures, Holding? Holds = null)
{
    /// <summary>How finely it can bend.</summary>
    public Vector2 Cell { get; init; } = new(30, 24);

    /// <summary>Shows only in motions that ask for it.</summary>
    public bool IsHidden { get; init; }
}

/// <summary>A character ready to move: bones with parents first, pieces back to front, and what hangs loose.</summary>
sealed record Body(Bone[] Bones, Piece[] Pieces, Strand[] Strands)
{
    /// <summary>The piece that shows moods; empty for what has none.</summary>
    public string Face { get; init; } = "face";

    public Trail? Trail { get; init; }

    public Vector2 JointOf(string bone) => Bones.First(other => other.Name == bone).Joint;

    /// <summary>The pieces' names back to front, with those of one limb on top: "weapon-arm", "free-arm".</summary>
    public string[] OrderWith(string limb)
    {
        var onTop = limb switch
        {
            "weapon-arm" => (string[])["arm-weapon-upper", "weapon", "arrow", "arm-weapon-lower"],
            "free-arm" => ["arm-free-upper", "arm-free-lower"],
            _ => [],
        };
        var names = Pieces.Select(piece => piece.Name);
        return [.. names.Except(onTop), .. names.Intersect(onTop)];
    }
}

/// <summary>Bones that carry a point, with their shares; together they make 1.</summary>
delegate IReadOnlyList<(string Bone, float Share)> Holding(Vector2 point);

static class Holdings
{
    public static Holding By(string bone) => _ => [(bone, 1)];

    /// <summary>One bone up to a height, another one from a greater height on, and a soft change between.</summary>
    public static Holding Between(string lower, float from, string upper, float to) => point =>
    {
        var share = Math.Clamp((point.Y - from) / (to - from), 0, 1);
        return share <= 0 ? [(lower, 1)] : share >= 1 ? [(upper, 1)] : [(lower, 1 - share), (upper, share)];
    };

    /// <summary>Strands take what lies along them; the rest stays with the piece.</summary>
    public static Holding With(this Holding own, params Strand[] strands) => point =>
    {
        var held = strands.SelectMany(strand => strand.Take(point)).ToList();
        var taken = held.Sum(hold => hold.Share);
        if (taken > 1)
            return [.. held.Select(hold => (hold.Bone, hold.Share / taken))];
        if (taken < 1)
            held.AddRange(own(point).Select(hold => (hold.Bone, hold.Share * (1 - taken))));
        return held;
    };
}
