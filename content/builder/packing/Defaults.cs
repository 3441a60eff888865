using System.Text.Json;

namespace Builder.Packing;

/// <summary>
/// What serves where a resource is not drawn yet: patterns of paths in lower case with the resource that stands in, the
/// first match counts. "##" stands for the last two digits of the path that was asked for.
/// </summary>
sealed class Defaults(IEnumerable<Step> makers) : Step
{
    public override IReadOnlyList<string> Outputs => ["defaults.json"];

    public override IReadOnlyList<string> Sources => ["defaults.json", "builder/packing"];

    public override void Make(Folders folders)
    {
        var source = folders.Source(Sources[0]);
        var built = makers.SelectMany(step => step.Outputs).Select(file => file.Split('.')[0]).ToHashSet();
        var missing = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(source))!.Values
            .Where(resource => !built.Contains("builtin/" + resource.Replace("##", "00"))).ToArray();
        if (missing.Length > 0)
            throw new InvalidDataException($"content/{Sources[0]} names what nothing makes: {string.Join(", ", missing)}");
        File.Copy(source, folders.Output(Outputs[0]), overwrite: true);
    }
}
