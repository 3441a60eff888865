/*
 * Lists the stills that stories show: things in popups, the glances of heroes, great moments over
 * the full screen, and the rules for wiping it. Moment goes through Still, and Still through
 * Picture, each adding a part of the path. All of them share the same sources.
 */
using Builder.Characters;
using Builder.Films;

namespace Builder.Pictures;

/// <summary>What stories show besides places and people: things seen from near, great moments, and what wipes the screen.</summary>
static class StoryPictures
{
    const string Stills = "UI/2ddemo/textures/stillimage/", Rules = "UI/TransitionImage/Textures/";

    static readonly string[] Everything = [.. Code.Films, "builder/interface"];

    /// <summary>Things that lie on a table: name, icon, colour.</summary>
    static readonly (string Name, string Icon, string Colour)[] Things =
    [
        ("scissors", "scissors", "#c4cede"), ("note", "scroll-unfurled", "#f4e2bf"), ("roster", "notebook", "#d9a860"), ("soup", "bubbling-bowl", "#f0a05a"),
        ("bell", "ringing-bell", "#f0b64a"), ("lantern", "old-lantern", "#ffcb5a"), ("turnip", "beet", "#e88aa0"), ("map", "treasure-map", "#f0d49a"),
    ];

    /// <summary>
    /// The letter has a painter of its own, while the entries of Things share one that takes an
    /// icon and a colour. Cut-ins follow the cast: whoever Figures counts as a person gets one,
    /// named by the id, without an entry here.
    /// </summary>
    public static IEnumerable<Step> All =>
    [
        Still("popup/letter", 376, 268, Moments.Letter),
        .. from thing in Things select Still($"popup/{thing.Name}", 376, 268, (canvas, box) => Moments.Thing(canvas, box, thing.Icon, thing.Colour)),
        .. from hero in Figures.Cast where Figures.IsPerson(hero.Id)
           select Still($"cutin/{hero.Id}", 480, 176, (canvas, box) => Moments.Glance(canvas, box, hero.Id, Mood.Angry)),
        Moment("light", canvas => Moments.Tower(canvas, isLit: true)),
        Moment("dark", canvas => Moments.Tower(canvas, isLit: false)),
        Moment("islands", Moments.Islands),
        Moment("colossus", Moments.Colossus),
        Moment("reunion", Moments.Reunion),
        Moment("chosen", Moments.Chosen),
        Moment("evening", Moments.Evening),
        new Picture(Rules + "rule-wing", 240, 400, Everything, Rule.Wing),
        new Picture(Rules + "rule-mist", 240, 400, Everything, Rule.Mist),
        new Picture(Rules + "rule-swirl", 240, 400, Everything, Rule.Swirl),
    ];

    /// <summary>
    /// The name may hold folders: "popup/bell" ends up below Stills in popup.
    /// </summary>
    static Picture Still(string name, int width, int height, Action<SKCanvas, SKRect> draw) => new(Stills + name, width, height, Everything, draw);

    /// <summary>
    /// Moments get no box, so their painters have to know the canvas's size themselves; the box is
    /// dropped here.
    /// </summary>
    static Picture Moment(string name, Action<SKCanvas> draw) => Still("fullscreen/" + name, 480, 800, (canvas, _) => draw(canvas));
}
