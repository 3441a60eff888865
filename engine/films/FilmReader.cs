namespace Engine;

/// <summary>
/// Reads films. A film holds scenes, one after the other unless a scene says <c>at</c>; later ones lie on top. In a scene
/// stand parts, which are templates in the film's folder of <c>parts</c>, for example
/// <c>&lt;picture of="Sky" size="480 900" at="0: 0 -50, 7: 0 50 linear" /&gt;</c>. What is no parameter of the part places
/// it as in a template or moves it as in a clip, by seconds from the scene's beginning; with <c>every</c> the movement
/// begins again after so many. <c>sound</c> is heard at its time.
/// </summary>
sealed class FilmReader
{
    readonly Resources resources;
    readonly string parts;
    readonly Vector2 size;

    FilmReader(Resources resources, TemplateElement film)
    {
        this.resources = resources;
        parts = film["parts"] ?? throw film.Fail("a film names the folder of its parts");
        size = new Vector2(ClipReader.Number(film, "width", 480), ClipReader.Number(film, "height", 800));
    }

    public static Film Read(ResourceFile file)
    {
        var element = TemplateElement.Parse(file.File, file.ReadText());
        if (element.Name != "film" || element.Children.Find(child => child.Name != "scene") is not null)
            throw element.Fail("a film file holds <film> with a <scene> each");
        return new FilmReader(file.Resources, element).Read(element);
    }

    Film Read(TemplateElement film)
    {
        var scenes = new List<FilmScene>();
        var sounds = new List<FilmSound>();
        foreach (var element in film.Children)
        {
            var start = ClipReader.Number(element, "at", scenes.LastOrDefault()?.End ?? 0);
            scenes.Add(ReadScene(element, start));
            sounds.AddRange(element.Children.Where(IsSound).Select(sound => ReadSound(sound, start)));
        }
        return new Film(size, [.. scenes], sounds);
    }

    static bool IsSound(TemplateElement element) => element.Name == "sound";

    FilmSound ReadSound(TemplateElement sound, float start)
    {
        var path = sound["of"] ?? throw sound.Fail("<sound> needs of=\"…\", its path");
        var clip = resources.Load<SoundClip>(path) ?? throw sound.Fail($"there is no sound {path}");
        return new FilmSound(start + ClipReader.Number(sound, "at"), clip, ClipReader.Number(sound, "volume", 1));
    }

    /// <summary>Writes the scene as a template and the clips that move it, and has those read.</summary>
    FilmScene ReadScene(TemplateElement scene, float start)
    {
        var (template, once) = (scene.As("node", ("anchor", "stretch"), ("active", "no")), scene.As("clip"));
        var clips = new List<TemplateElement> { once };
        AddParts(template, scene, "", once, clips);
        var reader = new ClipReader(resources.Constants);
        return new FilmScene(start, ClipReader.Number(scene, "seconds"), TemplateReader.Read(template, resources, scene["name"] ?? "Scene"), [.. clips.Select(reader.Read)]);
    }

    void AddParts(TemplateElement node, TemplateElement holder, string path, TemplateElement clip, List<TemplateElement> clips)
    {
        foreach (var part in holder.Children)
            if (!IsSound(part))
                node.Children.Add(MakeNode(part, $"{path}{part.Name}{node.Children.Count}", clip, clips));
    }

    TemplateElement MakeNode(TemplateElement part, string path, TemplateElement once, List<TemplateElement> clips)
    {
        var clip = once;
        if (part["every"] is { } seconds)
            clips.Add(clip = part.As("clip", ("loop", "yes"), ("seconds", seconds)));
        var template = $"{parts}/{part.Name}";
        var parameters = resources.Load<TemplatePart>(template)?.Element.Children.Where(child => child.Name == "param").Select(param => param["name"]).ToHashSet()
            ?? throw part.Fail($"there is no part {template}");
        var node = part.As("node", ("name", path[(path.LastIndexOf('/') + 1)..]));
        var (include, movement) = (part.As("include", ("template", template)), part.As("node", ("name", path)));
        foreach (var attribute in part.Attributes)
            if (attribute.Name != "every")
                (parameters.Contains(attribute.Name) ? include : IsMovement(attribute) ? movement : node).Attributes.Add(attribute);
        clip.Children.Add(movement);
        node.Children.Add(include);
        AddParts(node, part, path + "/", once, clips);
        return node;
    }

    static bool IsMovement((string Name, string Value) attribute) => attribute.Value.Contains(':') || !NodeAttributes.Has(attribute.Name);
}
