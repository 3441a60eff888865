using Builder.Interface;
using Builder.Scenery;

namespace Builder.Pictures;

/// <summary>
/// The title picture in layers that can move, each of the canvas's size or wider, and the logo in parts that share one
/// middle.
/// </summary>
static class TitlePictures
{
    const int Width = 480, Height = 800, DriftingWidth = 720;

    public static IEnumerable<Step> All =>
    [
        Layer("sky", Width, 0, Height, Title.Air),
        Layer("sun", 320, 310, 270, Title.Sun),
        Layer("far", Width, 320, 420, Title.Far),
        Layer("island", Width, 200, 480, Title.Island),
        .. Enumerable.Range(0, Title.CloudRows.Length).Select(row =>
            Layer($"clouds{row + 1}", DriftingWidth, CloudTop(row), Height - CloudTop(row), canvas => Title.Clouds(canvas, row, DriftingWidth * 2))),
        Layer("depth", 16, 650, 150, Title.Depth),
        new Atlas("UI/Title/Textures/things", Code.Scenery, () => Things, framesPerSecond: 12),
        new Atlas("UI/Common/Atlas/LogoAtlas", Code.Interface, () => Logo),
        new Picture("UI/Logo/Textures/emblem", 320, 240, Code.Interface, (canvas, box) => Kit.Emblem(canvas, new(box.MidX, box.MidY), 256)),
        new Picture("Desktop/Start", Width, 40, Code.Interface, (canvas, box) => StartWord(canvas, box)),
        new Picture("Desktop/Icon", 128, 128, Code.Interface, (canvas, box) => Kit.WindowIcon(canvas, box)),
    ];

    /// <summary>What is to be seen while the game is still making its services.</summary>
    static void StartWord(SKCanvas canvas, SKRect box)
    {
        canvas.Clear(Tones.NightDeep);
        Letters.Draw(canvas, "準備中…", box.MidX, box.MidY, 16, Tones.TextOnNightQuiet, SKTextAlign.Center, Letters.Black);
    }

    static int CloudTop(int row) => (int)(Title.CloudRows[row].Bottom - Title.CloudRows[row].Height * 1.5f) / 2;

    /// <summary>A strip of the picture from a height on. Places are painted at twice the canvas's size.</summary>
    static Picture Layer(string name, int width, int top, int height, Action<SKCanvas> paint) =>
        new($"UI/Title/Textures/{name}", width, height, Code.Scenery, (canvas, _) =>
        {
            canvas.Translate(0, -top);
            canvas.Scale(0.5f);
            paint(canvas);
        });

    /// <summary>A lantern, and a raven's wing beat.</summary>
    static Cut[] Things =>
    [
        new("lantern", 64, 72, (canvas, box) => Sky.Lantern(canvas, box.MidX, box.MidY - 8, 20, glow: 0)),
        .. Enumerable.Range(0, 8).Select(i => new Cut($"raven{i}", 72, 72, (canvas, box) =>
            Ravens.Flying(canvas, box.MidX, box.MidY + 8, 32, Colours.Hex("#232048"), Colours.Hex("#ffb07a"), letter: true, beat: 0.25f + 0.75f * MathF.Cos(i * MathF.Tau / 8)))),
    ];

    static Cut[] Logo => [Part("logo", Kit.Logo), Part("raven", Kit.LogoRaven), Part("korvid", Kit.LogoName), Part("tactics", Kit.LogoKind)];

    static Cut Part(string name, Action<SKCanvas> draw) =>
        new(name, 440, 290, (canvas, box) => Kit.InLogo(canvas, new(box.MidX, box.MidY + 24), 380, () => draw(canvas)), Room: 0);
}
