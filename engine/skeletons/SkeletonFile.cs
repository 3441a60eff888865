namespace Engine;

/// <summary>
/// A skeleton as it stands in its file. Lengths are authored pixels from the point between the feet, y upwards, with the
/// character at rest, where no bone is turned but for what its plan says.
/// </summary>
public sealed record SkeletonFile(SkeletonFile.Bone[] Bones, SkeletonFile.Slot[] Slots, SkeletonFile.Skin[] Skins, SkeletonFile.Motion[] Motions)
{
    public sealed record Bone(string Name, string? Parent, float X, float Y, float Turn);

    public sealed record Slot(string Name, string Bone, string? Picture, string? Color);

    public sealed record Skin(string Name, Picture[] Pictures);

    /// <summary>
    /// A region of the drawing, with its lower left corner in the figure at rest. Without points it is a rectangle on the
    /// slot's bone. Each point is held by bones and their shares: "holds": [[3, 0.7, 4, 0.3], …].
    /// </summary>
    public sealed record Picture(string Slot, string Name, string Region, float X, float Y, float[]? Points, ushort[]? Triangles, float[][]? Holds);

    /// <summary>Also: further names that the motion answers to.</summary>
    public sealed record Motion(
        string Name, string[]? Also, float Seconds, bool Adds,
        Dictionary<string, BoneCurves>? Bones, Dictionary<string, SlotKeys>? Slots, Order[]? Orders);

    /// <summary>Each curve is a row of keys: time, value, slope before, slope after.</summary>
    public sealed record BoneCurves(float[]? X, float[]? Y, float[]? Turn, float[]? Width, float[]? Height);

    public sealed record SlotKeys(float[]? Red, float[]? Green, float[]? Blue, float[]? Alpha, PictureAt[]? Pictures);

    public sealed record PictureAt(float Time, string? Picture);

    public sealed record Order(float Time, string[] Slots);
}
