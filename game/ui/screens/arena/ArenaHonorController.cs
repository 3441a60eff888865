using Game.UI.Screens.Shops;

namespace Game.UI.Screens.Arena;

/// <summary>The player's proofs of honour, and the way to what they are worth.</summary>
public sealed class ArenaHonorController : Component
{
    public Text HonorText = null!;
    public Button ShopButton = null!;

    public void Reload() => HonorText.Value = NumberText.Of(DataStorageWhenChangeScenePrefab.Instance!.Item.SumHonor());

    protected override void Start()
    {
        ShopButton.SetButtonOnClick(() => ShopListController.Open((int)ShopBanner.Type.HONOR_TRADE, Reload));
        Reload();
    }
}
