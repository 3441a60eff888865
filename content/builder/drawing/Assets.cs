/*
 * Finds typefaces and icon outlines by name and keeps each one for later calls. A typeface is
 * opened from the path that FontFile builds and Places resolves. An icon goes through Outline,
 * which takes SVG path data from OwnIcons or, for names not listed there, from the JSON table of
 * the icon package. Icon and Font hand out the cached object itself, so a caller must neither
 * change nor dispose what it gets.
 */
using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Builder.Drawing;

/// <summary>Letters and icons out of the npm packages, and the icons of our own.</summary>
static partial class Assets
{
    static readonly Folders Places = Folders.Find();
    /// <summary>
    /// Read and parsed at the first look into the table, so a run that draws just our own icons
    /// never opens the file. The JsonDocument has to stay undisposed, because its elements read
    /// from its memory.
    /// </summary>
    static readonly Lazy<JsonElement> IconTable = new(() => JsonDocument.Parse(File.ReadAllBytes(Places.Package("@iconify-json/game-icons/icons.json"))).RootElement.GetProperty("icons"));
    /// <summary>
    /// When threads ask for the same new name at once, GetOrAdd may run Outline more than once but
    /// keeps a single result. That does no harm as long as Outline depends on nothing but the name.
    /// </summary>
    static readonly ConcurrentDictionary<string, SKPath> Icons = [];
    static readonly ConcurrentDictionary<string, SKTypeface> Fonts = [];

    public static SKTypeface Font(string weight) => Fonts.GetOrAdd(weight, _ => SKTypeface.FromFile(FontFile(Places, weight)));

    /// <summary>
    /// Weight "700Bold" with the default family gives noto-sans-tc/700Bold/NotoSansTC_700Bold.ttf:
    /// the family is in lower case in the folder and as given in the file name.
    /// </summary>
    public static string FontFile(Folders folders, string weight, string family = "Sans") =>
        folders.Package($"@expo-google-fonts/noto-{family.ToLowerInvariant()}-tc/{weight}/Noto{family}TC_{weight}.ttf");

    /// <summary>Signs that must stay plain at small sizes are our own.</summary>
    static readonly Dictionary<string, string> OwnIcons = new()
    {
        ["own-back"] = "M318 64L362 108L214 256L362 404L318 448Q304 456 292 446L116 274Q102 256 116 238L292 66Q304 56 318 64Z",
        ["own-forward"] = "M194 64L150 108L298 256L150 404L194 448Q208 456 220 446L396 274Q410 256 396 238L220 66Q208 56 194 64Z",
        ["own-up"] = "M448 318L404 362L256 214L108 362L64 318Q56 304 66 292L238 116Q256 102 274 116L446 292Q456 304 448 318Z",
        ["own-down"] = "M448 194L404 150L256 298L108 150L64 194Q56 208 66 220L238 396Q256 410 274 396L446 220Q456 208 448 194Z",
        ["own-close"] = "M128 60L256 188L384 60L452 128L324 256L452 384L384 452L256 324L128 452L60 384L188 256L60 128Z",
        ["own-check"] = "M60 268L128 200L208 280L388 100L456 168L208 416Z",
        ["own-compass"] = "M256 16A240 240 0 1 1 255.9 16ZM256 78A178 178 0 1 0 256.1 78ZM366 146L300 300L146 366L212 212ZM256 228A28 28 0 1 0 256.1 228Z",
        ["own-plus"] = "M206 60H306V206H452V306H306V452H206V306H60V206H206Z",
        ["own-minus"] = "M60 206H452V306H60Z",
        ["own-exclamation"] = "M206 40H306L292 330H220ZM256 370A52 52 0 1 0 256.1 370Z",
        ["own-sun"] = "M256 146A110 110 0 1 1 255.9 146ZM256 12L301 121L211 121ZM407 105L383 192L320 129ZM500 256L391 301L391 211ZM407 407L320 383L383 320ZM256 500L211 391L301 391ZM105 407L129 320L192 383ZM12 256L121 211L121 301ZM105 105L192 129L129 192Z",
        ["own-moon"] = "M318 36A224 224 0 1 0 476 322A186 186 0 1 1 318 36Z",
        ["own-bolt"] = "M312 12L92 284H232L190 500L424 206H276Z",
        ["own-pistol"] = "M55 45L107 58L129 111L343 164L380 107L431 133L402 183L444 214Q440 312 477 396Q471 450 426 459L364 452Q351 372 337 321Q306 378 250 362Q189 342 211 239L104 212L60 248L8 235ZM248 254Q233 316 261 325Q294 334 316 271Z",
        ["own-menu"] = "M72 96H440Q464 96 464 124Q464 152 440 152H72Q48 152 48 124Q48 96 72 96ZM72 228H440Q464 228 464 256Q464 284 440 284H72Q48 284 48 256Q48 228 72 228ZM72 360H440Q464 360 464 388Q464 416 440 416H72Q48 416 48 388Q48 360 72 360Z",
    };

    /// <summary>The outline of an icon in a square of 512 units.</summary>
    public static SKPath Icon(string name) => Icons.GetOrAdd(name, Outline);

    static SKPath Outline(string name)
    {
        // An icon from the package may consist of several path elements; they are appended to one
        // path, so that it can be filled, clipped or moved as a whole.
        using var whole = new SKPathBuilder();
        var own = OwnIcons.GetValueOrDefault(name);
        foreach (var part in own != null ? [own] : Borrowed(name))
            whole.AddPath(Shapes.Path(part), SKPathAddMode.Append);
        var path = whole.Detach();
        // Our own icons cut holes by nesting, whatever way the contours turn. In own-compass the
        // disc counts 1 (filled), the inner circle 2 (empty), the needle 3 (filled) and its hub 4
        // (empty). Borrowed icons need the winding rule, which is SVG's default.
        path.FillType = own != null ? SKPathFillType.EvenOdd : SKPathFillType.Winding;
        return path;
    }

    static IEnumerable<string> Borrowed(string name) =>
        IconTable.Value.TryGetProperty(name, out var icon)
            ? PathData().Matches(icon.GetProperty("body").GetString()!).Select(match => match.Groups[1].Value)
            : throw new ArgumentException($"There is no icon {name}.");

    /// <summary>
    /// The space before d keeps attributes that merely end in d, such as id, from matching. Group 1
    /// is the path data without its quotes.
    /// </summary>
    [GeneratedRegex("\\sd=\"([^\"]+)\"")]
    private static partial Regex PathData();
}
