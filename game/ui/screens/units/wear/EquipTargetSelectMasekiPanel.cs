/*
 * Shows what a unit wears in each mana stone place, or a blank, and reports the tapped place
 * through the callback passed to Show. The canvas calls Show for each chosen unit, and Hide to end
 * the question.
 */
using Game.UI.Screens.Equipment;

namespace Game.UI.Screens.Units;

/// <summary>Asks which of a unit's three places a mana stone shall take.</summary>
public sealed class EquipTargetSelectMasekiPanel : Component
{
    static readonly EquipPosition[] Places = [EquipPosition.ManaStone1, EquipPosition.ManaStone2, EquipPosition.ManaStone3];

    /// <summary>One a place.</summary>
    public List<EquipItem> Items = [];

    public void Show(UICharacter unit, Action<EquipPosition> choose)
    {
        Node.Active = true;
        // Zip pairs by index, so the items must stand in the order of Places.
        foreach (var (item, place) in Items.Zip(Places))
        {
            if (unit.EquipItemList.GetValueOrDefault(place) is { } stone)
                item.SetEquipData(stone);
            else
                item.SetEquipBlankData(Equip.CATEGORY.ManaStone, Equip.TYPE.StoneBlueSpd);
            item.SetButtonCallback(() => choose(place), () => choose(place));
        }
    }

    public void Hide() => Node.Active = false;
}
