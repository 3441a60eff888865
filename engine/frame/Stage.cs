namespace Engine;

/// <summary>
/// One running engine: everything that lives, and the frame that moves it. A host with a window steps it by its own
/// clock; tests step it by hand.
/// </summary>
public class Stage : IDisposable
{
    static long lastOrder;

    readonly List<Action>[] phases = new List<Action>[Enum.GetValues<Phase>().Length];

    public Stage(IDevice device, params IResourceStore[] stores)
    {
        Live.Stage = this;
        for (var i = 0; i < phases.Length; i++)
            phases[i] = [];
        Device = device;
        Background = new Background();
        Resources = new Resources(Background, stores);
        Remains = new Remains(Clock);
        Routines = new RoutineRunner(Clock);
        Tweens = new Tweens(Clock);
        Scenes = new SceneChanger(this);
        Fonts = new FontSet(Resources);
        Interface = new UserInterface(this);
        Events = new EventSystem(Interface, Clock);
        Held = new InputState(this);
        Cameras.AddSource(Interface.Draw);
        During(Phase.Starts, Steps.RunStarts);
        During(Phase.FixedSteps, RunFixedSteps);
        During(Phase.Tweens, Tweens.Step);
        During(Phase.FrameSteps, Steps.RunFrame);
        During(Phase.Routines, Routines.Run);
        During(Phase.Animation, Steps.RunAnimation);
        During(Phase.LateSteps, Steps.RunLate);
        During(Phase.Cameras, Cameras.Draw);
        During(Phase.EndOfFrame, Routines.RunEndOfFrame);
        During(Phase.Remains, Remains.Clear);
        During(Phase.Remains, Scenes.Swap);
    }

    public Clock Clock { get; } = new();

    public IDevice Device { get; }

    /// <summary>Work on other threads, whose results come in at the start of a frame.</summary>
    public Background Background { get; }

    public Resources Resources { get; }

    public RoutineRunner Routines { get; }

    public Tweens Tweens { get; }

    public SceneChanger Scenes { get; }

    public FontSet Fonts { get; }

    public UserInterface Interface { get; }

    /// <summary>What pointers do to the user interface.</summary>
    public EventSystem Events { get; }

    public Screen Screen { get; } = new();

    public CameraList Cameras { get; } = new();

    /// <summary>Silent unless the host has opened a device.</summary>
    public Sound Sound { get; init; } = new(new SilentOutput());

    /// <summary>What the player does, as the window reports it.</summary>
    public InputQueue Input { get; } = new();

    /// <summary>What the player holds and does now, for whoever asks.</summary>
    public InputState Held { get; }

    /// <summary>The engine's own dice, for particles and shakes. The game has others, whose order of draws is part of its rules.</summary>
    public Random Chance { get; } = new();

    /// <summary>The window was minimised, or is back. The flag tells which.</summary>
    public event Action<bool>? Paused;

    /// <summary>The machine is short of memory: whoever can do without something lets go of it.</summary>
    public event Action? MemoryLow;

    /// <summary>The game is about to end: the last moment to save.</summary>
    public event Action? Quitting;

    internal NodeRegistry Nodes { get; } = new();

    internal ComponentSteps Steps { get; } = new();

    internal Remains Remains { get; }

    /// <summary>Runs a part of the engine in its phase of every frame, after those that registered before.</summary>
    public void During(Phase phase, Action step) => phases[(int)phase].Add(step);

    /// <summary>Runs one frame that took so many seconds.</summary>
    public void Step(double seconds)
    {
        Live.Stage = this;
        Clock.Advance(seconds);
        Sound.Advance(seconds);
        Background.HandIn();
        foreach (var steps in phases)
            foreach (var step in steps)
                step();
    }

    public void NotifyPaused(bool paused) => Guard.RunAll(Paused, paused);

    public void NotifyMemoryLow() => Guard.RunAll(MemoryLow);

    public void NotifyQuitting() => Guard.RunAll(Quitting);

    internal static long NextOrder() => Interlocked.Increment(ref lastOrder);

    void RunFixedSteps()
    {
        while (Clock.TakeFixedStep())
            Steps.RunFixed();
    }

    public virtual void Dispose()
    {
        Scenes.UnloadAll();
        Sound.Dispose();
        GC.SuppressFinalize(this);
    }
}
