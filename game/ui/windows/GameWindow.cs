namespace Game.UI;

/// <summary>
/// Base of the windows that open over a page. It grows into its place, closes softly and is gone then; the back key
/// closes it. A routine can wait for its end: <c>yield return window;</c>
/// </summary>
public abstract class GameWindow : BaseCanvas, IPending
{
    /// <summary>Leaves a window in the place in the drawing order that its template gives it.</summary>
    public const int TemplateOrder = -1;

    /// <summary>Until it begins to close.</summary>
    public bool IsOpen { get; private set; } = true;

    bool IPending.IsDone => !IsOpen;

    protected WindowMotion Motion => GetComponent<WindowMotion>()!;

    /// <summary>Can be called at any time, also before the window is there, and again.</summary>
    public void Close()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        Motion.CloseAndDestroy();
    }

    /// <summary>Opens a window from its template. It goes with its parent, or else with the scene.</summary>
    protected static T Open<T>(string template, SceneNode? parent = null, int order = TemplateOrder) where T : GameWindow
    {
        var window = Template.Create<T>(template, parent);
        if (order != TemplateOrder)
            window.SetSortingOrder(order);
        return window;
    }

    /// <summary>What the back key does while this is the foremost window.</summary>
    protected virtual void OnBack() => Close();

    protected override void OnCreated()
    {
        base.OnCreated();
        Motion.Back = OnBack;
    }

    protected override void OnDestroyed() => IsOpen = false;
}
