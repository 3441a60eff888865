/*
 * Shows the unit, the piece it would become and what is left of the item after paying, and unlocks
 * OK by a check box. The window only asks: its caller waits until it closes and then reads
 * IsAccepted.
 */
namespace Game.UI.Screens.Souls;

/// <summary>Asks before a unit becomes soul equipment: who, what becomes of it, and what that takes. The unit is gone afterwards.</summary>
public sealed class ChangeEquipConfirmationWindow : GameWindow
{
    const string TemplatePath = "UI/SoulEquip/Prefabs/ChangeEquipConfirmationWindow";

    public Text Title = null!;
    public UnitIconController CharaIcon = null!;
    public SceneNode SoulEquipIconPos = null!;
    public SceneNode ItemGrid = null!;
    public Toggle checkBox = null!;
    public Button OKButton = null!, CancelButton = null!;

    /// <summary>
    /// False until OK is tapped, so closing by the cancel button counts as a refusal.
    /// </summary>
    public bool IsAccepted { get; private set; }

    public static ChangeEquipConfirmationWindow Open(UICharacter unit, SoulEquipData soul, ItemData item, int price)
    {
        var window = Open<ChangeEquipConfirmationWindow>(TemplatePath);
        window.Title.Value = TextManager.GetFormat(TextId.CHANGE_SOUL_EQUIP_TEXT, unit.StatusData.fullName, item.GetName());
        window.CharaIcon.UpdateItem(unit);
        EquipIcon.Instantiate(window.SoulEquipIconPos, soul).SetScale(CommonIcon.ScaleType.E_76PX);
        // The row gets the count after paying: 5 held at a price of 3 gives 2.
        UsageItem.Create(window.ItemGrid).SetItemData(item, item.GetHaveNum() - price);
        return window;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        OKButton.SetButtonOnClick(() =>
        {
            IsAccepted = true;
            Close();
        });
        CancelButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        checkBox.SetToggleOnClick(() => OKButton.Interactable = checkBox.IsOn);
        // OK starts locked; from then on each change of the box sets it.
        OKButton.Interactable = false;
    }
}
