namespace Game.UI.Kit;

/// <summary>
/// Leafs through things that follow one another in a circle: with an arrow on each side, which goes on while it is held, and by flicks.
/// </summary>
public sealed class WrapPager : Component
{
    static readonly RepeatedleSetting Holding = new(isLongActionRepeatedly: true, ValidTime: 1, MinValidTime: 1, DecreaseTime: 0);

    public Button? PreviousButton;
    public Button? NextButton;

    /// <summary>Where flicks count.</summary>
    public FlickPanel? Panel;

    Action<int>? show;

    public int Count { get; private set; }

    public int Page { get; private set; }

    /// <summary>With one thing or none there is nothing to leaf through: the arrows go.</summary>
    /// <param name="show">Told the page whenever the player has turned to another one.</param>
    public void Setup(int count, int page, Action<int> show)
    {
        (Count, Page, this.show) = (count, page, show);
        foreach (var button in new[] { PreviousButton, NextButton })
            if (button != null)
                button.Node.Active = count > 1;
    }

    public void Turn(int steps)
    {
        if (Count < 2)
            return;
        Page = ((Page + steps) % Count + Count) % Count;
        show?.Invoke(Page);
    }

    protected override void OnCreated()
    {
        Wire(PreviousButton, -1);
        Wire(NextButton, 1);
        if (Panel != null)
            Panel.FlickCallback = (_, way) => Turn(way switch { FlickPanel.DIRECTION.LEFT => 1, FlickPanel.DIRECTION.RIGHT => -1, _ => 0 });
    }

    void Wire(Button? arrow, int way)
    {
        if (arrow != null)
            arrow.SetButtonOnClickAndOnLongClick(() => Turn(way), () => Turn(way), Holding);
    }
}
