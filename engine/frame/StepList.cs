namespace Engine;

/// <summary>
/// The components that take part in one kind of step, in order of creation. Whoever joins during a round steps from
/// the next round on; whoever was switched off or destroyed is skipped at once.
/// </summary>
sealed class StepList(Hooks hook, Action<Component> step)
{
    static readonly Comparison<Component> ByCreation = (a, b) => a.CreationOrder.CompareTo(b.CreationOrder);

    readonly List<Component> members = [];
    readonly List<Component> joining = [];
    Predicate<Component>? leaves;

    public void Add(Component component)
    {
        if ((component.Hooks & hook) == 0 || (component.Listed & hook) != 0)
            return;
        component.Listed |= hook;
        joining.Add(component);
    }

    public void Run()
    {
        Join();
        var idle = 0;
        for (var i = 0; i < members.Count; i++)
        {
            var component = members[i];
            if (component.IsAwake)
                Guard.Run(component, step);
            else
                idle++;
        }
        if (idle > 0)
            members.RemoveAll(leaves ??= Leaves);
    }

    void Join()
    {
        if (joining.Count == 0)
            return;
        var inOrder = members.Count == 0 || members[^1].CreationOrder < joining[0].CreationOrder;
        for (var i = 1; inOrder && i < joining.Count; i++)
            inOrder = joining[i - 1].CreationOrder < joining[i].CreationOrder;
        members.AddRange(joining);
        joining.Clear();
        if (!inOrder)
            members.Sort(ByCreation);
    }

    bool Leaves(Component component)
    {
        if (component.IsAwake)
            return false;
        component.Listed &= ~hook;
        return true;
    }
}
