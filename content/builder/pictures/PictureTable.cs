namespace Builder.Pictures;

/// <summary>Which pictures there are, and where the game looks for them.</summary>
public static class PictureTable
{
    public static IEnumerable<Step> All(Folders folders) =>
    [
        .. UnitPictures.All,
        .. EffectStrips.All,
        .. PlacePictures.All,
        .. IconPictures.All(folders),
        .. BannerPictures.All(folders),
        .. Atlases.All(folders),
    ];
}
