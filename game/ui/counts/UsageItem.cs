using Game.Data.DataGroup;
using Korvid;

namespace Game.UI;

/// <summary>A row with an item and its count before and after something.</summary>
public sealed class UsageItem : Component
{
    const string TemplatePath = "UI/Unit/Prefabs/UsageItem";

    public PictureSlot IconImage = null!;
    public Text ItemCntText = null!;

    public static UsageItem Create(SceneNode parent) => Template.Create<UsageItem>(TemplatePath, parent);

    public void SetItemData(ItemData now, int nextCnt)
    {
        IconImage.Show(PathUtility.GetItemIconPath(now.GetPicId()));
        ItemCntText.Value = CountChange.WriteBoth(now.GetHaveNum(), nextCnt, now.GetItemType());
    }
}
