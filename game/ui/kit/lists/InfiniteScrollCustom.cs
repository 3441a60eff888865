namespace Game.UI.Kit;

/// <summary>
/// The list of every screen that shows many things: <c>Bind</c> says how a cell is filled, <c>Count</c> and <c>Reload</c>
/// with how many things. When it begins at its start, its lines rise into their places one after the other.
/// </summary>
public sealed class InfiniteScrollCustom : RecyclingList
{
    const float RiseSeconds = 0.18f;
    const float SecondsBetween = 0.03f;
    const float RiseWay = 16;

    readonly Dictionary<SceneNode, Vector2> corners = [];
    readonly List<SceneNode> rising = [];
    float seconds;

    protected override void Place(SceneNode cell, Vector2 corner)
    {
        corners[cell] = corner;
        base.Place(cell, corner);
    }

    protected override void OnReloaded(bool hasKeptPosition)
    {
        Settle();
        if (hasKeptPosition || IsEndless || Count == 0)
            return;
        seconds = 0;
        rising.AddRange(Shown.Select(shown => shown.Cell));
        Rise();
    }

    protected override void LateStep()
    {
        // A page that is still being prepared is not seen yet.
        if (rising.Count == 0 || Canvas.Of(Node) is { Enabled: false })
            return;
        seconds += Live.Clock.UnscaledDelta;
        Rise();
    }

    void Rise()
    {
        var start = corners[rising[0]];
        var isOver = true;
        foreach (var cell in rising)
        {
            var line = Scroll.Vertical ? corners[cell].Y - start.Y : corners[cell].X - start.X;
            var share = Math.Clamp((seconds - line / Pitch * SecondsBetween) / RiseSeconds, 0, 1);
            Show(cell, 1 - (1 - share) * (1 - share));
            isOver &= share == 1;
        }
        if (isOver)
            rising.Clear();
    }

    /// <summary>Everything where it belongs, at once.</summary>
    void Settle()
    {
        foreach (var cell in rising)
            Show(cell, 1);
        rising.Clear();
    }

    void Show(SceneNode cell, float share)
    {
        cell.AddComponentWithCheck<CanvasGroup>().Alpha = share;
        base.Place(cell, corners[cell] + new Vector2(0, (1 - share) * RiseWay));
    }
}
