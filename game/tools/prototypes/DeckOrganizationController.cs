namespace Game.Tools;

/// <summary>How parties were put together at first: ten of them to leaf through, above all units. The rest was never more than a plan.</summary>
public sealed class DeckOrganizationController : PrototypeScene
{
    const int DeckMax = 10;

    public Button PrevButton = null!, NextButton = null!;
    public Text DeckName = null!;

    /// <summary>In the header and below the name.</summary>
    public List<Text> DeckNums = [];

    int deck;

    protected override void Start()
    {
        PrevButton.SetButtonOnClick(() => Step(-1));
        NextButton.SetButtonOnClick(() => Step(1));
        Step(0);
    }

    void Step(int way)
    {
        deck = (deck + way + DeckMax) % DeckMax;
        DeckName.Value = $"隊伍{deck + 1:00}";
        foreach (var text in DeckNums)
            text.Value = $"{deck + 1}/{DeckMax}";
    }
}
