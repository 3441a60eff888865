using Game.UI.Screens.Shops;

namespace Game.UI.Screens.Quests;

/// <summary>How much the player has of an event's own money, and the way to spend it.</summary>
public sealed class EventExchange : Component
{
    public Button ExchangeBtn = null!;
    public PictureSlot PointIcon = null!;
    public Text Point = null!;

    public void Setup(Event game)
    {
        var money = game.m_shop_id == 0 || game.m_item_id == 0 ? null : DataStorageWhenChangeScenePrefab.Instance!.Item.SelectById(game.m_item_id);
        Node.Active = money != null;
        if (money == null)
            return;
        PointIcon.Show(money.IconPath);
        Point.Value = money.ConvertNumToString();
        ExchangeBtn.SetButtonOnClick(() => ShopListController.Open(game.m_shop_id, () => Setup(game)));
    }
}
