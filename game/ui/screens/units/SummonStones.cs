using Game.Data.DataGroup;
using static Game.UI.ItemUsageConfirmationWindow;

namespace Game.UI;

/// <summary>What it takes to call a unit, or to awaken it: its own stones first, and for those that are missing the ones that stand for any.</summary>
static class SummonStones
{
    /// <summary>Null as long as there are not enough.</summary>
    public static ConfirmationWindowData? PriceOf(UICharacter unit)
    {
        if (!unit.IsSummonEx)
            return null;
        var (items, counts) = (new List<ItemData>(), new List<int>());
        var missing = unit.GetPieceNum - unit.GetStoneCnt;
        if (unit.GetStoneCnt > 0)
        {
            items.Add(unit.SummonStoneData!);
            counts.Add(Math.Max(0, -missing));
        }
        if (missing > 0)
        {
            var any = DataStorageWhenChangeScenePrefab.Instance!.Item.GetSummonStoneExData(unit.charaData.charaMaster.rare)!;
            items.Add(any);
            counts.Add(any.GetHaveNum() - missing);
        }
        return new(items, counts);
    }
}
