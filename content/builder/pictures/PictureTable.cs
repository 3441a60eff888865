/*
 * Joins the steps of the picture tables into one sequence and adds the default pictures. Those are
 * one unit for each element, a hundred items numbered 00 to 99, and one banner. The tables that
 * need the folders get them from the caller.
 */
using Builder.Interface;
using Builder.Lottery;

namespace Builder.Pictures;

/// <summary>Which pictures there are, and where the game looks for them.</summary>
public static class PictureTable
{
    /// <summary>
    /// A table that is not named here adds nothing to this sequence. The spreads are read as soon
    /// as this is called, so a table that throws while listing its steps stops the whole call,
    /// whereas a Picture draws only in Make.
    /// </summary>
    public static IEnumerable<Step> All(Folders folders) =>
    [
        .. UnitPictures.All,
        .. TitlePictures.All,
        .. PowerPictures.All,
        .. EffectStrips.All,
        .. PlacePictures.All,
        .. LandPictures.All,
        .. FilmPictures.All,
        .. StoryPictures.All,
        .. LessonPictures.All,
        .. FriendPictures.All,
        .. IconPictures.All(folders),
        .. BannerPictures.All(folders),
        .. LotteryPictures.All(folders),
        .. RivalPictures.All,
        .. Atlases.All(folders),
        .. MarketPictures.All,
        .. BattlePictures.All,
        .. StrikePictures.All,
        .. Defaults,
    ];

    /// <summary>They stand in for what is not drawn yet, as content/defaults.json says.</summary>
    static IEnumerable<Step> Defaults =>
    [
        .. from element in Enum.GetValues<Element>()
           select new Picture($"Defaults/unit{(int)element}", 80, 80, Code.Interface, (canvas, box) => Kit.Stranger(canvas, box, element)),
        .. from number in Enumerable.Range(0, 100)
           select new Picture($"Defaults/item{number:00}", 64, 64, Code.Interface, (canvas, box) => Kit.NumberedThing(canvas, box, $"{number:00}")),
        new Picture("Defaults/banner", 320, 88, Code.Interface, (canvas, box) => Kit.Banner(canvas, box, "chapter", "6006", null, null)),
    ];
}
