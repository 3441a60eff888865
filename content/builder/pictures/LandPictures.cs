using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>The battlefields: for each place its ground, the view around it, what stands there, and the template that puts them together.</summary>
static class LandPictures
{
    /// <summary>How much higher the number of a place at night is.</summary>
    const int Night = 10;

    /// <summary>By the places' numbers in content/master/places.yaml.</summary>
    static readonly (int Number, string Name, Land Land)[] Lands = [(2, "meadow", MeadowLand.Land), (3, "forest", ForestLand.Land), (4, "ruins", RuinsLand.Land), (7, "volcano", VolcanoLand.Land),
        (1, "home", HomeLand.Land), (5, "inn", InnLand.Land), (6, "summoning", SummoningLand.Land)];

    public static IEnumerable<Step> All => Lands.SelectMany(place => (Step[])
    [
        new Picture($"Map/Textures/{place.Name}-floor", (int)(Above.Reach * 2 * Above.Tile), (int)(Above.Reach * 2 * Above.Tile), Code.Scenery, (canvas, box) =>
        {
            canvas.Translate(box.MidX, box.MidY);
            place.Land.Floor(canvas);
        }),
        new Picture($"Map/Textures/{place.Name}-round", (int)Panorama.Width, (int)Panorama.Height, Code.Scenery, (canvas, _) => place.Land.Round(canvas)),
        new Atlas($"Map/Textures/{place.Name}-things", Code.Scenery, () => place.Land.Things.Select(Standing)),
        new LandTemplate(place.Number, place.Name, place.Land),
        new LandTemplate(place.Number + Night, place.Name, place.Land, isNight: true),
    ]);

    static Cut Standing(Thing thing) => new(thing.Name, thing.Width, thing.Height, (canvas, box) =>
    {
        canvas.Translate(box.MidX, box.Bottom - LandTemplate.Foot);
        thing.Draw(canvas);
    }, Room: 0);
}
