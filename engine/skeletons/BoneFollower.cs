namespace Engine;

/// <summary>
/// Keeps its node on a bone of a skeleton, wherever in the tree the node lies. What it doesn't follow it puts to rest each
/// time, so that others may turn or mirror the node after it.
/// </summary>
public sealed class BoneFollower : Component
{
    public SkeletonRenderer? Target;

    /// <summary>Name of the bone; without one that the skeleton has, the node stays where it is.</summary>
    public string Bone = "";

    public bool FollowsTurn = true;
    public bool FollowsScale;

    /// <summary>Whether the node is mirrored with the skeleton.</summary>
    public bool FollowsMirror = true;

    public bool FollowsDepth = true;

    /// <summary>Puts the node on the bone now.</summary>
    public void Follow()
    {
        if (Target == null || Target.Skeleton is not { } skeleton || skeleton.FindBone(Bone) is var index && index < 0)
            return;
        ref readonly var bone = ref skeleton.PlaceOf(index);
        var place = Target.Transform.ToWorld(new Vector3(bone.M31, bone.M32, 0));
        Transform.Position = FollowsDepth ? place : place with { Z = Transform.Position.Z };

        var isMirrored = Target.Transform.WorldScale.X < 0;
        var turn = FollowsTurn ? MathF.Atan2(bone.M12, bone.M11) * 180 / MathF.PI : 0;
        Transform.LocalAngles = new Vector3(0, 0, isMirrored ? -turn : turn);
        var scale = FollowsScale ? new Vector3(new Vector2(bone.M11, bone.M12).Length(), new Vector2(bone.M21, bone.M22).Length(), 1) : Vector3.One;
        Transform.LocalScale = isMirrored && FollowsMirror ? scale with { X = -scale.X } : scale;
    }

    protected internal override void LateStep() => Follow();
}
