namespace Builder.Pictures;

/// <summary>Which pictures there are, and where the game looks for them.</summary>
public static class PictureTable
{
    public static IEnumerable<Step> All =>
    [
        new Atlas("UI/Common/Atlas/CommonAtlas", Code.Interface, () => KitParts.All),
    ];
}
