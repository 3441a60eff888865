namespace Game.UI;

/// <summary>What an exchange takes, and what it gives, each with its count before and after.</summary>
public sealed class ManaCoin : Component
{
    public SceneNode UseItemGrid = null!;
    public SceneNode GetItemGrid = null!;

    public void SetUseItem(ItemData item, int nextCnt) => UsageItem.Create(UseItemGrid).SetItemData(item, nextCnt);

    public void SetGetItem(ItemData item, int nextCnt) => UsageItem.Create(GetItemGrid).SetItemData(item, nextCnt);
}
