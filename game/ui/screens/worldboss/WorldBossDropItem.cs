/*
 * Draws one row of the drop list; the icon must be created before the name is set, because the
 * name is asked of the icon.
 */
using Game.Data.Model;

namespace Game.UI;

/// <summary>Something that the boss may leave.</summary>
public sealed class WorldBossDropItem : Component
{
    public CommonIcon dropItemIcon = null!;
    public Text dropItemNameText = null!;

    public void UpdatePanel(WorldBossAvailableDropItem item)
    {
        dropItemIcon.CreateIcon(item.item_id, item.item_type, itemCnt: 0);
        dropItemNameText.Value = dropItemIcon.GetTargetName();
    }
}
