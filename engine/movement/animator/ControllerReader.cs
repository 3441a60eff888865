/*
 * Turns the elements of an animator file into the plans that the animator's layers run on.
 * ReadLayer reads the states first, each with its clip and ways, then checks that the targets
 * exist, and last reads the ways that lead from everywhere. Anything it can't accept throws
 * through the element concerned, so a plan that comes out has at least one state and no way into
 * nowhere.
 */
using System.Globalization;

namespace Engine;

/// <summary>Reads the layers, states and ways of an animator file.</summary>
sealed class ControllerReader(Resources resources)
{
    readonly ClipReader clips = new(resources.Constants);

    public AnimatorLayerPlan ReadLayer(TemplateElement element, string name)
    {
        // "layer" is let through because the root element is itself read as a layer and may hold
        // others beside its states.
        if (element.Children.Find(child => child.Name is not ("state" or "to" or "layer")) is { } unknown)
            throw unknown.Fail($"a layer has no <{unknown.Name}>");
        var states = element.Children.Where(child => child.Name == "state").Select(state => ReadState(state, name)).ToArray();
        if (states.Length == 0)
            throw element.Fail("a layer needs a state");
        // Covers the layer's own ways and those inside its states. AnimatorLayer.Take relies on
        // this: it enters the target without checking that it was found.
        foreach (var way in element.Children.Concat(element.Children.SelectMany(child => child.Name == "state" ? child.Children : [])))
            if (way.Name == "to" && !Array.Exists(states, state => state.Name == way["state"]))
                throw way.Fail($"there is no state \"{way["state"]}\"");
        var fromAnywhere = ReadWays(element);
        // Without conditions such a way would count as open at every step and pull the layer out
        // of any other state at once.
        if (Array.Exists(fromAnywhere, way => way.Conditions.Length == 0))
            throw element.Fail("a way from everywhere needs a trigger or a condition");
        return new AnimatorLayerPlan(name, states, fromAnywhere);
    }

    AnimatorStatePlan ReadState(TemplateElement element, string layer)
    {
        var name = element["name"] ?? throw element.Fail("<state> needs a name");
        return new AnimatorStatePlan(layer, name, ReadClip(element), ClipReader.Number(element, "speed", 1), ReadWays(element));
    }

    /// <summary>A state holds its movement itself, or names a clip of a clip file: "Common/Moves#PopIn".</summary>
    Clip ReadClip(TemplateElement element)
    {
        if (element["clip"] is not { } shared)
            return clips.Read(element);
        var hash = shared.IndexOf('#');
        // "Common/Moves#PopIn" loads "Common/Moves" and takes PopIn from it. A missing "#", file
        // or clip ends in the same failure.
        return hash > 0 && resources.Load<ClipSet>(shared[..hash]) is { } set && set[shared[(hash + 1)..]] is { } clip
            ? clip
            : throw element.Fail($"there is no clip \"{shared}\"");
    }

    /// <summary>
    /// Keeps the file's order, which matters: the first open way is taken.
    /// </summary>
    static AnimatorWay[] ReadWays(TemplateElement element) =>
        [.. element.Children.Where(child => child.Name == "to").Select(way => new AnimatorWay(way["state"] ?? throw way.Fail("<to> needs a state"), ReadConditions(way)))];

    static AnimatorCondition[] ReadConditions(TemplateElement way)
    {
        // A trigger holds by being set, so its comparison and value go unused.
        var triggers = Split(way["on"]).Select(name => new AnimatorCondition(name, IsTrigger: true, '!', 0));
        return [.. triggers, .. Split(way["if"]).Select(text => ReadCondition(text, way))];
    }

    /// <summary>Reads "open", "!open", "mood = 3", "mood &gt; 3".</summary>
    static AnimatorCondition ReadCondition(string text, TemplateElement way)
    {
        // A value never set reads as 0, so "!open" holds from the start.
        if (text.StartsWith('!'))
            return new AnimatorCondition(text[1..], IsTrigger: false, '=', 0);
        var sign = text.IndexOfAny(['=', '<', '>']);
        // A bare name holds for anything but 0; setting true stores 1.
        if (sign < 0)
            return new AnimatorCondition(text, IsTrigger: false, '!', 0);
        if (!float.TryParse(text[(sign + 1)..], CultureInfo.InvariantCulture, out var value))
            throw way.Fail($"\"{text}\" is no condition");
        return new AnimatorCondition(text[..sign].Trim(), IsTrigger: false, text[sign], value);
    }

    /// <summary>
    /// A missing attribute gives no conditions, which makes a state's way wait for its end.
    /// </summary>
    static string[] Split(string? text) => (text ?? "").Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
}
