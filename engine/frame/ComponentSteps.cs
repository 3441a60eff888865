namespace Engine;

/// <summary>Starts components and steps them: the part of the frame that belongs to the game's own code.</summary>
sealed class ComponentSteps
{
    readonly StepList fixedSteps = new(Hooks.FixedStep, static component => component.FixedStep());
    readonly StepList frameSteps = new(Hooks.FrameStep, static component => component.FrameStep());
    readonly StepList animationSteps = new(Hooks.AnimationStep, static component => component.AnimationStep());
    readonly StepList lateSteps = new(Hooks.LateStep, static component => component.LateStep());
    readonly Queue<Component> starting = new();

    /// <summary>Takes in a component that has just been switched on.</summary>
    public void Add(Component component)
    {
        animationSteps.Add(component);
        if (component.HasStarted)
            List(component);
        else if (component.Hooks != Hooks.None)
            starting.Enqueue(component);
    }

    /// <summary>Runs the start hooks that are due, also of components that start hooks add.</summary>
    public void RunStarts()
    {
        while (starting.TryDequeue(out var component))
        {
            if (component.HasStarted || !component.IsAwake)
                continue;
            component.HasStarted = true;
            Guard.Run(component, Begin);
            if (component.IsAwake)
                List(component);
        }
    }

    public void RunFixed() => fixedSteps.Run();

    public void RunFrame() => frameSteps.Run();

    public void RunAnimation() => animationSteps.Run();

    public void RunLate() => lateSteps.Run();

    void List(Component component)
    {
        fixedSteps.Add(component);
        frameSteps.Add(component);
        lateSteps.Add(component);
    }

    static void Begin(Component component)
    {
        component.Start();
        if ((component.Hooks & Hooks.StartSteps) != 0 && component.StartSteps() is { } steps)
            component.StartRoutine(steps);
    }
}
