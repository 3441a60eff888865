/*
 * Gathers the marks of how players stand to each other in one atlas, each drawn by Kit.Relation
 * from an icon and a colour.
 */
using Builder.Interface;

namespace Builder.Pictures;

/// <summary>How players stand to each other.</summary>
static class FriendPictures
{
    public static IEnumerable<Step> All => [new Atlas("UI/Follow/Atlas/FollowAtlas", Code.Interface, () =>
    [
        Mark("like", "thumb-up", Tones.NightLight.Lighter(0.06f)),
        Mark("like-mutual", "hearts", Palette.Coral),
        Mark("follow", "own-plus", Tones.NightLight.Lighter(0.06f)),
        Mark("following", "own-check", Palette.Teal),
    ])];

    /// <summary>
    /// One size for all, so marks can replace each other in place.
    /// </summary>
    static Cut Mark(string name, string icon, SKColor colour) => new(name, 44, 44, (canvas, box) => Kit.Relation(canvas, box, icon, colour));
}
