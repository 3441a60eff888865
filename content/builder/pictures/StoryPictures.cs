using Builder.Films;

namespace Builder.Pictures;

/// <summary>What stories show besides places and people: things seen from near, great moments, and what wipes the screen.</summary>
static class StoryPictures
{
    const string Stills = "UI/2ddemo/textures/stillimage/", Rules = "UI/TransitionImage/Textures/";

    static readonly string[] Everything = [.. Code.Films, "builder/interface"];

    public static IEnumerable<Step> All =>
    [
        new Picture(Stills + "popup/letter", 376, 268, Everything, Moments.Letter),
        new Picture(Stills + "fullscreen/light", 480, 800, Everything, Moments.Light),
        new Picture(Stills + "cutin/5001", 480, 176, Everything, (canvas, box) => Moments.Glance(canvas, box, "5001", Mood.Angry)),
        new Picture(Rules + "rule-wing", 240, 400, Everything, Rule.Wing),
        new Picture(Rules + "rule-mist", 240, 400, Everything, Rule.Mist),
        new Picture(Rules + "rule-swirl", 240, 400, Everything, Rule.Swirl),
    ];
}
