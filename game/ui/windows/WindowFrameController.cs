namespace Game.UI;

/// <summary>Gives a window its size, together with the frame around it and the mask that holds what is in it.</summary>
public sealed class WindowFrameController : Component
{
    /// <summary>Width of the frame's edge on both sides together, which the mask leaves free.</summary>
    const float Edge = 4;

    public Image? FrameObj;
    public SceneNode? MaskObj;

    Vector2 rectSize;

    [Setting]
    public Vector2 RectSize
    {
        get => rectSize;
        set
        {
            rectSize = value;
            if (Node.IsLive)
                UpdateSizes();
        }
    }

    protected override void OnCreated() => UpdateSizes();

    void UpdateSizes()
    {
        Node.AddRect().Size = rectSize;
        if (FrameObj != null)
            FrameObj.Node.AddRect().Size = rectSize;
        if (MaskObj != null)
            MaskObj.AddRect().Size = rectSize - new Vector2(Edge);
    }
}
