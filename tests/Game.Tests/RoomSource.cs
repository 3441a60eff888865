using System.Text.RegularExpressions;

namespace Tests;

/// <summary>One of the game's files: the room it stands in, the types that it declares, and the names that it uses.</summary>
sealed class RoomSource
{
    /// <summary>The game's rooms, as its README has them.</summary>
    static readonly string[] Rooms =
    [
        "framework", "data", "http", "assets", "chara", "ui", "net", "ui/shared", "battle", "production", "battle/scene", "battle/ui",
        "story", "ui/screens", "tools", "app",
    ];

    readonly string code;
    readonly string space;
    readonly HashSet<string> seen;

    RoomSource(string game, string file)
    {
        Name = Path.GetRelativePath(game, file).Replace('\\', '/');
        Room = Array.IndexOf(Rooms, Rooms.Where(room => Name.StartsWith(room + "/", StringComparison.Ordinal)).MaxBy(room => room.Length));
        code = Regex.Replace(File.ReadAllText(file), """//.*|"(\\.|[^"\\\n])*" """.TrimEnd(), "");
        space = Regex.Match(code, @"^namespace ([\w.]+)", RegexOptions.Multiline).Groups[1].Value;
        seen = [.. Find(@"^using (?:static )?([\w.]+);"), .. Find(@"^global using ([\w.]+);", File.ReadAllText(Path.Combine(game, "GlobalUsings.cs"))), ""];
        for (var outer = space; outer.Length > 0; outer = outer[..Math.Max(outer.LastIndexOf('.'), 0)])
            seen.Add(outer);
    }

    public string Name { get; }

    int Room { get; }

    /// <summary>Of a screen: it leaves the others alone.</summary>
    string Feature => Rooms[Room] == "ui/screens" ? Name.Split('/')[2] : "";

    public static List<RoomSource> ReadAll(string game) =>
    [
        .. Rooms.Select(room => room.Split('/')[0]).Distinct()
            .SelectMany(folder => Directory.EnumerateFiles(Path.Combine(game, folder), "*.cs", SearchOption.AllDirectories))
            .Select(file => new RoomSource(game, file)),
    ];

    /// <summary>With their namespace; those inside other types are left out.</summary>
    public IEnumerable<(string Name, RoomSource File)> Types =>
        Find(@"^(?:\w+ )*(?:class|struct|interface|enum|record|delegate [\w<>?]+) (\w+)").Select(name => (name, this));

    /// <summary>What it uses of rooms that stand below its own, or of another screen.</summary>
    public IEnumerable<string> FindMisplaced(ILookup<string, RoomSource> types)
    {
        var own = Find(@"^\s+(?:\w+ )*(?:class|struct|interface|enum|record) (\w+)").ToHashSet();
        foreach (var name in Find(@"(?<![\w.])([A-Z]\w*)\b(?!\s*=[^=>])").Distinct().Where(name => !own.Contains(name)))
        {
            var found = types[name].Where(file => seen.Contains(file.space)).ToList();
            if (found.Count > 0 && found.TrueForAll(file => file.Room > Room || file.Room == Room && file.Feature != Feature))
                yield return $"{Name}: {name} stands in {found[0].Name}";
        }
    }

    IEnumerable<string> Find(string pattern, string? text = null) =>
        Regex.Matches(text ?? code, pattern, RegexOptions.Multiline).Select(found => found.Groups[1].Value);
}
