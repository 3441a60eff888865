namespace Engine;

/// <summary>One character in its present pose.</summary>
public sealed class Skeleton
{
    readonly Matrix3x2[] places;
    readonly SkeletonLook worn;
    SkeletonMesh? mesh;
    int skin;

    public Skeleton(SkeletonPlan plan)
    {
        Plan = plan;
        Values = [.. plan.RestValues];
        places = new Matrix3x2[plan.Bones.Count];
        worn = new SkeletonLook(plan);
        Look = new SkeletonLook(plan);
        Resolve();
    }

    public SkeletonPlan Plan { get; }

    /// <summary>Multiplies every picture.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Index of the skin that is worn; slots show their pictures at rest again after a change.</summary>
    public int Skin
    {
        get => skin;
        set
        {
            skin = Math.Clamp(value, 0, Plan.Skins.Count - 1);
            ResetPictures();
        }
    }

    /// <summary>Its triangles, for whoever draws it.</summary>
    public SkeletonMesh Mesh => mesh ??= new SkeletonMesh(this);

    /// <summary>The pose, as <see cref="PoseValues"/> orders it.</summary>
    internal float[] Values { get; }

    /// <summary>What the slots show in this frame.</summary>
    internal SkeletonLook Look { get; }

    /// <summary>Grows with every new pose.</summary>
    internal int Version { get; private set; }

    /// <summary>The bone's index, -1 when there is none of this name.</summary>
    public int FindBone(string name)
    {
        for (var i = 0; i < Plan.Bones.Count; i++)
            if (Plan.Bones[i].Name == name)
                return i;
        return -1;
    }

    /// <summary>Where a bone stands, as seen from the feet: takes the bone's own points to the skeleton's.</summary>
    public ref readonly Matrix3x2 PlaceOf(int bone) => ref places[bone];

    /// <summary>Shows another picture in a slot, or none, until it is changed or reset. Names that aren't there change nothing.</summary>
    public void SetPicture(string slot, string? picture)
    {
        if (FindSlot(slot) is >= 0 and var index && (picture is null || Find(index, picture) is not null))
            worn.Pictures[index] = picture;
    }

    public void ResetPicture(string slot)
    {
        if (FindSlot(slot) is >= 0 and var index)
            worn.Pictures[index] = Plan.Slots[index].Picture;
    }

    public void ResetPictures()
    {
        for (var i = 0; i < worn.Pictures.Length; i++)
            worn.Pictures[i] = Plan.Slots[i].Picture;
    }

    internal Color ColorOf(int slot)
    {
        var color = Values.AsSpan(places.Length * PoseValues.PerBone + slot * PoseValues.PerSlot, PoseValues.PerSlot);
        return new Color(color[0], color[1], color[2], color[3]);
    }

    internal SlotPicture? Find(int slot, string picture) =>
        Plan.Skins[skin].Pictures.GetValueOrDefault((slot, picture)) ?? Plan.Skins[0].Pictures.GetValueOrDefault((slot, picture));

    /// <summary>Goes back to rest, from where motions start every frame.</summary>
    internal void Rest()
    {
        Plan.RestValues.CopyTo(Values, 0);
        Look.CopyFrom(worn);
    }

    /// <summary>Works out where the bones stand.</summary>
    internal void Resolve()
    {
        var bones = Plan.Bones;
        for (var i = 0; i < places.Length; i++)
        {
            var own = Values.AsSpan(i * PoseValues.PerBone, PoseValues.PerBone);
            var (sin, cos) = MathF.SinCos(own[PoseValues.Turn] * MathF.PI / 180);
            var (width, height) = (own[PoseValues.Width], own[PoseValues.Height]);
            var local = new Matrix3x2(cos * width, sin * width, -sin * height, cos * height, own[PoseValues.X], own[PoseValues.Y]);
            places[i] = bones[i].Parent < 0 ? local : local * places[bones[i].Parent];
        }
        Version++;
    }

    int FindSlot(string name)
    {
        for (var i = 0; i < Plan.Slots.Count; i++)
            if (Plan.Slots[i].Name == name)
                return i;
        return -1;
    }
}
