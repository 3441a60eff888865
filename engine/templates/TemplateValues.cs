/*
 * Fills the settings of a component, or of a record inside it, from one template element.
 * Attributes pass through Assign to Read, which picks a way to parse by the setting's type; child
 * elements pass through ReadNested, which builds lists and records and calls Fill again for each
 * record. References to nodes and components are only queued in the list shared with
 * TemplateReader, which runs them once the whole tree is built.
 */
using System.Globalization;

namespace Engine;

/// <summary>Turns the texts of a template into the values of a component's settings.</summary>
sealed class TemplateValues(Resources resources, SceneNode node, SceneNode root, List<Action> references, TemplateScope scope)
{
    /// <summary>
    /// Looked up by exact type, after references, resources, links and enums have had their turn. A
    /// reader reports bad text by throwing, and Read adds the setting's name and the place.
    /// </summary>
    static readonly Dictionary<Type, Func<string, object>> Readers = new()
    {
        [typeof(string)] = text => text.Replace("\\n", "\n"),
        [typeof(bool)] = text => NodeAttributes.ReadFlag(text),
        [typeof(int)] = text => int.Parse(text, CultureInfo.InvariantCulture),
        [typeof(long)] = text => long.Parse(text, CultureInfo.InvariantCulture),
        [typeof(float)] = text => float.Parse(text, CultureInfo.InvariantCulture),
        [typeof(double)] = text => double.Parse(text, CultureInfo.InvariantCulture),
        [typeof(Vector2)] = text => NodeAttributes.Read(text) is [var x, var y] ? new Vector2(x, y) : throw new FormatException(),
        [typeof(Vector3)] = text => NodeAttributes.Read(text) is [var x, var y, var z] ? new Vector3(x, y, z) : throw new FormatException(),
        [typeof(Vector4)] = text => NodeAttributes.Read(text) is [var x, var y, var z, var w] ? new Vector4(x, y, z, w) : throw new FormatException(),
        [typeof(Color)] = text => Color.TryParse(text, out var color) ? color : throw new FormatException(),
        [typeof(LayerMask)] = text => LayerMask.Of(text.Split(',', StringSplitOptions.TrimEntries)),
        [typeof(Curve)] = text => CurveSet.ReadCurve(text),
        [typeof(KeyedValue)] = text => KeyedValue.Parse(text) ?? throw new FormatException(),
        [typeof(Spread)] = text => Spread.Parse(text),
    };

    /// <summary>Fills settings from the element's attributes and, for records and lists of them, from its children.</summary>
    public void Fill(object target, TemplateElement element, string? except = null)
    {
        // Taken from the object's own class, so settings of derived classes are found too. The
        // attribute named by except is one the caller has used itself, such as a component's type.
        var settings = Settings.Of(target.GetType());
        foreach (var (name, text) in element.Attributes)
            if (name != except)
                Assign(target, Find(settings, name, target, element), scope.Fill(text), element);
        foreach (var child in element.Children)
        {
            // The child's name is the setting's name, and errors point to the child's own line.
            var setting = Find(settings, child.Name, target, child);
            setting.Set(target, ReadNested(setting.Type, child));
        }
    }

    static Setting Find(Settings settings, string name, object target, TemplateElement element) =>
        settings[name] ?? throw element.Fail($"{target.GetType().Name} has no setting \"{name}\"");

    void Assign(object target, Setting setting, string text, TemplateElement element)
    {
        if (ItemType(setting.Type) is { } itemType)
        {
            // Commas part the items, so a list of Vector2 is written "1 2, 3 4". Empty items are
            // dropped, and empty text gives an empty list.
            var parts = text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
            // The items are parsed only when MakeList walks them, inside the action; references in
            // a list are therefore looked up late as well.
            AssignLater(itemType, () => setting.Set(target, MakeList(setting.Type, itemType, parts.Select(part => Read(itemType, part, setting, element)))));
        }
        else
            AssignLater(setting.Type, () => setting.Set(target, Read(setting.Type, text, setting, element)));
    }

