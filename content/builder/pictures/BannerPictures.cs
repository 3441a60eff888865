/*
 * Builds the steps that draw banners, stage rows, menu cards, place medals and icons of field
 * things. All gathers them in one list: some come from the "banners" table through Banner, the
 * rest from fixed entries and from the lists Ways, PlacePictures.Numbered and FieldThings.Numbers.
 * Making the list reads the table and fixes paths and sizes; the painting sits in callbacks that
 * take a canvas and a box.
 */
using Builder.Characters;
using Builder.Interface;
using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>Wide pictures for lists and notices, and the small ones that stand for places and things of the battlefield.</summary>
static class BannerPictures
{
    /// <summary>
    /// One source entry can give several pictures: a way gives an open and a "-closed" card, and a
    /// field thing's number gives the same drawing under three paths. Medals are numbered by their
    /// place in PlacePictures.Numbered, counted from 1, so the first is realm_icon_001 and a new
    /// order there moves every later number.
    /// </summary>
    public static IEnumerable<Step> All(Folders folders) =>
    [
        .. Rows.Of(folders, "banners", 6).Select(Banner),
        Picture("UI/Quest/Textures/Banner/StoryStage/quest_quest_base", 448, 80, (canvas, box) => Kit.StageRow(canvas, box, false)),
        Picture("UI/Quest/Textures/Banner/StoryStage/quest_quest_base2", 448, 80, (canvas, box) => Kit.StageRow(canvas, box, true)),
        Floor("1_1", "home", "6006"),
        Floor("2_1", "ruins", "5002"),
        Floor("3_1", "meadow", "3003"),
        .. Ways.SelectMany(way => new[]
        {
            Picture("UI/Quest/Textures/Category/" + way.Name, way.Width, way.Height, way.Draw),
            Picture($"UI/Quest/Textures/Category/{way.Name}-closed", way.Width, way.Height, (canvas, box) => Kit.ClosedCard(canvas, box, way.Draw)),
        }),
        .. PlacePictures.Numbered.Select((place, i) => Picture($"UI/quest/textures/realm_icon/realm_icon_{i + 1:000}", 56, 56, (canvas, box) => Kit.PlaceMedal(canvas, box, place))),
        .. FieldThings.Numbers.SelectMany(number => (string[])[$"MapGimmick/Textures/{number}", $"Chara/Textures/chara_icon/chara_icon_{FieldThings.CodeOf(number)}", $"Chara/Textures/chara_battle/chara_battle_{FieldThings.CodeOf(number)}"], (number, path) =>
            Picture(path, 96, 96, (canvas, box) => FieldThings.Paint(canvas, number, box))),
        Picture("MapGimmick/Textures/timelineIcon000", 80, 80, (canvas, box) => Kit.Icon(canvas, "rune-stone", Shapes.Inset(box, 14), Palette.Gold, Palette.Ink, 4)),
        Picture("MapGimmick/Textures/timelineIcon_Bomb", 80, 80, (canvas, box) => Kit.Icon(canvas, "time-bomb", Shapes.Inset(box, 12), Palette.Coral, Palette.Ink, 4)),
        Picture("MapGimmick/Textures/timelineIcon_DamageWithWarn", 80, 80, (canvas, box) => Kit.Icon(canvas, "lightning-trio", Shapes.Inset(box, 12), Palette.Named("light"), Palette.Ink, 4)),
        Picture("MapGimmick/Textures/timelineIcon_OutsidePebbet", 80, 80, (canvas, box) => Figures.Illustration(canvas, "6006", box, Crop.Face)),
    ];

    /// <summary>What the adventure menu offers.</summary>
    static readonly (string Name, int Width, int Height, Action<SKCanvas, SKRect> Draw)[] Ways =
        [("story", 448, 264, Kit.RoadCard), ("event", 218, 200, Kit.FeastCard), ("enhancement", 218, 200, Kit.ForgeCard), ("arena", 448, 148, Kit.DuelCard)];

    /// <summary>The ground of an event's stages, by the event's picture and its pattern.</summary>
    static Picture Floor(string number, string place, string member) =>
        Picture("UI/quest/textures/banner/event_stage/floor_" + number, 448, 104, (canvas, box) => Kit.FloorRow(canvas, box, place, member));

    static Picture Banner(string[] row)
    {
        // "448x80" becomes 448 and 80. A size that can't be split or parsed throws while All
        // builds its list, before this banner is painted.
        var size = row[1].Split('x').Select(int.Parse).ToArray();
        return new(row[0], size[0], size[1], Code.Interface, (canvas, box) => Kit.Banner(canvas, box, row[2], Word(row[3]), Word(row[4]), Word(row[5])), row);
    }

    /// <summary>
    /// Only a lone "-" means no word; underscores become spaces, so "a_b" reads "a b", and an empty
    /// text stays empty.
    /// </summary>
    static string? Word(string text) => text == "-" ? null : text.Replace('_', ' ');

    /// <summary>
    /// Ties these pictures to the Code.Interface folders; unlike Banner, it passes no table row
    /// along.
    /// </summary>
    static Picture Picture(string path, int width, int height, Action<SKCanvas, SKRect> draw) => new(path, width, height, Code.Interface, draw);
}
