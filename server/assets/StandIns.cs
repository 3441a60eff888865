using System.IO.Enumeration;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Server.Assets;

/// <summary>What serves in place of a resource that isn't drawn yet: patterns of paths, of which the first that fits counts.</summary>
public sealed partial class StandIns(string contentFolder)
{
    readonly Lazy<List<KeyValuePair<string, string>>> patterns = new(() => Read(Path.Combine(contentFolder, "defaults.json")));

    [GeneratedRegex(@"(\d{1,2})\D*$")]
    private static partial Regex LastDigits { get; }

    /// <summary>The stand-in's own path; absent when there is none.</summary>
    public string? Find(string path)
    {
        var name = path.ToLowerInvariant();
        var digits = LastDigits.Match(name).Groups[1].Value.PadLeft(2, '0');
        return patterns.Value.Find(pattern => FileSystemName.MatchesSimpleExpression(pattern.Key, name)).Value?.Replace("##", digits);
    }

    static List<KeyValuePair<string, string>> Read(string file) =>
        File.Exists(file) ? [.. JsonSerializer.Deserialize(File.ReadAllText(file), RecordJson.Default.DictionaryStringString)!] : [];
}
