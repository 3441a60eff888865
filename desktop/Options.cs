/*
 * Turns the command line into a record of settings, with defaults for options that are absent.
 * Parse starts from those defaults and looks up each option in Table, whose row says whether a
 * value follows and how to apply it; Help prints the same rows. The Read methods check single
 * values and throw FormatException, which Parse rewords with the option's name and help. Player
 * and SavesFolder are worked out when they are read, so the order of the options doesn't matter to
 * them.
 */
using System.Globalization;
using System.Numerics;
using Server;

namespace Desktop;

/// <summary>What the command line says.</summary>
sealed record Options
{
    const string FirstScene = "Boot";
    const int LeastSide = 100, MostSide = 8192;
    const double Slowest = 0.1, Fastest = 100;

    /// <summary>
    /// Null until --player is given; until then Player derives its answer from the scene and the
    /// script.
    /// </summary>
    readonly NewPlayer? player;

    public string Scene { get; init; } = FirstScene;

    public string? Script { get; init; }

    public string? Pictures { get; init; }

    public bool IsHidden { get; init; }

    /// <summary>Without it the window opens as it was last.</summary>
    public Vector2? Size { get; init; }

    /// <summary>
    /// Create matters where the system's folder doesn't exist yet: without it .NET returns an empty
    /// path, and the saves would land below the working directory.
    /// </summary>
    public string DataFolder { get; init; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "KorvidTactics");

    /// <summary>Scripts and single scenes are for trying things out: unless they say so, they don't begin at the beginning.</summary>
    public NewPlayer Player
    {
        get => player ?? (Scene == FirstScene && Script == null ? NewPlayer.New : NewPlayer.Ready);
        init => player = value;
    }

    /// <summary>A server elsewhere; without one the game starts its own.</summary>
    public Uri? Server { get; init; }

    /// <summary>
    /// What the game itself keeps. Another server has players of its own, who must not take the place of the one at home; its
    /// port may be another one tomorrow.
    /// </summary>
    public string SavesFolder => Server is null ? DataFolder : Path.Combine(DataFolder, "servers", Uri.EscapeDataString(Server.Host));

    public double Speed { get; init; } = 1;

    public bool ShowsLog { get; init; }

    /// <summary>
    /// An empty Value marks a switch, after which Parse takes no further word. The row for --help
    /// is there for the listing: Program answers that option before it calls Parse.
    /// </summary>
    static readonly (string Name, string Value, string Help, Func<Options, string, Options> Apply)[] Table =
    [
        ("--scene", "NAME", "start in that scene", (options, value) => options with { Scene = value }),
        ("--script", "FILE", "play a text script against the real screens, then end", (options, value) => options with { Script = value }),
        ("--pictures", "FOLDER", "where the script's pictures go; without it, beside the script", (options, value) => options with { Pictures = value }),
        ("--hidden", "", "without a window, as fast as frames can be drawn", (options, _) => options with { IsHidden = true }),
        ("--size", "480x800", $"the window's size, each side from {LeastSide} to {MostSide}", (options, value) => options with { Size = ReadSize(value) }),
        ("--data", "FOLDER", "where saves, cached files and the local player live; a new folder is a new player", (options, value) => options with { DataFolder = value }),
        ("--player", "new|ready|master", "where a new player begins: on the first day, past it, as scripts and single scenes do, or with everybody", (options, value) => options with { Player = ReadPlayer(value) }),
        ("--server", "URL", "play on that server and start none", (options, value) => options with { Server = ReadAddress(value) }),
        ("--speed", "N", $"game time runs N times as fast, from {Slowest} to {Fastest}", (options, value) => options with { Speed = ReadSpeed(value) }),
        ("--log", "", "the last lines of the log lie over the game", (options, _) => options with { ShowsLog = true }),
        ("--help", "", "list these options", (options, _) => options),
    ];

    public static string Help => string.Join('\n', Table.Select(option => $"  {option.Name + " " + option.Value,-27}{option.Help}"));

    /// <exception cref="FormatException">An unknown option, or a value that can't be read.</exception>
    public static Options Parse(string[] words)
    {
        var options = new Options();
        for (var i = 0; i < words.Length; i++)
        {
            // Without a match this is the tuple's default, whose Name is null.
            var option = Array.Find(Table, entry => entry.Name == words[i]);
            if (option.Name is null)
                throw new FormatException($"There is no option {words[i]}.");
            // Moving i on here makes the loop pass over the value: for --speed 2, i goes from 0 to
            // 1 and the next turn begins at 2. A missing or empty value fails.
            var value = option.Value == "" ? "" : ++i < words.Length && words[i] != "" ? words[i] : throw new FormatException($"{option.Name} needs {option.Value}.");
            try
            {
                options = option.Apply(options, value);
            }
            catch (Exception error) when (error is FormatException or OverflowException)
            {
                // Overflow comes from numbers too large for an int, as in --size 99999999999x800.
                // A malformed URL ends here too, since UriFormatException is a FormatException.
                throw new FormatException($"{option.Name} {value} can't be used. {option.Name} {option.Value}: {option.Help}.");
            }
        }
        return options;
    }

    static Vector2 ReadSize(string text) =>
        text.Split('x') is [var width, var height] ? new Vector2(ReadSide(width), ReadSide(height)) : throw new FormatException();

    /// <summary>
    /// Both limits are allowed: 100 passes, 99 doesn't.
    /// </summary>
    static int ReadSide(string text) =>
        int.Parse(text, CultureInfo.InvariantCulture) is >= LeastSide and <= MostSide and var side ? side : throw new FormatException();

    /// <summary>
    /// NaN fails both comparisons, so it is refused like a speed out of range.
    /// </summary>
    static double ReadSpeed(string text) =>
        double.Parse(text, CultureInfo.InvariantCulture) is >= Slowest and <= Fastest and var speed ? speed : throw new FormatException();

    /// <summary>
    /// TryParse also accepts numbers, even those that belong to no member; IsDefined refuses these.
    /// </summary>
    static NewPlayer ReadPlayer(string text) =>
        Enum.TryParse<NewPlayer>(text, ignoreCase: true, out var player) && Enum.IsDefined(player) ? player : throw new FormatException();

    static Uri ReadAddress(string text) =>
        new Uri(text) is { Scheme: "http" or "https" } address ? address : throw new FormatException();
}
