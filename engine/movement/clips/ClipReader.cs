using System.Globalization;

namespace Engine;

/// <summary>
/// Reads clips. Nodes stand in them as in a template, but each value is a run of keys, "time: value ease":
/// <c>&lt;node name="Window" scale="0: 0.8, 0.3: 1 out-back" alpha="0: 0, 0.1: 1" /&gt;</c>. Lower-case names are the
/// node's own values, others settings of its components. <c>call</c> runs a method at a time.
/// </summary>
sealed class ClipReader(IReadOnlyDictionary<string, string> constants)
{
    readonly TemplateScope scope = new(new Dictionary<string, string>(), constants, [], null);

    public Clip Read(TemplateElement element)
    {
        var tracks = new List<ClipTrack>();
        var calls = new List<ClipCall>();
        foreach (var child in element.Children)
            switch (child.Name)
            {
                case "node":
                    ReadNode(child, "", tracks);
                    break;
                case "call":
                    calls.Add(new ClipCall(Number(child, "at"), child["method"] ?? throw child.Fail("<call> needs a method"), child["with"]));
                    break;
                case "to":      // an animator's state is a clip with ways out
                    break;
                default:
                    throw child.Fail($"a clip has no <{child.Name}>");
            }
        var length = element["seconds"] is null ? LastMoment(tracks, calls) : Number(element, "seconds");
        return new Clip(element["name"] ?? "", length, element["loop"] == "yes", [.. tracks], [.. calls.OrderBy(call => call.Time)]);
    }

    public static float Number(TemplateElement element, string attribute, float fallback = 0)
    {
        if (element[attribute] is not { } text)
            return fallback;
        return float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw element.Fail($"{attribute}=\"{text}\" is no number");
    }

    void ReadNode(TemplateElement element, string above, List<ClipTrack> tracks)
    {
        var path = above + (element["name"] ?? throw element.Fail("<node> needs a name"));
        foreach (var (name, text) in element.Attributes)
            if (name != "name")
                tracks.Add(new ClipTrack(path, name, ReadWay(element, name, scope.Fill(text))));
        foreach (var child in element.Children)
            ReadNode(child, path + "/", tracks);
    }

    static KeyedValue ReadWay(TemplateElement element, string name, string text)
    {
        if (KeyedValue.Parse(text, isAngle: name == "turn") is { } way)
            return way;
        throw element.Fail($"{name}=\"{text}\" is no run of keys \"time: value ease\"");
    }

    static float LastMoment(List<ClipTrack> tracks, List<ClipCall> calls) =>
        Math.Max(tracks.Select(track => track.Way.Length).DefaultIfEmpty().Max(), calls.Select(call => call.Time).DefaultIfEmpty().Max());
}
