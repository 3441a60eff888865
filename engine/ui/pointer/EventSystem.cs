namespace Engine;

/// <summary>
/// Sends what fingers, mouse and wheel do to the nodes under them. It can be switched off as a whole; who switches off
/// with high priority is overruled only by high priority. Nothing is counted: the last call decides.
/// </summary>
public sealed class EventSystem
{
    readonly UserInterface userInterface;
    readonly Dictionary<int, PointerPress> presses = [];
    readonly List<SceneNode> top = [];
    readonly PointerEvent wheel = new();
    bool isHeldOff;

    internal EventSystem(UserInterface userInterface) => this.userInterface = userInterface;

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

    internal void Press(int finger, Vector2 position)
    {
        if (!IsOn)
            return;
        if (!presses.TryGetValue(finger, out var press))
            presses[finger] = press = new PointerPress(this, finger);
        press.Begin(position);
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

    /// <summary>Taps a node as a finger would, whatever lies over it and also while input is switched off.</summary>
    public void Click(SceneNode node) => new PointerPress(this, finger: 0).Tap(node);

    /// <summary>All nodes under a screen point that take touches, topmost first.</summary>
    public List<SceneNode> FindAt(Vector2 screenPoint)
    {
        var found = new List<SceneNode>();
        userInterface.FindAt(screenPoint, found);
        return found;
    }

    /// <summary>The topmost node under a screen point that takes touches.</summary>
    public SceneNode? TopAt(Vector2 screenPoint)
    {
        userInterface.FindAt(screenPoint, top, most: 1);
        return top.Count > 0 ? top[0] : null;
    }
}
