/*
 * Rewrites a film's scene as elements that the ordinary template and clip readers understand. Read
 * opens the shared clip and a root node, AddParts and MakeNode go down through the nested parts
 * and fill both, and only then are the template and the clips read. The list of clips is never
 * emptied, so a reader serves a single scene.
 */
namespace Engine;

/// <summary>Turns a scene of a film into a template and the clips that move it, and has those read.</summary>
sealed class FilmSceneReader(Resources resources, string folder)
{
    readonly List<TemplateElement> clips = [];

    public FilmScene Read(TemplateElement scene, float start)
    {
        // Has to come before AddParts, as ClipOf takes the first clip for parts without a round of
        // their own.
        clips.Add(scene.As("clip"));
        var root = scene.As("node", ("anchor", "stretch"), ("active", "no"));
        AddParts(root, scene, "");
        var template = TemplateReader.Read(root, resources, scene["name"] ?? "Scene");
        return new FilmScene(start, ClipReader.Number(scene, "seconds"), template, [.. clips.Select(new ClipReader(resources.Constants).Read)]);
    }

    void AddParts(TemplateElement node, TemplateElement holder, string path)
    {
        // An unnamed part is called after its kind and the number of children its node has so far,
        // which tells it from unnamed siblings.
        foreach (var part in holder.Children)
            if (!FilmReader.IsSound(part))
                node.Children.Add(MakeNode(part, part["name"] ?? $"{part.Name}{node.Children.Count}", path));
    }

    /// <summary>A node that includes the part, with all that stands in it.</summary>
    TemplateElement MakeNode(TemplateElement part, string name, string above)
    {
        // The part's attributes are shared out among three elements: the node places it, the
        // include fills in its parameters, and the movement goes into a clip, where it finds the
        // node by its path of names.
        var (node, include, movement) = (part.As("node", ("name", name)), part.As("include", ("template", $"{folder}/{part.Name}")), part.As("node", ("name", above + name)));
        var parameters = ParametersOf(part);
        // Parameters come first: a name that the part declares goes to the include even if its
        // value looks like movement.
        foreach (var attribute in part.Attributes)
            if (parameters.Contains(attribute.Name))
                include.Attributes.Add(attribute);
            else if (attribute.Name is not ("name" or "every"))
                (IsMovement(attribute) ? movement : node).Attributes.Add(attribute);
        ClipOf(part).Children.Add(movement);
        node.Children.Add(include);
        // Nested parts carry the path on, so b inside a is moved as a/b.
        AddParts(node, part, $"{above}{name}/");
        return node;
    }

    HashSet<string?> ParametersOf(TemplateElement part) =>
        resources.Load<TemplatePart>($"{folder}/{part.Name}") is { } template
            ? [.. template.Element.Children.Where(child => child.Name == "param").Select(parameter => parameter["name"])]
            : throw part.Fail($"there is no part {folder}/{part.Name}");

    /// <summary>
    /// A colon marks times, as in "0: 0 -50, 7: 0 50"; a plain value counts as movement only if
    /// nodes have no such attribute.
    /// </summary>
    static bool IsMovement((string Name, string Value) attribute) => attribute.Value.Contains(':') || !NodeAttributes.Has(attribute.Name);

    /// <summary>All that moves once shares the first clip; what goes round has a clip of its own.</summary>
    TemplateElement ClipOf(TemplateElement part)
    {
        // Only the part itself is asked: one nested in a part that goes round still moves once
        // unless it has its own every.
        if (part["every"] is not { } seconds)
            return clips[0];
        var round = part.As("clip", ("loop", "yes"), ("seconds", seconds));
        clips.Add(round);
        return round;
    }
}
