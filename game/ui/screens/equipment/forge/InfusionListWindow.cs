namespace Game.UI.Screens.Equipment;

/// <summary>The stones with which enchantments are strengthened or undone.</summary>
public sealed class InfusionListWindow : GameWindow
{
    public Button BackBtn = null!;

    public static InfusionListWindow Open() => Open<InfusionListWindow>("UI/Equip/Prefabs/InfusionListWindow");

    protected override void OnCreated()
    {
        base.OnCreated();
        BackBtn.SetButtonOnClick(Close);
    }
}
