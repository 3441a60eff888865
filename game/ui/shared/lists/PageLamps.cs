using Korvid;

namespace Game.UI;

/// <summary>A row of lamps below a <see cref="PagedView"/>: one for each page, lit for the one in view. A tap on one leads there.</summary>
public sealed class PageLamps : Component
{
    readonly List<Toggle> lamps = [];

    public PagedView View = null!;

    /// <summary>What every lamp is a copy of: a toggle.</summary>
    public SceneNode Lamp = null!;

    protected override void OnCreated() => View.Turned.Add(Light);

    protected override void FrameStep()
    {
        if (lamps.Count != View.Pages)
            Build(View.Pages);
    }

    void Build(int count)
    {
        foreach (var lamp in lamps)
            lamp.Node.Destroy();
        lamps.Clear();
        for (var page = 0; page < count; page++)
            lamps.Add(MakeLamp(page));
        Light(View.PageInView);
    }

    Toggle MakeLamp(int page)
    {
        var lamp = Live.Instantiate(Lamp, Node)!.GetComponent<Toggle>()!;
        lamp.Node.AddComponentWithCheck<EventTrigger>().Add(PointerKind.Click, _ =>
        {
            // It is lit when its page has come.
            Light(View.PageInView);
            View.GoTo(page);
        });
        return lamp;
    }

    void Light(int page)
    {
        for (var i = 0; i < lamps.Count; i++)
            lamps[i].IsOn = i == page;
    }
}
