namespace Game.Story;

/// <summary>An animated picture behind or before the characters.</summary>
/// <param name="Waits">Whether the page can't be turned before it has come to its loop.</param>
public sealed record AnimEffect(string Path, bool IsInFront, Vector2 Position, bool Waits)
{
    /// <summary>Stories name things out of bundles so; they are loaded like all others.</summary>
    const string BundleFolder = "AssetBundleData/";

    public static AnimEffect Create(Data.Model.Story.Speak.AnimEffect source) => new(
        source.path.StartsWith(BundleFolder, StringComparison.Ordinal) ? source.path[BundleFolder.Length..] : source.path,
        source.layer == 1,
        new Vector2(source.x, source.y),
        source.wait == 1);
}
