using Game.UI.Screens.Equipment;
using Game.UI.Screens.Items;
using static Game.Data.ServerConst;

namespace Game.Battle.UI;

/// <summary>Something that was found. Equipment that was sold at once is grey, with the mana that it brought. A tap tells more.</summary>
public sealed class RewardIcon : Component
{
    public CommonIcon Icon = null!;
    public Button ItemBtn = null!;

    /// <summary>The mark of what was sold, with its price.</summary>
    public SceneNode AutoSaleIcon = null!;

    public Text SeleText = null!;

    /// <summary>Coins first, then mana; equipment comes last. Units are shown elsewhere.</summary>
    public static IEnumerable<RewardItem> Sort(IEnumerable<RewardItem> found) => found
        .Where(static item => item.item_type != ITEM_TYPE_CARD)
        .OrderBy(static item => item.item_type switch
        {
            ITEM_TYPE_POINT => 0,
            ITEM_TYPE_MANA => 1,
            ITEM_TYPE_EQ => 3,
            _ => 2,
        });

    public void SetItemData(RewardItem item)
    {
        var isSold = item is { item_type: ITEM_TYPE_EQ, id: 0 };
        Show(Icon, item);
        Icon.SetDispGray(isSold);
        AutoSaleIcon.Active = isSold;
        SeleText.Value = NumberText.Of(item.item_num);
        ItemBtn.SetButtonOnClick(() => Tell(item, isSold));
    }

    /// <summary>Equipment looks as it lies in the bag now, if it can be found there.</summary>
    public static void Show(CommonIcon icon, RewardItem item)
    {
        if (item.item_type == ITEM_TYPE_EQ && DataStorageWhenChangeScenePrefab.Instance?.Equip.SelectById(item.id) is { } piece)
            icon.CreateIcon(piece);
        else
            icon.CreateIcon(item.item_id, item.item_type, item.item_num, item.rank);
    }

    void Tell(RewardItem item, bool isSold)
    {
        if (!isSold && Icon.Equipment is { } piece)
            EquipStatusWindow.Create(null, piece);
        else if (item.item_type != ITEM_TYPE_CARD && DataBaseManagerUtility.GetData<Item>(isSold ? ITEM_ID_MANA : item.item_id) is { } thing)
            ItemStatusWindow.Create(null, new ItemData(thing, new MemberItem { item_id = thing.id, item_type = thing.item_type, item_num = item.item_num }));
    }
}
