namespace Builder;

/// <summary>A source that is loaded as it stands.</summary>
public sealed class FileCopy(string source, string output) : Step
{
    public override IReadOnlyList<string> Outputs => [output];

    public override IReadOnlyList<string> Sources => [source];

    public override void Make(Folders folders) => File.Copy(folders.Source(source), folders.Output(output), overwrite: true);

    /// <summary>Every file below a folder, at the same place below another one.</summary>
    public static IEnumerable<Step> Folder(Folders folders, string source, string output)
    {
        var root = folders.Source(source);
        if (!Directory.Exists(root))
            return [];
        return Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))
            .Select(file => new FileCopy($"{source}/{file}", $"{output}/{file}"));
    }
}
