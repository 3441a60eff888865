/*
 * Copies in two passes that share the table of twins. CopyTree first builds the nodes and bare
 * components and notes the twin of each; CopySettings then fills in the components' settings
 * through Twin. The settings have to wait, since one may point to a node or component anywhere in
 * the tree, whose twin must exist by then.
 */
namespace Engine;

/// <summary>Copies a tree of nodes with the settings of their components; nothing of the copy is alive yet.</summary>
sealed class NodeCopier
{
    readonly Dictionary<EngineObject, EngineObject> twins = new(ReferenceEqualityComparer.Instance);
    readonly List<Component> models = [];

    public static SceneNode Copy(SceneNode root) => Copy(root, root).Copy;

    /// <summary>Also returns what became of one node or component of the tree.</summary>
    public static (SceneNode Copy, T Twin) Copy<T>(SceneNode root, T wanted) where T : EngineObject
    {
        var copier = new NodeCopier();
        var copy = copier.CopyTree(root);
        foreach (var component in copier.models)
            copier.CopySettings(component, copier.twins[component]);
        // Throws when the wanted object isn't in the tree or is a component already destroyed, as
        // neither has a twin.
        return (copy, (T)copier.twins[wanted]);
    }

    SceneNode CopyTree(SceneNode model)
    {
        var copy = new SceneNode(model.Name, isLive: false) { Layer = model.Layer, Active = model.Active };
        twins[model] = copy;
        CopyPlace(model.Transform, copy.Transform);
        foreach (var component in model.Components)
        {
            if (component.IsDestroyed)
                continue;
            // The new node isn't live, so adding the component doesn't refresh it and no hook
            // runs.
            twins[component] = copy.AddComponent(component.GetType());
            models.Add(component);
        }
        foreach (var child in model.Children)
            copy.AttachUnborn(CopyTree(child));
        return copy;
    }

    static void CopyPlace(Transform model, Transform copy)
    {
        if (model.Rect is { } rect)
            copy.AddRect().CopyFrom(rect);
        copy.CopyLocal(model);
    }

    void CopySettings(object model, object copy)
    {
        foreach (var setting in Settings.Of(model.GetType()).All)
            setting.Set(copy, Twin(setting.Get(model)));
    }

    /// <summary>What the copy holds in place of a value: its own twin of a node, component, list or record, else the same thing.</summary>
    object? Twin(object? value)
    {
        switch (value)
        {
            case null or string or ValueType:
                return value;
            case EngineObject thing:
                // A reference within the tree turns to the copy; one that leads outside it still
                // points to the same object as the model's.
                return twins.GetValueOrDefault(thing, thing);
            case Array array:
                var items = (Array)array.Clone();
                for (var i = 0; i < items.Length; i++)
                    items.SetValue(Twin(items.GetValue(i)), i);
                return items;
            case IList list when value.GetType().IsGenericType:
                // A list of its own keeps later additions to the copy's list out of the model's.
                var copy = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in list)
                    copy.Add(Twin(item));
                return copy;
            default:
                if (!value.GetType().IsDefined(typeof(TemplateRecordAttribute), inherit: true))
                    return value;
                // Records aren't noted among the twins, so one reached through two settings
                // becomes two.
                var record = Activator.CreateInstance(value.GetType())!;
                CopySettings(value, record);
                return record;
        }
    }
}
