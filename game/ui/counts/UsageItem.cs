/*
 * Fills a row made from a template with an item's picture and a text of its count before and
 * after. Either factory makes the row under a parent, and the setters then fill it; they all end
 * in the overload that takes a finished string.
 */
namespace Game.UI;

/// <summary>A row with an item and its count before and after something; some name a level that it raises, too.</summary>
public sealed class UsageItem : Component
{
    const string TemplatePath = "UI/Unit/Prefabs/UsageItem";
    const string TemplateWithLvPath = "UI/Unit/Prefabs/UsageItemLv";

    public PictureSlot IconImage = null!;
    public Text ItemCntText = null!;
    public Text? LvText;

    public static UsageItem Create(SceneNode parent) => Template.Create<UsageItem>(TemplatePath, parent);

    public static UsageItem CreateWithLv(SceneNode parent) => Template.Create<UsageItem>(TemplateWithLvPath, parent);

    public void SetItemData(ItemData now, int nextCnt) =>
        SetItemData(now, CountChange.WriteBoth(now.GetHaveNum(), nextCnt));

    public void SetItemData(ItemData item, string text)
    {
        IconImage.Show(item.IconPath);
        ItemCntText.Value = text;
    }

    public void SetLvAndItemData(ItemData now, int nextCnt, int oldLv, int newLv)
    {
        SetItemData(now, nextCnt);
        // A row without a level text still gets its picture and count; the levels are left out.
        if (LvText != null)
            LvText.Value = TextManager.Get(TextId.LV_TEXT) + CountChange.WriteBoth(oldLv, newLv);
    }
}
