using System.Collections.Concurrent;
using System.Linq.Expressions;

namespace Engine;

/// <summary>
/// A value that clips move: a node's place, or a setting of one of its components. Whatever its type, it is read and
/// written as up to four numbers, without taking memory.
/// </summary>
sealed record ClipValue(Func<object, Vector4> Get, Action<object, Vector4> Set)
{
    static readonly Dictionary<string, ClipValue> OfNodes = new()
    {
        ["at"] = new(node => ReadPlace((SceneNode)node), (node, value) => WritePlace((SceneNode)node, value)),
        ["turn"] = new(node => new(Place(node).LocalAngles, 0), (node, value) => Place(node).LocalAngles = Three(value)),
        ["scale"] = new(node => new(Place(node).LocalScale, 0), (node, value) => Place(node).LocalScale = Three(value)),
        ["size"] = new(node => Two(((SceneNode)node).AddRect().Extent), (node, value) => ((SceneNode)node).AddRect().Extent = new(value.X, value.Y)),
        ["active"] = new(node => new(((SceneNode)node).Active ? 1 : 0), (node, value) => ((SceneNode)node).Active = value.X >= 0.5f),
    };

    /// <summary>How each type of setting becomes numbers and comes back from them.</summary>
    static readonly Dictionary<Type, (Delegate Read, Delegate Write)> Conversions = new()
    {
        [typeof(float)] = ((float value) => new Vector4(value), (Vector4 value) => value.X),
        [typeof(double)] = ((double value) => new Vector4((float)value), (Vector4 value) => (double)value.X),
        // A picture strip shows each of its frames equally long.
        [typeof(int)] = ((int value) => new Vector4(value), (Vector4 value) => (int)MathF.Floor(value.X + 0.001f)),
        [typeof(bool)] = ((bool value) => new Vector4(value ? 1 : 0), (Vector4 value) => value.X >= 0.5f),
        [typeof(Vector2)] = ((Vector2 value) => Two(value), (Vector4 value) => new Vector2(value.X, value.Y)),
        [typeof(Vector3)] = ((Vector3 value) => new Vector4(value, 0), (Vector4 value) => Three(value)),
        [typeof(Vector4)] = ((Vector4 value) => value, (Vector4 value) => value),
        [typeof(Color)] = ((Color value) => (Vector4)value, (Vector4 value) => (Color)value),
    };

    static readonly ConcurrentDictionary<(Type Type, string Name), ClipValue?> OfComponents = new();

    /// <summary>
    /// Finds whose value it is: the node's own, or the first component's that has a setting of this name.
    /// <c>alpha</c> is a component's Alpha or, without one, the alpha of its Color.
    /// </summary>
    public static (object Owner, ClipValue Value)? Find(SceneNode node, string name)
    {
        if (OfNodes.TryGetValue(name, out var own))
            return (node, own);
        if (name == "alpha")
            return FindSetting(node, "Alpha") ?? (FindSetting(node, "Color") is { } color ? (color.Owner, AlphaOf(color.Value)) : null);
        return FindSetting(node, name);
    }

    static (object Owner, ClipValue Value)? FindSetting(SceneNode node, string name)
    {
        foreach (var component in node.Components)
            if (OfComponents.GetOrAdd((component.GetType(), name), static key => Make(key.Type, key.Name)) is { } value)
                return (component, value);
        return null;
    }

    static ClipValue? Make(Type type, string name)
    {
        if (Settings.Of(type)[name] is not { } setting || !Conversions.TryGetValue(setting.Type, out var conversion))
            return null;
        var owner = Expression.Parameter(typeof(object));
        var value = Expression.Parameter(typeof(Vector4));
        var member = Expression.PropertyOrField(Expression.Convert(owner, type), name);
        return new ClipValue(
            Expression.Lambda<Func<object, Vector4>>(Expression.Invoke(Expression.Constant(conversion.Read), member), owner).Compile(),
            Expression.Lambda<Action<object, Vector4>>(Expression.Assign(member, Expression.Invoke(Expression.Constant(conversion.Write), value)), owner, value).Compile());
    }

    static ClipValue AlphaOf(ClipValue color) =>
        new(owner => new(color.Get(owner).W), (owner, value) => color.Set(owner, color.Get(owner) with { W = value.X }));

    static Vector4 ReadPlace(SceneNode node) => node.Rect is { } rect ? Two(rect.Anchored) : new Vector4(node.Transform.LocalPosition, 0);

    static void WritePlace(SceneNode node, Vector4 value)
    {
        if (node.Rect is { } rect)
            rect.Anchored = new Vector2(value.X, value.Y);
        else
            node.Transform.LocalPosition = Three(value);
    }

    static Transform Place(object node) => ((SceneNode)node).Transform;

    static Vector4 Two(Vector2 value) => new(value, 0, 0);

    static Vector3 Three(Vector4 value) => new(value.X, value.Y, value.Z);
}
