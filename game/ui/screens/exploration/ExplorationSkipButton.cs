/*
 * Writes how many floors are skipped and for what price, and leaves the tap to the action that the
 * caller gives to SetSkipInfo.
 */
namespace Game.UI.Screens.Exploration;

/// <summary>Some floors at once, for diamonds.</summary>
public sealed class ExplorationSkipButton : Component
{
    public Button button = null!;
    public Text skipTxt = null!;
    public Text moneyTxt = null!;

    public void SetSkipInfo(int skip, int money, Action choose)
    {
        skipTxt.Value = TextManager.GetFormat(TextId.EXPLORATION_SKIP_NUM, skip);
        moneyTxt.Value = TextManager.GetFormat(TextId.EXPLORATION_SKIP_MONEY, money);
        button.SetButtonOnClick(choose);
    }
}
