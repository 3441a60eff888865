namespace Engine;

/// <summary>Changes how everything below its node is drawn and touched.</summary>
public abstract class Surround : Component
{
    /// <summary>What it does together with those around it; kept, so that graphics notice only true changes.</summary>
    internal UiScope? Scope { get; set; }

    protected internal override void OnEnabled() => Live.Stage.Interface.NoteChange();

    protected internal override void OnDisabled() => Live.Stage.Interface.NoteChange();
}

/// <summary>Fades everything on and below its node, and can let touches through it.</summary>
public sealed class CanvasGroup : Surround
{
    [Setting]
    public float Alpha { get; set; } = 1;

    /// <summary>Without it, touches reach what lies behind the whole group.</summary>
    [Setting]
    public bool TakesTouches { get; set; } = true;
}

/// <summary>Shows of everything below its node only what lies inside its rectangle; the rest takes no touches either.</summary>
public sealed class Mask : Surround;
