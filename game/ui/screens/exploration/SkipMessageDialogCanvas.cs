/*
 * Compares the player's diamonds with the price, and offers either OK and Cancel or Close alone.
 * The static Open creates the window and fills it through Show, while Start connects the buttons.
 * The answer stays in IsAccepted, which only the OK button sets.
 */
namespace Game.UI.Screens.Exploration;

/// <summary>Asks before diamonds are spent on floors that come at once.</summary>
public sealed class SkipMessageDialogCanvas : GameWindow
{
    const string TemplatePath = "UI/Exploration/Prefabs/SkipMessageDialogCanvas";

    public Text Messsage = null!;
    public Text SkipNumText = null!;
    public Text MoneyResultText = null!;
    public Text AttentionText = null!;
    public Button OkButton = null!, CancelButton = null!;

    /// <summary>All that is left to do for whoever can't pay.</summary>
    public Button CloseButton = null!;

    /// <summary>
    /// False until OK is tapped, so leaving by Cancel or Close counts as a no.
    /// </summary>
    public bool IsAccepted { get; private set; }

    public static SkipMessageDialogCanvas Open(int floors, int price)
    {
        var window = Open<SkipMessageDialogCanvas>(TemplatePath);
        window.Show(floors, price);
        return window;
    }

    protected override void Start()
    {
        CancelButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        CloseButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        OkButton.SetButtonOnClick(() =>
        {
            // Set before Close, so that whoever reacts to the closing finds the answer already
            // there.
            IsAccepted = true;
            Close();
        });
    }

    void Show(int floors, int price)
    {
        var diamonds = DataStorageWhenChangeScenePrefab.Instance!.Item.SelectSumMoneyData()!;
        // Exactly enough is enough: with 100 diamonds and a price of 100 this is false, and OK is
        // offered.
        var isShort = diamonds.GetHaveNum() < price;
        Messsage.Value = TextManager.GetFormat(TextId.EXPLORATION_SKIP_MESSAGE, price);
        SkipNumText.Value = TextManager.GetFormat(TextId.EXPLORATION_SKIP_NUM, floors);
        MoneyResultText.Value = CountChange.WriteBoth(diamonds.GetHaveNum(), diamonds.GetHaveNum() - price);
        if (isShort)
            AttentionText.Value = TextManager.GetFormat(TextId.ITEM_NOTICE_SHORTAGE, diamonds.GetName());
        (OkButton.Node.Active, CancelButton.Node.Active, CloseButton.Node.Active) = (!isShort, !isShort, isShort);
    }
}
