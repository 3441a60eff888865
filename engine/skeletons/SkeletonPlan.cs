namespace Engine;

/// <summary>
/// What all skeletons of one character share: bones, slots with their pictures, skins and motions. Lengths are units of
/// the world.
/// </summary>
public sealed class SkeletonPlan : EngineObject
{
    /// <summary>Shows nothing and knows no motion.</summary>
    public static readonly SkeletonPlan Empty = new(Texture.White, 0.01f, [], [], [], []) { Name = "Nobody" };

    readonly Dictionary<string, Motion> motions;

    internal SkeletonPlan(Texture texture, float unitsPerPixel, BonePlan[] bones, SlotPlan[] slots, Skin[] skins, Dictionary<string, Motion> motions)
    {
        (Texture, UnitsPerPixel, Bones, Slots, Skins, this.motions) = (texture, unitsPerPixel, bones, slots, skins, motions);
        RestValues = PoseValues.OfRest(bones, slots);
    }

    public Texture Texture { get; }

    /// <summary>How long an authored pixel is in the world.</summary>
    public float UnitsPerPixel { get; }

    /// <summary>Parents stand before their children.</summary>
    public IReadOnlyList<BonePlan> Bones { get; }

    /// <summary>In the order of drawing, back to front.</summary>
    public IReadOnlyList<SlotPlan> Slots { get; }

    /// <summary>The first one is worn by default, and serves where another skin has no picture.</summary>
    public IReadOnlyList<Skin> Skins { get; }

    internal float[] RestValues { get; }

    /// <summary>Makes a plan from a skeleton's text and the atlas with its drawings.</summary>
    public static SkeletonPlan Read(Atlas atlas, string skeleton, float unitsPerPixel = 0.01f) => new SkeletonReader(atlas, skeleton, unitsPerPixel).Read();

    /// <summary>Reads the file "Name.skel.json"; its atlas stands beside it.</summary>
    internal static SkeletonPlan Read(ResourceFile file) => Read(file.LoadNeeded<Atlas>(), file.ReadText());

    public bool HasMotion(string name) => motions.ContainsKey(name);

    /// <summary>Seconds of a motion; 0 for one that isn't there.</summary>
    public float LengthOf(string motion) => FindMotion(motion)?.Length ?? 0;

    internal Motion? FindMotion(string name) => motions.GetValueOrDefault(name);
}

/// <summary>A bone at rest, relative to its parent; the angle is in degrees.</summary>
public sealed record BonePlan(string Name, int Parent, Vector2 Place, float Turn);

/// <summary>A place in the drawing order that shows one picture at a time.</summary>
public sealed record SlotPlan(string Name, int Bone, string? Picture, Color Color);

/// <summary>The pictures that the slots can show, by slot and name.</summary>
public sealed record Skin(string Name, IReadOnlyDictionary<(int Slot, string Name), SlotPicture> Pictures);
