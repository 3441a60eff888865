/*
 * Turns a pointer kind into calls on the components of one scene node. Callers first look upwards
 * from the hit node for one that takes part, then pass the result to Send, which tells that node
 * alone and doesn't climb further. Both steps use the same table, indexed by the number of the
 * PointerKind, so its rows must stay in the order of that enum.
 */
namespace Engine;

/// <summary>Finds who takes part in what a pointer does, and tells them.</summary>
static class PointerDispatch
{
    /// <summary>By kind: who handles it, and how they are called.</summary>
    static readonly (Func<Component, bool> Handles, Action<Component, PointerEvent> Call)[] Table = new (Func<Component, bool>, Action<Component, PointerEvent>)[]
    {
        (component => component is IPointerEnter, (component, pointer) => ((IPointerEnter)component).OnPointerEnter(pointer)),
        (component => component is IPointerExit, (component, pointer) => ((IPointerExit)component).OnPointerExit(pointer)),
        (component => component is IPointerDown, (component, pointer) => ((IPointerDown)component).OnPointerDown(pointer)),
        (component => component is IPointerUp, (component, pointer) => ((IPointerUp)component).OnPointerUp(pointer)),
        (component => component is IPointerClick, (component, pointer) => ((IPointerClick)component).OnPointerClick(pointer)),
        (component => component is IPotentialDrag, (component, pointer) => ((IPotentialDrag)component).OnPotentialDrag(pointer)),
        (component => component is IBeginDrag, (component, pointer) => ((IBeginDrag)component).OnBeginDrag(pointer)),
        (component => component is IDrag, (component, pointer) => ((IDrag)component).OnDrag(pointer)),
        (component => component is IEndDrag, (component, pointer) => ((IEndDrag)component).OnEndDrag(pointer)),
        (component => component is IDrop, (component, pointer) => ((IDrop)component).OnDrop(pointer)),
        (component => component is IWheel, (component, pointer) => ((IWheel)component).OnWheel(pointer)),
    };

    /// <summary>The nearest node, from here upwards, that handles this.</summary>
    public static SceneNode? FindHandler(SceneNode? from, PointerKind kind)
    {
        for (var node = from; node != null; node = node.Parent)
            if (Handles(node, kind))
                return node;
        return null;
    }

    /// <summary>
    /// One of the three kinds is enough, but PotentialDrag doesn't count: a child that handles only
    /// that is passed over for a parent that handles Drag.
    /// </summary>
    public static SceneNode? FindDragged(SceneNode? from)
    {
        for (var node = from; node != null; node = node.Parent)
            if (Handles(node, PointerKind.BeginDrag) || Handles(node, PointerKind.Drag) || Handles(node, PointerKind.EndDrag))
                return node;
        return null;
    }

    /// <summary>Tells the node's own components, its event list last.</summary>
    public static void Send(SceneNode? node, PointerKind kind, PointerEvent pointer)
    {
        // Callers hand over search results unchecked, so null simply means that nobody is told.
        if (node == null || node.Components.Count == 0)
            return;
        // Handlers may add or remove components while they run, so both loops go over this
        // snapshot.
        using var snapshot = node.SnapshotComponents();
        // IsAwake is read at each component's turn, so one that an earlier handler has put to
        // sleep is skipped.
        foreach (var component in snapshot.Items)
            if (component.IsAwake && Table[(int)kind].Handles(component))
                Guard.Run(component, (component, kind, pointer), static call => Table[(int)call.kind].Call(call.component, call.pointer));
        foreach (var component in snapshot.Items)
            if (component is EventTrigger { IsAwake: true } trigger && trigger.Handles(kind))
                trigger.Invoke(kind, pointer);
    }

    /// <summary>
    /// Asks the same as Send does, awake components and triggers with a matching entry, so a node
    /// found here has somebody to tell.
    /// </summary>
    static bool Handles(SceneNode node, PointerKind kind)
    {
        foreach (var component in node.Components)
            if (component.IsAwake && (Table[(int)kind].Handles(component) || component is EventTrigger trigger && trigger.Handles(kind)))
                return true;
        return false;
    }
}
