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
                tracks.Add(new ClipTrack(path, name, ReadKeys(element, name, scope.Fill(text))));
        foreach (var child in element.Children)
            ReadNode(child, path + "/", tracks);
    }

    static ClipKey[] ReadKeys(TemplateElement element, string name, string text)
    {
        var keys = text.Split(',').Select(key => ReadKey(key, name)).ToArray();
        for (var i = 0; i < keys.Length; i++)
            if (keys[i] is null || i > 0 && keys[i]!.Value.Time < keys[i - 1]!.Value.Time)
                throw element.Fail($"{name}=\"{text}\" is no run of keys \"time: value ease\"");
        return [.. keys.Select(key => key!.Value)];
    }

    /// <summary>Reads "0.3: 1 out-back"; a value alone holds from the beginning.</summary>
    static ClipKey? ReadKey(string text, string name)
    {
        var colon = text.IndexOf(':');
        var time = 0f;
        if (colon >= 0 && !float.TryParse(text[..colon], CultureInfo.InvariantCulture, out time))
            return null;
        var words = text[(colon + 1)..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length > 1 && Ease.Find(words[^1]) is { } ease)
            words = words[..^1];
        else
            ease = Ease.Default;
        return ReadValue(words, name) is { } value ? new ClipKey(time, value, ease) : null;
    }

    static Vector4? ReadValue(string[] words, string name)
    {
        if (words is ["yes" or "no"])
            return new Vector4(words[0] == "yes" ? 1 : 0);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out numbers[i]))
                return words.Length == 1 && Color.TryParse(words[0], out var color) ? color : null;
        return (name, numbers) switch
        {
            ("turn", [var z]) => new Vector4(0, 0, z, 0),
            (_, [var all]) => new Vector4(all),
            (_, [var x, var y]) => new Vector4(x, y, 0, 0),
            (_, [var x, var y, var z]) => new Vector4(x, y, z, 0),
            (_, [var x, var y, var z, var w]) => new Vector4(x, y, z, w),
            _ => null,
        };
    }

    static float LastMoment(List<ClipTrack> tracks, List<ClipCall> calls) =>
        Math.Max(tracks.Select(track => track.Keys[^1].Time).DefaultIfEmpty().Max(), calls.Select(call => call.Time).DefaultIfEmpty().Max());
}
