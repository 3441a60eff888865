namespace Game.UI.Kit;

/// <summary>A row of lamps below a <see cref="PagedView"/>: one for each page, lit for the one in view. A tap on one leads there.</summary>
public sealed class PageLamps : Component
{
    LampRow row = null!;

    public PagedView View = null!;

    /// <summary>What every lamp is a copy of: a toggle.</summary>
    public SceneNode Lamp = null!;

    protected override void OnCreated()
    {
        row = Node.AddComponentWithCheck<LampRow>();
        row.Lamp = Lamp;
        View.Turned.Add(row.Light);
        row.Tapped.Add(page =>
        {
            // It is lit when its page has come.
            row.Light(View.PageInView);
            View.GoTo(page);
        });
    }

    protected override void FrameStep()
    {
        if (row.Count == View.Pages)
            return;
        row.Count = View.Pages;
        row.Light(View.PageInView);
    }
}
