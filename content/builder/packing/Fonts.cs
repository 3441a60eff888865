namespace Builder.Packing;

/// <summary>The letters of the game, at the paths where it looks for them.</summary>
sealed class Fonts : Step
{
    static readonly (string Path, string Weight, string Family)[] Files =
    [
        ("Font/Medium", Letters.Regular, "Sans"), ("Font/Bold", Letters.Bold, "Sans"), ("Font/Black", Letters.Black, "Sans"),
        ("UI/Common/Fonts/StoryFont", "600SemiBold", "Serif"),
    ];

    public override IReadOnlyList<string> Outputs => [.. Files.Select(font => $"builtin/{font.Path}.ttf")];

    /// <summary>The packages' versions stand for their files.</summary>
    public override IReadOnlyList<string> Sources => ["package-lock.json", "builder/packing"];

    public override void Make(Folders folders)
    {
        for (var i = 0; i < Files.Length; i++)
            File.Copy(Assets.FontFile(folders, Files[i].Weight, Files[i].Family), folders.Output(Outputs[i]), overwrite: true);
    }
}
