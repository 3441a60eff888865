using System.Numerics;

namespace Builder.Skeletons;

/// <summary>How one bone stands off from its rest: turned counter-clockwise in degrees, moved, stretched; all as its parent sees it.</summary>
record struct Stand(float Turn, Vector2 Move, Vector2 Size)
{
    public static readonly Stand Rest = new(0, Vector2.Zero, Vector2.One);
}

/// <summary>The bones of a body at one moment; what isn't named rests.</summary>
sealed class Pose(Body body)
{
    readonly Dictionary<string, Stand> stands = [];

    public Stand this[string bone]
    {
        get => stands.GetValueOrDefault(bone, Stand.Rest);
        set => stands[bone] = value;
    }

    public void Turn(string bone, float degrees) => this[bone] = this[bone] with { Turn = degrees };

    /// <summary>Where a bone's joint lies and how far it is turned, as seen from the ground.</summary>
    public (Vector2 Joint, float Turn) PlaceOf(string name)
    {
        var matrix = MatrixOf(name);
        return (matrix.Translation, MathF.Atan2(matrix.M12, matrix.M11) * 180 / MathF.PI);
    }

    /// <summary>A point on the ground as a bone sees it.</summary>
    public Vector2 SeenFrom(string bone, Vector2 point) => Vector2.Transform(point, Matrix3x2.Invert(MatrixOf(bone), out var back) ? back : Matrix3x2.Identity);

    Matrix3x2 MatrixOf(string name)
    {
        var bone = body.Bones.First(other => other.Name == name);
        var stand = this[name];
        var offset = bone.Joint - (bone.Parent is null ? Vector2.Zero : body.JointOf(bone.Parent)) + stand.Move;
        var own = Matrix3x2.CreateScale(stand.Size) * Matrix3x2.CreateRotation(stand.Turn * MathF.PI / 180) * Matrix3x2.CreateTranslation(offset);
        return bone.Parent is null ? own : own * MatrixOf(bone.Parent);
    }
}
