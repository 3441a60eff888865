namespace Game.Tools;

/// <summary>A page about something to be looked at: it stands above the rows, a drag takes it along, two fingers or the wheel bring it nearer.</summary>
public abstract class WatchPage(ToolGroup group, string title) : ToolPage(group, title)
{
    const float Smallest = 0.1f, Largest = 10;

    InputGesture gesture = null!;

    public sealed override string Frame => "Tools/Watch";

    /// <summary>Holds what is looked at.</summary>
    protected SceneNode View { get; private set; } = null!;

    protected override void Start()
    {
        View = Node.Find("View")!;
        gesture = new InputGesture { Order = 1000, IsGestureProcess = _ => true, OnGestureDrag = Move, OnGesturePinch = Scale };
        InputManager.Instance!.RegistGesture(gesture);
    }

    protected override void OnDestroyed() => InputManager.Instance?.UnregistGesture(gesture);

    void Move(GestureInfo info)
    {
        if (InputManager.Instance is { IsButtonDrag: true, GetTouchCount: < 2, IsPointerOverSceneNode: false })
            View.Rect!.Anchored += info.DeltaPosition * Canvas.Of(Node)!.Node.Rect!.Width / Live.Stage.Screen.Size.X;
    }

    void Scale(GestureInfo info) =>
        View.Transform.LocalScale = new Vector3(Math.Clamp(View.Transform.LocalScale.X + info.PinchScale - 1, Smallest, Largest));
}
