namespace Builder.Pictures;

/// <summary>Which pictures there are, and where the game looks for them.</summary>
public static class PictureTable
{
    public static IEnumerable<Step> All(Folders folders) =>
    [
        .. PlacePictures.All,
        .. IconPictures.All(folders),
        .. Atlases.All(folders),
    ];
}
