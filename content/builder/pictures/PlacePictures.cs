/*
 * Lists the steps for backgrounds of 480 by 800 units, most of them a named place painted by
 * World, and for the texture of the range. Place turns a place's name into a drawing, and Picture
 * adds the common size and sources. The stage images take their numbers from the order of
 * Numbered, by day and again by night.
 */
using Builder.Interface;
using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>Backgrounds that fill the canvas.</summary>
static class PlacePictures
{
    const int Width = 480, Height = 800;

    /// <summary>Places by their number in content/master/places.yaml; from 11 on the same ones at night.</summary>
    public static readonly string[] Numbered = ["home", "meadow", "forest", "ruins", "inn", "summoning", "volcano", "chapter", "title"];

    /// <summary>
    /// By day the number is the position plus 1, by night plus 11: "volcano", at position 6,
    /// becomes stage_image_0007 and stage_image_0017. Only the first seven have a night, so
    /// "chapter" and "title" end at 0008 and 0009. Moving a name within Numbered changes which
    /// place a number shows.
    /// </summary>
    public static IEnumerable<Step> All =>
    [
        Place("UI/Home/Textures/home_bg", "home"),
        Place("UI/Home/Textures/home_bg_evening", "evening"),
        Place("UI/Gacha/Textures/gacha_bg", "summoning"),
        Picture("UI/Common/Textures/UIBG/sys_bg", (canvas, box) => Dimmed(canvas, box, "inn")),
        Place("UI/Quest/Textures/episode_map", "voyage"),
        Picture("UI/Textures/Gacha/GachaE_BG01", (canvas, box) => Beyond.Paint(canvas, box, "#141838", "#3a2f78", "#7a4a9c")),
        Picture("UI/Textures/Gacha/GachaE_BG02", (canvas, box) => Beyond.Paint(canvas, box, "#3a2f78", "#c2658c", "#ffd79a")),
        .. Numbered.Select((place, i) => Place($"UI/2ddemo/textures/background/stage_image_{i + 1:0000}", place)),
        .. Numbered.Take(7).Select((place, i) => Picture($"UI/2ddemo/textures/background/stage_image_{i + 11:0000}",
            place == "home" ? (canvas, box) => AtNight(canvas, box, place) : (canvas, box) => Night.Paint(canvas, place, box))),
        .. from place in (string[])["meadow", "forest", "ruins", "volcano"] select Place($"Map/Textures/{place}", place),
        .. from element in Enum.GetValues<Element>()
           select Picture($"UI/Unit/Textures/unit_bg_{(int)element:00}", (canvas, box) => Kit.UnitGround(canvas, box, Palette.Of(element))),
        new Picture("Map/Textures/range", 256, 256, Code.Scenery, RangeCells.Paint),
    ];

    static Picture Place(string path, string place) => Picture(path, (canvas, box) => World.Place(canvas, place, box));

    /// <summary>
    /// Within this class a bare call of Picture means this method, with its fixed size; "new
    /// Picture" means the type, as the square range texture needs.
    /// </summary>
    static Picture Picture(string path, Action<SKCanvas, SKRect> draw) => new(path, Width, Height, Code.Interface, draw);

    /// <summary>Behind lists and panels: the place stays to be felt, not read.</summary>
    static void Dimmed(SKCanvas canvas, SKRect box, string place)
    {
        World.Place(canvas, place, box);
        using var whole = Shapes.Round(box, 0);
        // The veil must come after the place to lie over it. Its alpha runs between 150 and 190 of
        // 255, so roughly a quarter to two fifths of the place still comes through.
        Brush.Fade(canvas, whole, Tones.NightDeep.WithAlpha(150), Tones.NightDeep.WithAlpha(190));
    }

    static void AtNight(SKCanvas canvas, SKRect box, string place)
    {
        if (place == "home")
        {
            // Home by night is the same painting as home_bg_evening.
            World.Place(canvas, "evening", box);
            return;
        }
        World.Place(canvas, place, box);
        using var whole = Shapes.Round(box, 0);
        Brush.Fade(canvas, whole, [Colours.Hex("#4a58a8"), Colours.Hex("#6a6cb4"), Colours.Hex("#545a9c")], null, SKBlendMode.Multiply);
    }
}
