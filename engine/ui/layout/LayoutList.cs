/*
 * Holds the layout steps that are enabled and runs the awake ones in order of creation, once in
 * each layout phase.
 */
namespace Engine;

/// <summary>The layouts that are switched on, parents first.</summary>
sealed class LayoutList
{
    readonly List<LayoutStep> steps = [];
    bool isSorted = true;

    public void Add(LayoutStep step)
    {
        // Sorting waits until Run, and is needed only if a step joins behind a later-created one.
        isSorted &= steps.Count == 0 || steps[^1].CreationOrder < step.CreationOrder;
        steps.Add(step);
    }

    public void Remove(LayoutStep step) => steps.Remove(step);

    public void Run()
    {
        if (steps.Count == 0)
            return;
        if (!isSorted)
            steps.Sort(static (a, b) => a.CreationOrder.CompareTo(b.CreationOrder));
        isSorted = true;
        // A step may leave the list while it runs, as a layout with Once does.
        using var snapshot = Snapshot<LayoutStep>.Of(steps);
        foreach (var step in snapshot.Items)
            if (step.IsAwake)
                Guard.Run(step, static component => ((LayoutStep)component).Run());
    }
}
