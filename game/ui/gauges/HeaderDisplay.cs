using System.Globalization;
using Game.Data.DataGroup;
using Game.UI;

/// <summary>What the player has of each money, on the pages where it is earned and spent.</summary>
public sealed class HeaderDisplay : Component
{
    public Text rubyNumText = null!;
    public Text manaNumText = null!;
    public Text diamondNumText = null!;
    public Text coinNumText = null!;

    /// <summary>Shows what the pages of the home scene know.</summary>
    public void titleHeaderUpdate() => setParam(DataStorageWhenChangeScenePrefab.Instance!.Item);

    public void setParam(ItemDataStorage items) =>
        setParam(items.SumFreeMoney(), items.SumMaterialPoint(), items.SumChargedMoney(), items.SumCoin());

    public void setParam(int rubyNum, int manaNum, int diamondNum, int coinNum)
    {
        Show(rubyNumText, rubyNum);
        Show(manaNumText, manaNum);
        Show(diamondNumText, diamondNum);
        Show(coinNumText, coinNum);
    }

    static void Show(Text text, int amount) => text.Value = amount.ToString("N0", CultureInfo.InvariantCulture);
}
