using static Game.UI.Screens.Items.ItemUsageConfirmationWindow;

namespace Game.UI.Screens.Units;

/// <summary>What it takes to call a unit, or to awaken it: its own stones first, and for those that are missing the ones that stand for any.</summary>
static class SummonStones
{
    /// <summary>Null as long as there are not enough.</summary>
    public static ConfirmationWindowData? PriceOf(UICharacter unit) =>
        PriceOf(unit.SummonStoneData, unit.GetPieceNum, unit.charaData.charaMaster.rare);

    /// <param name="own">The stones of the unit itself.</param>
    /// <param name="rare">Rarities have stones of their own that stand for any.</param>
    public static ConfirmationWindowData? PriceOf(ItemData? own, int needed, int rare)
    {
        var any = DataStorageWhenChangeScenePrefab.Instance!.Item.GetSummonStoneExData(rare);
        var held = own?.GetHaveNum() ?? 0;
        var missing = needed - held;
        if (missing > (any?.GetHaveNum() ?? 0))
            return null;
        var (items, counts) = (new List<ItemData>(), new List<int>());
        if (held > 0)
        {
            items.Add(own!);
            counts.Add(Math.Max(0, -missing));
        }
        if (missing > 0)
        {
            items.Add(any!);
            counts.Add(any!.GetHaveNum() - missing);
        }
        return new(items, counts);
    }
}
