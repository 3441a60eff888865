/*
 * Carries the text attributes of a template's node over to a SceneNode. Apply rejects unknown
 * names, then walks Table, whose entries parse one text each and set one aspect of the node. The
 * parsers report bad text by throwing, and Apply turns that into an error that names the element's
 * file and line. ReadFlag and Read also serve TemplateValues, so flags and number lists are
 * written alike in nodes and components.
 */
using System.Globalization;

namespace Engine;

/// <summary>
/// The attributes of a node in a template. <c>anchor</c>, <c>pivot</c>, <c>size</c> and <c>margins</c> (left, top,
/// right, bottom) make it a rectangle of the user interface; <c>at</c> is then counted from the anchor.
/// </summary>
static class NodeAttributes
{
    /// <summary>Anchors by name. The pivot lies on the same edge, so that <c>at</c> is the distance from it.</summary>
    static readonly Dictionary<string, (Vector2 Min, Vector2 Max)> Anchors = new()
    {
        ["top-left"] = (new(0, 1), new(0, 1)), ["top"] = (new(0.5f, 1), new(0.5f, 1)), ["top-right"] = (new(1, 1), new(1, 1)),
        ["left"] = (new(0, 0.5f), new(0, 0.5f)), ["center"] = (new(0.5f), new(0.5f)), ["right"] = (new(1, 0.5f), new(1, 0.5f)),
        ["bottom-left"] = (new(0, 0), new(0, 0)), ["bottom"] = (new(0.5f, 0), new(0.5f, 0)), ["bottom-right"] = (new(1, 0), new(1, 0)),
        ["stretch"] = (new(0, 0), new(1, 1)), ["stretch-top"] = (new(0, 1), new(1, 1)), ["stretch-middle"] = (new(0, 0.5f), new(1, 0.5f)),
        ["stretch-bottom"] = (new(0, 0), new(1, 0)), ["stretch-left"] = (new(0, 0), new(0, 1)),
        ["stretch-center"] = (new(0.5f, 0), new(0.5f, 1)), ["stretch-right"] = (new(1, 0), new(1, 1)),
    };

    /// <summary>In this order, since margins are counted from anchors and pivot.</summary>
    static readonly (string Name, Action<SceneNode, string> Apply)[] Table =
    [
        ("name", (node, value) => node.Name = value),
        ("active", (node, value) => node.Active = ReadFlag(value)),
        ("layer", (node, value) => node.Layer = Layers.Number(value)),
        ("anchor", SetAnchor),
        ("pivot", (node, value) => node.AddRect().Pivot = ReadPair(value)),
        ("size", (node, value) => node.AddRect().Extent = ReadPair(value)),
        ("margins", SetMargins),
        ("at", SetPlace),
        ("turn", (node, value) => node.Transform.LocalAngles = Read(value) is [var z] ? new Vector3(0, 0, z) : ReadTriple(value)),
        ("scale", (node, value) => node.Transform.LocalScale = Read(value) is [var all] ? new Vector3(all) : ReadTriple(value)),
    ];

    public static bool Has(string name) => Array.Exists(Table, entry => entry.Name == name);

    /// <summary>
    /// Expects values whose "{name}" parts are already filled in; the element is needed only to
    /// give errors their place.
    /// </summary>
    public static void Apply(SceneNode node, TemplateElement element, Dictionary<string, string> values)
    {
        // Checked before anything is set, so an unknown name leaves the node as it was.
        if (values.Keys.FirstOrDefault(name => !Has(name)) is { } unknown)
            throw element.Fail($"a node has no \"{unknown}\"");
        // Walking the table instead of the dictionary makes the order in the file irrelevant:
        // anchor sets its pivot first, and a pivot written beside it then replaces that one.
        foreach (var (name, apply) in Table)
            if (values.TryGetValue(name, out var value))
                try
                {
                    apply(node, value);
                }
                catch (Exception error) when (error is FormatException or ArgumentException or KeyNotFoundException)
                {
                    throw element.Fail($"{name}=\"{value}\" can't be read");
                }
    }

    /// <summary>
    /// Case counts: "Yes" is an error.
    /// </summary>
    public static bool ReadFlag(string text) => text switch
    {
        "yes" or "true" => true,
        "no" or "false" => false,
        _ => throw new FormatException("neither yes nor no"),
    };

    /// <summary>
    /// Repeated spaces are skipped, and blank text gives an empty array, so callers match on the
    /// count: turn takes "90" as (0, 0, 90), scale takes "2" for all axes.
    /// </summary>
    public static float[] Read(string text) =>
        Array.ConvertAll(text.Split(' ', StringSplitOptions.RemoveEmptyEntries), part => float.Parse(part, CultureInfo.InvariantCulture));

    static void SetAnchor(SceneNode node, string value)
    {
        var rect = node.AddRect();
        // The midpoint gives a pivot for stretched anchors too: "stretch-top" runs from (0, 1) to
        // (1, 1), so its pivot is (0.5, 1). Four plain numbers leave the pivot alone.
        if (Anchors.TryGetValue(value, out var known))
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (known.Min, known.Max, (known.Min + known.Max) / 2);
        else if (Read(value) is [var x1, var y1, var x2, var y2])
            (rect.AnchorMin, rect.AnchorMax) = (new Vector2(x1, y1), new Vector2(x2, y2));
        else
            throw new FormatException("neither a known anchor nor four numbers");
    }

    static void SetMargins(SceneNode node, string value)
    {
        var rect = node.AddRect();
        if (Read(value) is not [var left, var top, var right, var bottom])
            throw new FormatException("not four numbers");
        // Y grows upward, so right and top turn negative to point inward: "10 20 30 40" gives
        // OffsetMin (10, 40) and OffsetMax (-30, -20).
        rect.OffsetMin = new Vector2(left, bottom);
        rect.OffsetMax = new Vector2(-right, -top);
    }

    /// <summary>
    /// Runs after anchor, pivot, size and margins, since each of those gives the node the rectangle
    /// that decides how the place is meant.
    /// </summary>
    static void SetPlace(SceneNode node, string value)
    {
        var place = Read(value);
        var z = place.Length > 2 ? place[2] : 0;
        if (node.Rect is { } rect)
            rect.Anchored = new Vector2(place[0], place[1]);
        else
            node.Transform.LocalPosition = new Vector3(place[0], place[1], z);
        // A rectangle keeps its present depth unless a third number other than 0 is given.
        if (node.Rect is not null && z != 0)
            node.Transform.LocalPosition = node.Transform.LocalPosition with { Z = z };
    }

    static Vector2 ReadPair(string text) => Read(text) is [var x, var y] ? new Vector2(x, y) : throw new FormatException("not two numbers");

    static Vector3 ReadTriple(string text) => Read(text) is [var x, var y, var z] ? new Vector3(x, y, z) : throw new FormatException("not three numbers");
}
