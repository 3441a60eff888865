using System.Text.RegularExpressions;

namespace Tests;

/// <summary>One of the game's files: the room it stands in, the types that it declares, and the names that it uses.</summary>
sealed class RoomSource
{
    const string Features = "ui/screens/";

    readonly string code;
    readonly string folder;
    readonly string home;
    readonly string space;
    readonly HashSet<string> seen;

    RoomSource(string game, string file, string[] rooms)
    {
        Name = Path.GetRelativePath(game, file).Replace('\\', '/');
        folder = $"game.{Name[..Name.LastIndexOf('/')].Replace('/', '.')}.";
        // A new feature is no part of "ui/", which lies around all of them.
        var near = Name.StartsWith(Features, StringComparison.Ordinal) ? rooms.Where(room => room.StartsWith(Features, StringComparison.Ordinal)) : rooms;
        Room = Array.IndexOf(rooms, near.Where(room => Name.StartsWith(room, StringComparison.Ordinal)).MaxBy(room => room.Length));
        home = Room < 0 ? "" : $"game.{rooms[Room].Replace('/', '.')}";
        code = Regex.Replace(File.ReadAllText(file), """//.*|"(\\.|[^"\\\n])*" """.TrimEnd(), "");
        space = Regex.Match(code, @"^namespace ([\w.]+)", RegexOptions.Multiline).Groups[1].Value;
        seen = [.. Find(@"^using (?:static )?([\w.]+);"), .. Find(@"^global using ([\w.]+);", File.ReadAllText(Path.Combine(game, "GlobalUsings.cs"))), ""];
        for (var outer = space; outer.Length > 0; outer = outer[..Math.Max(outer.LastIndexOf('.'), 0)])
            seen.Add(outer);
    }

    public string Name { get; }

    /// <summary>Where its room stands in the order; -1 for a folder that the table doesn't name.</summary>
    int Room { get; }

    public static List<RoomSource> ReadAll(string game)
    {
        var rooms = ReadOrder(game);
        return Directory.EnumerateDirectories(game).Where(folder => Path.GetFileName(folder) is not ("bin" or "obj"))
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories))
            .Select(file => new RoomSource(game, file, rooms))
            .ToList();
    }

    /// <summary>With their namespace; those inside other types are left out.</summary>
    public IEnumerable<(string Name, RoomSource File)> Types =>
        Find(@"^(?:\w+ )*(?:class|struct|interface|enum|record|delegate [\w<>?]+) (\w+)").Select(name => (name, this));

    /// <summary>What it uses of rooms that stand below its own, and classes that lie in two rooms.</summary>
    public IEnumerable<string> FindMisplaced(ILookup<string, RoomSource> types)
    {
        if (Room < 0)
        {
            yield return $"{Name}: its folder has no row in game/README.md";
            yield break;
        }
        // A folder may have a namespace of its own within the room's.
        if (!$"{space}.".StartsWith(home, StringComparison.OrdinalIgnoreCase) || !folder.StartsWith($"{space}.", StringComparison.OrdinalIgnoreCase))
            yield return $"{Name}: its namespace is {space}, and not its room's";
        foreach (var (name, _) in Types)
            if (types[name].FirstOrDefault(part => part.space == space && part.Room > Room) is { } part)
                yield return $"{Name}: the rest of {name} stands in {part.Name}";

        // A member that isn't named as its type, a type inside this one, an alias.
        var own = Find(@"^ {4}(?!.*\b(?<type>\w+)\?? \k<type>\b)(?:[\w<>?\[\],.]+ )+(\w+)(?:<\w+>)?(?:\(| =|;|$)")
            .Concat(Find(@"^\s+(?:\w+ )*(?:class|struct|interface|enum|record) (\w+)")).Concat(Find(@"^using (\w+) =")).ToHashSet();
        foreach (var name in Find(@"(?<![\w.])([A-Z]\w*)\b(?!\s*=[^=>])").Distinct().Where(name => !own.Contains(name)))
        {
            var found = types[name].Where(file => seen.Contains(file.space)).ToList();
            if (found.Count > 0 && found.TrueForAll(file => file.Room > Room))
                yield return $"{Name}: {name} stands in {found[0].Name}";
        }
    }

    /// <summary>The table at the top of the game's README names the rooms in their order, those to come as well.</summary>
    static string[] ReadOrder(string game) =>
    [
        .. File.ReadLines(Path.Combine(game, "README.md")).Where(line => line.StartsWith("| `", StringComparison.Ordinal))
            .SelectMany(line => Regex.Matches(line.Split('|')[1], "`([a-z/]+/)`")).Select(room => room.Groups[1].Value),
    ];

    IEnumerable<string> Find(string pattern, string? text = null) =>
        Regex.Matches(text ?? code, pattern, RegexOptions.Multiline).Select(found => found.Groups[1].Value);
}
