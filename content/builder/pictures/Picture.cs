namespace Builder.Pictures;

/// <summary>
/// One picture at a resource path. Sizes are canvas units, of which each becomes two pixels; the drawing fills the
/// rectangle that it is given. Words from a table are what else it depends on.
/// </summary>
sealed class Picture(string path, int width, int height, string[] code, Action<SKCanvas, SKRect> draw, params string[] words) : Step
{
    const int Scale = 2;

    public override IReadOnlyList<string> Outputs => [$"builtin/{path}.png"];

    public override IReadOnlyList<string> Sources => code;

    public override string Settings => string.Join(' ', words);

    public override void Make(Folders folders) =>
        File.WriteAllBytes(folders.Output(Outputs[0]), Png.Draw(width * Scale, height * Scale, canvas =>
        {
            canvas.Scale(Scale);
            draw(canvas, new(0, 0, width, height));
        }));
}
