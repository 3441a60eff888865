using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// How surfaces are drawn: a fragment shader in GLSL, with lines that say more: "#pragma blend Add", "#pragma queue 2450",
/// and "#pragma value _Glow 0.5" for a value that materials may change. "#pragma extra" is a value, too; while all of
/// these are 0, the shader is compiled with PLAIN defined and can leave out what they need. Without a main function it is
/// the common shader with other settings.
/// </summary>
public sealed partial class Shader : EngineObject
{
    /// <summary>Serves every surface that asks for nothing special.</summary>
    public static readonly Shader Common = new(ReadOwn("common.frag"), ReadOwn("common.frag"), [], []) { Name = "Common" };

    readonly Dictionary<string, Vector4> values;
    readonly HashSet<string> extras;

    public Shader(string text) : this(text, text.Contains("void main") ? text : Common.Text, Common.values, Common.extras) { }

    Shader(string settings, string text, Dictionary<string, Vector4> inherited, HashSet<string> inheritedExtras)
    {
        (Text, values, extras) = (text, new(inherited), new(inheritedExtras));
        foreach (Match line in Pragma.Matches(settings))
            Apply(line);
    }

    public string Text { get; }

    public BlendMode Blend { get; private set; }

    /// <summary>Within one sorting order, lower queues are drawn first.</summary>
    public int Queue { get; private set; } = 3000;

    /// <summary>What materials may set, with the values that count until they do.</summary>
    public IReadOnlyDictionary<string, Vector4> Values => values;

    /// <summary>Those of the values that cost something when they aren't 0.</summary>
    internal IReadOnlySet<string> Extras => extras;

    internal static string ReadOwn(string name)
    {
        using var reader = new StreamReader(typeof(Shader).Assembly.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }

    [GeneratedRegex(@"^[ \t]*#pragma[ \t]+(?<kind>blend|queue|value|extra)[ \t]+(?<name>\S+)[ \t]*(?<value>.*?)\s*$", RegexOptions.Multiline)]
    private static partial Regex Pragma { get; }

    void Apply(Match line)
    {
        var name = line.Groups["name"].Value;
        switch (line.Groups["kind"].Value)
        {
            case "blend":
                Blend = Enum.Parse<BlendMode>(name, ignoreCase: true);
                break;
            case "queue":
                Queue = int.Parse(name, System.Globalization.CultureInfo.InvariantCulture);
                break;
            case "extra":
                extras.Add(name);
                goto default;
            default:
                values[name] = Material.ReadValue(line.Groups["value"].Value) ?? throw new InvalidDataException($"{line.Value.Trim()}: this is no value.");
                break;
        }
    }
}
