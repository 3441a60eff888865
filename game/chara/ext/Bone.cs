namespace Game.Chara;

/// <summary>A part of a character that others find their place by.</summary>
public sealed class Bone(string name, SkeletonRenderer figure, int index)
{
    public string Name => name;

    /// <summary>Where it is in the world now.</summary>
    public Vector3 Position
    {
        get
        {
            ref readonly var place = ref figure.Skeleton!.PlaceOf(index);
            return figure.Transform.ToWorld(new Vector3(place.M31, place.M32, 0));
        }
    }
}
