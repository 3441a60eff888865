namespace Game.UI.Kit;

/// <summary>A row of lamps, one for each page of something. One is lit; a tap tells which one the player wants.</summary>
public sealed class LampRow : Component
{
    readonly List<Toggle> lamps = [];

    /// <summary>What every lamp is a copy of: a toggle.</summary>
    public SceneNode Lamp = null!;

    public Signal<int> Tapped { get; } = new();

    public int Count
    {
        get => lamps.Count;
        set
        {
            foreach (var lamp in lamps.Skip(value))
                lamp.Node.Destroy();
            if (value < lamps.Count)
                lamps.RemoveRange(value, lamps.Count - value);
            while (lamps.Count < value)
                lamps.Add(Make(lamps.Count));
        }
    }

    public void Light(int page)
    {
        for (var i = 0; i < lamps.Count; i++)
            lamps[i].IsOn = i == page;
    }

    Toggle Make(int page)
    {
        var lamp = Live.Instantiate(Lamp, Node)!.GetComponent<Toggle>()!;
        lamp.Node.AddComponentWithCheck<EventTrigger>().Add(PointerKind.Click, _ => Tapped.Invoke(page));
        return lamp;
    }
}