    /// <summary>References wait until the whole template stands; everything else is set at once.</summary>
    void AssignLater(Type type, Action assign)
    {
        // For a list this is the type of its items. A queued action holds its target, which works
        // for records because they are classes: the object filled later is the one already stored.
        if (IsReference(type))
            references.Add(assign);
        else
            assign();
    }

    /// <summary>
    /// The order of the checks matters. A SceneNode setting with "Door" searches the tree, while
    /// "template:Door" skips that search and goes on to the resource check.
    /// </summary>
    object? Read(Type type, string text, Setting setting, TemplateElement element)
    {
        try
        {
            if (IsReference(type) && !text.StartsWith("template:"))
                return FindReference(type, text) ?? throw element.Fail($"{setting.Name}: no {type.Name} at \"{text}\"");
            if (ResourceFormat.IsResource(type))
                return resources.Load(type, text.Replace("template:", "")) ?? throw element.Fail($"{setting.Name}: no {type.Name} \"{text}\"");
            if (type == typeof(TemplateLink))
                return resources.Exists(text) ? new TemplateLink(text) : throw element.Fail($"{setting.Name}: no template \"{text}\"");
            // An int? is read like an int.
            var plain = Nullable.GetUnderlyingType(type) ?? type;
            if (plain.IsEnum)
                return Enum.Parse(plain, text, ignoreCase: true);
            if (Readers.TryGetValue(plain, out var read))
                return read(text);
        }
        catch (Exception error) when (error is FormatException or ArgumentException or OverflowException)
        {
            // Covers malformed text, unknown enum names and numbers out of range. The
            // TemplateException thrown by Fail above isn't among the caught kinds, so its more
            // exact message gets through.
            throw element.Fail($"{setting.Name}=\"{text}\" is no {type.Name}");
        }
        throw element.Fail($"{setting.Name}: a template can't hold a {type.Name}");
    }

    object? FindReference(Type type, string text)
    {
        // Looks from the component's own node first, then from the template's root. The first node
        // found decides: if it lacks the wanted component, the result is null and the search
        // doesn't go on.
        var found = node.FindPath(text) ?? node.Find(text, includeInactive: true) ?? root.FindPath(text) ?? root.Find(text, includeInactive: true);
        return type == typeof(SceneNode) ? found : found?.Components.FirstOrDefault(type.IsInstanceOfType);
    }

    object ReadNested(Type type, TemplateElement element)
    {
        // Items are built by position, and their element names aren't looked at.
        if (ItemType(type) is { } itemType)
            return MakeList(type, itemType, element.Children.Select(item => ReadNested(itemType, item)));
        if (!type.IsDefined(typeof(TemplateRecordAttribute), inherit: true))
            throw element.Fail($"{type.Name} can't be written out in a template");
        // Needs a public constructor without parameters; the object is of exactly the declared
        // type.
        var record = Activator.CreateInstance(type)!;
        Fill(record, element);
        return record;
    }

    static object MakeList(Type type, Type itemType, IEnumerable<object?> items)
    {
        var all = items.ToArray();
        // An object array can't stand in for an int[], so the items are copied into an array of
        // the right type, which unboxes them. A List takes that array as its constructor's single
        // argument.
        var array = Array.CreateInstance(itemType, all.Length);
        Array.Copy(all, array, all.Length);
        return type.IsArray ? array : Activator.CreateInstance(type, array)!;
    }

    /// <summary>
    /// Null means a single value; collections other than arrays and List count as such.
    /// </summary>
    static Type? ItemType(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0]
        : null;

    /// <summary>
    /// An interface counts as a reference, answered by the first component that implements it.
    /// </summary>
    static bool IsReference(Type type) => type == typeof(SceneNode) || type.IsSubclassOf(typeof(Component)) || type.IsInterface;
}
