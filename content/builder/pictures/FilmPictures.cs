using Builder.Films;
using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>What films show besides the pictures that the game has anyway.</summary>
static class FilmPictures
{
    public static IEnumerable<Step> All =>
    [
        Picture("lamp-tower", 320, 620, canvas => LampTower.Paint(canvas, isLit: false)),
        Picture("lamp-tower-lit", 320, 620, canvas => LampTower.Paint(canvas, isLit: true)),
        Picture("lamp-beam", 500, 150, LampTower.Beam),
        Picture("night-sky", 480, 1000, Mist.Night),
        Picture("sky-lantern", 140, 140, canvas => Sky.Lantern(canvas, 140, 128, 36, glow: 0.8f)),
        Picture("guild-hill", 580, 300, Hill.Paint),
        .. Enumerable.Range(0, 3).Select(row => Picture($"mist{row + 1}", 720, 500, canvas => Mist.Bank(canvas, row, 1440))),
        Part("master", 300, 640, 150, 180, GuildMaster.Body),
        Part("master-arm", 190, 120, 156, 46, GuildMaster.Arm),
        Part("master-scarf", 160, 70, 12, 35, GuildMaster.ScarfEnd),
        Part("master-lantern", 120, 130, 60, 20, canvas => GuildMaster.Lantern(canvas, isLit: false)),
        Part("master-lantern-lit", 200, 200, 100, 60, canvas => GuildMaster.Lantern(canvas, isLit: true)),
        Part("master-raven", 170, 190, 84, 146, GuildMaster.Raven),
        new Atlas("Movie/Textures/messengers", Code.Films, () => Messenger, framesPerSecond: 12),
    ];

    /// <summary>A raven's wing beat in the light of the moon.</summary>
    static IEnumerable<Cut> Messenger => Enumerable.Range(0, 8).Select(i => new Cut($"messenger{i}", 180, 180, (canvas, box) =>
        Ravens.Flying(canvas, box.MidX, box.MidY + 18, 80, Colours.Hex("#1b2050"), Colours.Hex("#b4c4ff"), letter: true, beat: 0.25f + 0.75f * MathF.Cos(i * MathF.Tau / 8)), Room: 0));

    /// <summary>A part of a figure around its joint, which lies so far from the upper left.</summary>
    static Picture Part(string name, int width, int height, int x, int y, Action<SKCanvas> paint) =>
        new($"Movie/Textures/{name}", width, height, Code.Films, (canvas, _) =>
        {
            canvas.Translate(x, y);
            canvas.Scale(0.64f);
            paint(canvas);
        });

    /// <summary>Painted at twice the canvas's size, as places are.</summary>
    static Picture Picture(string name, int width, int height, Action<SKCanvas> paint) =>
        new($"Movie/Textures/{name}", width, height, Code.Films, (canvas, _) =>
        {
            canvas.Scale(0.5f);
            paint(canvas);
        });
}
