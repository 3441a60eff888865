/*
 * Shows one found item with its label and bonus mark, and opens the item's details on a tap.
 * SetItemData fills everything at once, so an icon can be given another item later.
 */
using Game.UI.Screens.Items;

namespace Game.UI.Screens.Exploration;

/// <summary>Something that explorers have found. Stones say what they strengthen; a tap tells more.</summary>
public sealed class ExplorationResultIcon : Component
{
    /// <summary>
    /// Keyed by item id; an item that isn't listed gets an empty label, which also wipes the label
    /// of an item shown before.
    /// </summary>
    static readonly Dictionary<int, TextId> Infusions = new()
    {
        [3001] = TextId.EXPLORATION_INFUSION_RESET,
        [3002] = TextId.EXPLORATION_INFUSION_HP,
        [3003] = TextId.EXPLORATION_INFUSION_ATK,
        [3004] = TextId.EXPLORATION_INFUSION_DEF,
        [3005] = TextId.EXPLORATION_INFUSION_SPD,
        [3006] = TextId.EXPLORATION_INFUSION_CRIP,
        [3007] = TextId.EXPLORATION_INFUSION_CRID,
        [3008] = TextId.EXPLORATION_INFUSION_MOVE,
    };

    public ItemNumIcon Icon = null!;
    public Text Infusion = null!;
    public SceneNode Bonus = null!;
    public Button ItemBtn = null!;

    /// <param name="isBonus">Given on top.</param>
    public void SetItemData(MemberItem found, bool isBonus)
    {
        Icon.SetItemData(found);
        Infusion.Value = Infusions.TryGetValue(found.item_id, out var text) ? TextManager.Get(text) : "";
        Bonus.Active = isBonus;
        // The item is read from the icon at the time of the tap, so Icon must have been filled
        // first.
        ItemBtn.SetButtonOnClick(() => ItemStatusWindow.Create(null, Icon.ItemData!));
    }
}
