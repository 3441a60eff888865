namespace Engine;

/// <summary>Searches below and above a node. Depth first, active nodes only unless asked.</summary>
public static class NodeSearch
{
    /// <summary>The first node of this name in the subtree, the node itself included unless told otherwise.</summary>
    public static SceneNode? Find(this SceneNode root, string name, bool includeInactive = false, bool includeRoot = true)
    {
        if (!includeInactive && !root.ActiveInHierarchy)
            return null;
        if (includeRoot && root.Name == name)
            return root;
        foreach (var child in root.Children)
            if (child.Find(name, includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>Follows direct children by name, "a/b/c", inactive ones too; ".." is the parent.</summary>
    public static SceneNode? FindPath(this SceneNode from, string path)
    {
        var node = from;
        foreach (var part in path.Split('/'))
        {
            node = part switch
            {
                "." => node,
                ".." => node.Parent,
                _ => node.Children.FirstOrDefault(child => child.Name == part),
            };
            if (node is null)
                return null;
        }
        return node;
    }

    /// <summary>The first component of a type or interface on the node or below it.</summary>
    public static T? GetInTree<T>(this SceneNode root, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !root.ActiveInHierarchy)
            return null;
        if (root.GetComponent<T>() is { } own)
            return own;
        foreach (var child in root.Children)
            if (child.GetInTree<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All components of a type or interface below the node and, unless told otherwise, on it.</summary>
    public static List<T> GetAllInTree<T>(this SceneNode root, bool includeInactive = false, bool includeRoot = true) where T : class
    {
        var found = new List<T>();
        root.GetAllInTree(found, includeInactive, includeRoot);
        return found;
    }

    /// <summary>Adds to a list that the caller keeps, for searches that run every frame.</summary>
    public static void GetAllInTree<T>(this SceneNode root, List<T> found, bool includeInactive = false, bool includeRoot = true) where T : class
    {
        if (!includeInactive && !root.ActiveInHierarchy)
            return;
        if (includeRoot)
            foreach (var component in root.Components)
                if (component is T wanted)
                    found.Add(wanted);
        foreach (var child in root.Children)
            child.GetAllInTree(found, includeInactive);
    }

    /// <summary>The nearest component of a type on the node or above it, whether active or not.</summary>
    public static T? GetUpward<T>(this SceneNode from) where T : class
    {
        for (var node = from; node is not null; node = node.Parent)
            if (node.GetComponent<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The node and all its descendants, depth first.</summary>
    public static IEnumerable<SceneNode> WithDescendants(this SceneNode root)
    {
        yield return root;
        foreach (var child in root.Children)
            foreach (var node in child.WithDescendants())
                yield return node;
    }
}
