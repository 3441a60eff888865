using System.Reflection;
using System.Text.RegularExpressions;
using Game.App;
using Game.Net.Api;

namespace Tests;

/// <summary>Reads the game's sources for mistakes that the compiler lets pass.</summary>
public sealed class SourceTests
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// A node or component that a class keeps in a field may have been destroyed since. It equals null then, which only
    /// <c>== null</c> and <c>!= null</c> know: write these in place of <c>?.</c>, <c>??</c>, <c>is null</c> and <c>is { }</c>.
    /// </summary>
    [Fact]
    public void Kept_nodes_and_components_are_tested_in_a_way_that_knows_the_dead()
    {
        var kept = typeof(SharedObject).Assembly.GetTypes().ToLookup(type => type.Name.Split('`')[0], FieldsThatMayDie);

        var careless = Directory.EnumerateFiles(FindSources(), "*.cs", SearchOption.AllDirectories).SelectMany(file => FindCareless(file, kept)).ToArray();

        Assert.True(careless.Length == 0, string.Join('\n', careless));
    }

    /// <summary>A battle's rules run without a picture, a clock, a file or a server, and draw from no dice but their own.</summary>
    [Fact]
    public void The_rules_of_a_battle_know_nothing_that_shows_or_keeps_it()
    {
        string[] rooms = ["", "data", "units", "map", "commands", "passives", "tactical", "ai", "states", "saves"];
        var foreign = new Regex(@"\b(SceneNode|Component|Live|Delay|SoundPlayer|AudioManager|TextManager|ResourceManager|ResourceLoader|nsRandom|LocalSaveDataManager|Random\.Shared|DateTime|Endpoint|ResponseHandling)\b");

        var careless = rooms.Select(room => Path.Combine(FindSources(), "battle", room)).Where(Directory.Exists)
            .SelectMany(room => Directory.EnumerateFiles(room, "*.cs"))
            .SelectMany(file => File.ReadLines(file)
                .Where(line => !line.TrimStart().StartsWith("//", StringComparison.Ordinal) && foreign.IsMatch(line))
                .Select(line => $"{Path.GetFileName(file)}: {line.Trim()}"))
            .ToArray();

        Assert.True(careless.Length == 0, string.Join('\n', careless));
    }

    /// <summary>So the house stays easy to find one's way in. What a room needs of one below moves up, and a class lies in one room.</summary>
    [Fact]
    public void A_room_uses_only_those_above_it()
    {
        var files = RoomSource.ReadAll(FindSources());
        var types = files.SelectMany(file => file.Types).ToLookup(type => type.Name, type => type.File);

        var misplaced = files.SelectMany(file => file.FindMisplaced(types)).ToArray();

        Assert.True(misplaced.Length == 0, string.Join('\n', misplaced));
    }

    /// <summary>Whoever reads an answer passes over what he doesn't know: a slip of the pen would only leave a place on a screen empty.</summary>
    [Fact]
    public void Screens_read_from_answers_only_what_the_server_names()
    {
        // This server asks for no reviews, closes no arena for its players, and has its lottery's words in the content.
        string[] others =
        [
            "open_review", "review_url", "waiting_arena_name", "waiting_arena_result", "system",
            "skip", "banner", "banner_text", "serif_intro", "serif_playing", "serif_finish",
        ];
        var named = Directory.EnumerateFiles(Path.Combine(FindSources(), "..", "server"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), @"\w+").Select(word => word.Value)).Concat(others).ToHashSet();

        var unknown = typeof(SharedObject).Assembly.GetTypes()
            .Where(type => type.Namespace?.StartsWith($"{typeof(ApiResponse).Namespace}.", StringComparison.Ordinal) == true && type.DeclaringType?.Name != "Request" && !type.IsEnum)
            .SelectMany(type => type.GetFields(Own & ~BindingFlags.Static & ~BindingFlags.NonPublic))
            .Where(field => !named.Contains(field.Name))
            .Select(field => $"{field.DeclaringType}: {field.Name}")
            .ToArray();

        Assert.True(unknown.Length == 0, string.Join('\n', unknown));
    }

    static IEnumerable<string> FindCareless(string file, ILookup<string, string[]> kept)
    {
        var text = File.ReadAllText(file);
        var names = Regex.Matches(text, @"\bclass (\w+)").SelectMany(found => kept[found.Groups[1].Value]).SelectMany(names => names).ToArray();
        if (names.Length == 0)
            return [];
        var careless = new Regex($@"^(?!\s*//).*(?<![\w.])({string.Join('|', names)})(\?[.\[]|\s*\?\?|\s+is\s+(not\s+)?(null|\{{))");
        return text.Split('\n')
            .Select((line, index) => (Text: line.Trim(), Place: $"{Path.GetFileName(file)}({index + 1})"))
            .Where(line => careless.IsMatch(line.Text))
            .Select(line => $"{line.Place}: {line.Text}");
    }

    /// <summary>Its own and those that it inherits; also those behind properties, whose names stand in angle brackets.</summary>
    static string[] FieldsThatMayDie(Type type)
    {
        var names = new HashSet<string>();
        for (var owner = type; owner != null && owner != typeof(object); owner = owner.BaseType)
            foreach (var field in owner.GetFields(Own).Where(field => typeof(EngineObject).IsAssignableFrom(field.FieldType)))
                names.Add(field.Name.TrimStart('<').Split('>')[0]);
        return [.. names];
    }

    static string FindSources()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "game", "Game.csproj")))
                return Path.Combine(folder.FullName, "game");
        throw new DirectoryNotFoundException("game");
    }
}
