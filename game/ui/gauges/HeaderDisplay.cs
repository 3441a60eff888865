/*
 * Keeps four money counters in step with the player's item storage by comparing version numbers in
 * every frame step. OnCreated must have wrapped the texts before either setParam runs, since both
 * write through those wrappers.
 */
namespace Game.UI;

/// <summary>What the player has of each money, on the pages where it is earned and spent. It follows by itself.</summary>
public sealed class HeaderDisplay : Component
{
    public Text rubyNumText = null!;
    public Text manaNumText = null!;
    public Text diamondNumText = null!;
    public Text coinNumText = null!;

    CountedText ruby = null!, mana = null!, diamond = null!, coin = null!;
    int shownVersion;

    public void setParam(ItemDataStorage items) =>
        setParam(items.SumFreeMoney(), items.SumMaterialPoint(), items.SumChargedMoney(), items.SumCoin());

    public void setParam(int rubyNum, int manaNum, int diamondNum, int coinNum)
    {
        ruby.Show(rubyNum);
        mana.Show(manaNum);
        diamond.Show(diamondNum);
        coin.Show(coinNum);
    }

    protected override void OnCreated() =>
        (ruby, mana, diamond, coin) = (new(rubyNumText), new(manaNumText), new(diamondNumText), new(coinNumText));

    protected override void FrameStep()
    {
        // While there is no storage, the counters keep what they show. Numbers passed to setParam
        // directly leave shownVersion alone, so they stay until a storage with another version
        // turns up.
        if (DataStorageWhenChangeScenePrefab.Instance?.Item is not { } items || items.Version == shownVersion)
            return;
        shownVersion = items.Version;
        setParam(items);
    }
}
