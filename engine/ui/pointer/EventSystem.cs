namespace Engine;

/// <summary>
/// Sends what fingers, mouse and wheel do to the nodes under them. It can be switched off as a whole; who switches off
/// with high priority is overruled only by high priority. Nothing is counted: the last call decides.
/// </summary>
public sealed class EventSystem
{
    readonly UserInterface userInterface;
    readonly DoubleTap lastTap;
    readonly Dictionary<int, PointerPress> presses = [];
    readonly List<SceneNode> top = [];
    readonly PointerEvent wheel = new();
    bool isHeldOff;

    internal EventSystem(UserInterface userInterface, Clock clock) => (this.userInterface, lastTap) = (userInterface, new DoubleTap(this, clock));

    public bool IsOn { get; private set; } = true;

    public void SwitchOn(bool highPriority = false)
    {
        if (isHeldOff && !highPriority)
            return;
        isHeldOff = false;
        IsOn = true;
    }

    /// <summary>Ends every press and every drag under way; none of them clicks.</summary>
    public void SwitchOff(bool highPriority = false)
    {
        isHeldOff |= highPriority;
        IsOn = false;
        EndPresses();
    }

    internal void EndPresses()
    {
        foreach (var press in presses.Values)
            press.Cancel();
    }

    /// <param name="isStray">It can pull something, but taps nothing.</param>
    internal void Press(int finger, Vector2 position, bool isStray)
    {
        if (!IsOn)
            return;
        if (!presses.TryGetValue(finger, out var press))
            presses[finger] = press = new PointerPress(this, finger);
        press.Begin(position, isStray);
    }

    internal void Move(int finger, Vector2 position) => presses.GetValueOrDefault(finger)?.Move(position);

    internal void Release(int finger, Vector2 position) => presses.GetValueOrDefault(finger)?.End(position);

    internal void Turn(Vector2 position, Vector2 notches)
    {
        if (!IsOn)
            return;
        (wheel.Position, wheel.Wheel, wheel.Hit) = (position, notches, TopAt(position));
        PointerDispatch.Send(PointerDispatch.FindHandler(wheel.Hit, PointerKind.Wheel), PointerKind.Wheel, wheel);
    }

    /// <summary>Whether a touch there now would be the second tap of a double one, on something that the first has just brought there.</summary>
    internal bool IsStray(Vector2 position) => lastTap.Misses(position);

    internal void NoteTap(Vector2 position, SceneNode? reached) => lastTap.Begin(position, reached);

    /// <summary>For a control that means something else from now on: the second tap of a double one isn't meant for that, either.</summary>
    public void EndDoubleTap() => lastTap.Renew();

    /// <summary>Taps a node as a finger would, whatever lies over it and also while input is switched off.</summary>
    public void Click(SceneNode node) => new PointerPress(this, finger: 0).Tap(node);

    /// <summary>All nodes under a screen point that take touches, topmost first.</summary>
    public List<SceneNode> FindAt(Vector2 screenPoint)
    {
        var found = new List<SceneNode>();
        userInterface.FindAt(screenPoint, found);
        return found;
    }

    /// <summary>Who would take a tap at a screen point.</summary>
    internal SceneNode? ReachedAt(Vector2 screenPoint)
    {
        var hit = TopAt(screenPoint);
        return PointerDispatch.FindHandler(hit, PointerKind.Click) ?? PointerDispatch.FindHandler(hit, PointerKind.Down);
    }

    /// <summary>The topmost node under a screen point that takes touches.</summary>
    public SceneNode? TopAt(Vector2 screenPoint)
    {
        userInterface.FindAt(screenPoint, top, most: 1);
        return top.Count > 0 ? top[0] : null;
    }
}
