namespace Engine;

/// <summary>
/// Makes nodes from a template file. It holds <c>node</c> elements with their place as attributes, and in them
/// <c>component</c> (settings as attributes), further nodes, and <c>include</c>, which puts another template's content
/// on this node. <c>set</c> changes a component that an included part brought, <c>at</c> a node below. A part declares
/// its <c>param</c>s, written "{name}", and the <c>slot</c> for what the include holds. Whatever is unknown is an
/// error that names file and line.
/// </summary>
sealed class TemplateReader
{
    /// <summary>Parts that include others many times, and those again, would never come to an end.</summary>
    const int MostParts = 50_000;

    readonly Resources resources;
    readonly SceneNode root;
    readonly List<Action> references = [];
    int parts;

    TemplateReader(Resources resources, SceneNode root) => (this.resources, this.root) = (resources, root);

    public static SceneNode Read(ResourceFile file)
    {
        var element = TemplateElement.Parse(file.File, file.ReadText());
        if (element.Name is not ("node" or "scene"))
            throw element.Fail($"a template begins with <node> or <scene>, not <{element.Name}>");
        return Read(element, file.Resources, element["name"] ?? file.Path[(file.Path.LastIndexOf('/') + 1)..]);
    }

    public static SceneNode Read(TemplateElement element, Resources resources, string name)
    {
        var root = new SceneNode(name, isLive: false);
        var reader = new TemplateReader(resources, root);
        reader.Fill(root, element, reader.OutermostScope(element));
        foreach (var connect in reader.references)
            connect();
        return root;
    }

    /// <summary>A template opened by itself shows its parameters' defaults.</summary>
    TemplateScope OutermostScope(TemplateElement element) =>
        new(element.Children.Where(child => child.Name == "param").ToDictionary(param => param["name"]!, param => param["default"] ?? ""), resources.Constants, [], null);

    void Fill(SceneNode node, TemplateElement element, TemplateScope scope)
    {
        NodeAttributes.Apply(node, element, Place(element, scope));
        Build(node, element.Children, scope);
    }

    /// <summary>The node's attributes; those of included parts serve where the node says nothing.</summary>
    Dictionary<string, string> Place(TemplateElement element, TemplateScope scope)
    {
        var place = new Dictionary<string, string>();
        foreach (var include in element.Children.Where(child => child.Name == "include"))
        {
            var part = LoadPart(include, scope);
            foreach (var (name, value) in Place(part, scope.Enter(part, include)))
                if (name != "name")
                    place[name] = value;
        }
        foreach (var (name, value) in element.Attributes)
            place[name] = scope.Fill(value);
        return place;
    }

    void Build(SceneNode node, IEnumerable<TemplateElement> elements, TemplateScope scope)
    {
        foreach (var element in elements)
            switch (element.Name)
            {
                case "node":
                    var child = new SceneNode(scope.Fill(element["name"] ?? "Node"), isLive: false);
                    node.AttachUnborn(child);
                    Fill(child, element, scope);
                    break;
                case "component":
                    var type = FindType(element, scope);
                    FillComponent(node.AddComponent(type), element, scope);
                    break;
                case "set":
                    var wanted = FindType(element, scope);
                    FillComponent(node.Components.FirstOrDefault(wanted.IsInstanceOfType)
                        ?? throw element.Fail($"{node.Path} has no {wanted.Name}"), element, scope);
                    break;
                case "at":
                    var path = scope.Fill(element["node"] ?? throw element.Fail("<at> needs a node"));
                    var place = Place(element, scope);
                    place.Remove("node");
                    var below = node.FindPath(path) ?? node.Find(path, includeInactive: true) ?? throw element.Fail($"{node.Path} has no node \"{path}\"");
                    NodeAttributes.Apply(below, element, place);
                    Build(below, element.Children, scope);
                    break;
                case "include":
                    Include(node, element, scope);
                    break;
                case "slot":
                    Build(node, scope.Slot, scope.Outer ?? scope);
                    break;
                case "param":
                    break;
                default:
                    throw element.Fail($"unknown element <{element.Name}>");
            }
    }

    void Include(SceneNode node, TemplateElement include, TemplateScope scope)
    {
        var part = LoadPart(include, scope);
        Build(node, part.Children, scope.Enter(part, include));
        if (include.Children.Count > 0 && !HasSlot(part))
            throw include.Fail($"{include["template"]} has no slot for what stands in this include");
    }

    static bool HasSlot(TemplateElement element) => element.Name == "slot" || element.Children.Exists(HasSlot);

    TemplateElement LoadPart(TemplateElement include, TemplateScope scope)
    {
        if (++parts > MostParts)
            throw include.Fail("too many parts stand in each other");
        var path = scope.Fill(include["template"] ?? throw include.Fail("<include> needs a template"));
        return resources.Load<TemplatePart>(path)?.Element ?? throw include.Fail($"template {path} can't be loaded");
    }

    static Type FindType(TemplateElement element, TemplateScope scope)
    {
        var name = scope.Fill(element["type"] ?? throw element.Fail($"<{element.Name}> needs a type"));
        return ComponentTypes.Find(name) ?? throw element.Fail($"unknown component \"{name}\"");
    }

    void FillComponent(Component component, TemplateElement element, TemplateScope scope)
    {
        var values = new TemplateValues(resources, component.Node, root, references, scope);
        values.Fill(component, element, except: "type");
    }
}

/// <summary>A template file as its elements, for templates that include it.</summary>
sealed class TemplatePart(TemplateElement element) : EngineObject
{
    public TemplateElement Element => element;

    public static TemplatePart Read(ResourceFile file) => new(TemplateElement.Parse(file.File, file.ReadText()));
}
