namespace Game.UI.Screens.Title;

/// <summary>Lets something float: it goes back and forth around the place where it stands.</summary>
public sealed class Sway : Component
{
    /// <summary>How far it goes to each side.</summary>
    public Vector2 Way;

    /// <summary>How far it leans to each side, in degrees.</summary>
    public float Lean;

    /// <summary>Time of one way there and back.</summary>
    public float Seconds = 6;

    /// <summary>Where on its way it begins, 0 to 1, so that neighbours don't move alike.</summary>
    public float Begin;

    Vector2 middle;

    protected override void Start() => middle = Node.AddRect().Anchored;

    protected override void FrameStep()
    {
        var swing = (float)Math.Sin((Live.Clock.Time / Seconds + Begin) * Math.Tau);
        Node.AddRect().Anchored = middle + Way * swing;
        Transform.LocalAngles = new Vector3(0, 0, Lean * swing);
    }
}
