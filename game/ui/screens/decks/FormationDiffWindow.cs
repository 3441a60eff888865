/*
 * Compares a formation with its next level and asks the server to raise it when the player
 * confirms. Open hands over the formation, and Start wires the buttons and draws the first
 * comparison. Each successful purchase moves the window on to the level just bought; at the
 * highest one it closes itself. The caller reads HasRaised after closing to know whether its own
 * data is out of date.
 */
namespace Game.UI.Screens.Decks;

/// <summary>Shows what a formation gains with its next level, and buys it for coins; level after level, as far as they last.</summary>
public sealed class FormationDiffWindow : GameWindow
{
    const string TemplatePath = "UI/Deck/Prefabs/FormationDiffWindow";
    const string LevelUpPath = "UI/Deck/Parts/FormationLevelUp";

    FormationData now = null!;

    public FormationListItemController BeforeItem = null!;
    public FormationListItemController AfterItem = null!;
    public Text CoinPoint = null!;
    public Button OkButton = null!;
    public Button CancelButton = null!;
    public SceneNode LvupPos = null!;

    /// <summary>Whether at least one level was bought here.</summary>
    public bool HasRaised { get; private set; }

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>
    /// A missing next level counts as 0 coins, which alone would leave the button on; Show
    /// therefore tests IsHighest too.
    /// </summary>
    int Price => now.NextFormationStatus?.exp ?? 0;

    FormationData Next => now.AtNextLevel(DatabaseUser.CreateAsMyAccount());

    bool IsHighest => now.memberFormation.lv >= now.MaxLv;

    public static FormationDiffWindow Open(FormationData formation)
    {
        var window = Open<FormationDiffWindow>(TemplatePath);
        // Must be set before Start runs, because Show reads it there.
        window.now = formation;
        return window;
    }

    protected override void Start()
    {
        OkButton.SetButtonOnClick(() => StartRoutine(Buy()));
        CancelButton.SetButtonOnClick(Close);
        Show();
    }

    IEnumerator Buy()
    {
        yield return Connection.Change<Net.Api.Shopj.Formation.Response>(answer => Net.Api.Shopj.Formation.Request.Fetch(answer, now.memberFormation.id), out var raised);
        if (!raised.HasSucceeded)
            yield break;
        HasRaised = true;
        now = Next;
        Show();
        var call = OneShotBanner.Create<OneShotBanner>(LevelUpPath, LvupPos).Play();
        // Below the highest level the window stays open for another purchase; at the highest it
        // waits for the banner to end first.
        if (!IsHighest)
            yield break;
        yield return call;
        Close();
    }

    void Show()
    {
        // With 500 coins and a price of 300, 200 remain and the button works; at a price of 600
        // the rest is -100 and it is off.
        var rest = Home.Item.SumCoin() - Price;
        BeforeItem.SetData(now);
        AfterItem.SetData(now, Next);
        CoinPoint.Value = TextManager.GetFormat(TextId.UNIT_SELL_POINT, Home.Item.SumCoin(), TextManager.ColoringText(ColorCodeConst.STRING_RED, rest));
        OkButton.Interactable = rest >= 0 && !IsHighest;
    }
}
