using System.IO.Enumeration;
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
        var rules = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(source))!;
        var built = makers.SelectMany(step => step.Outputs).Select(file => file.Split('.')[0]).ToHashSet();
        Refuse("names what nothing makes", rules.Values.Where(resource => !built.Contains("builtin/" + resource.Replace("##", "00"))));
        Refuse("has patterns that come too late, behind wider ones", rules.Keys.Where((pattern, index) =>
            rules.Keys.Take(index).Any(earlier => FileSystemName.MatchesSimpleExpression(earlier, pattern))));
        File.Copy(source, folders.Output(Outputs[0]), overwrite: true);
    }

    void Refuse(string mistake, IEnumerable<string> entries)
    {
        if (entries.Any())
            throw new InvalidDataException($"content/{Sources[0]} {mistake}: {string.Join(", ", entries)}");
    }
}
