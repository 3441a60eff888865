namespace Game.UI.Screens.Units;

/// <summary>One of a unit's places, with the picture of what it wears there.</summary>
public sealed class UnitEquipTypeTab : Component
{
    public Toggle Toggle = null!;
    public PictureSlot Icon = null!;
    public Text Title = null!;

    public void Show(EquipData? worn) => Icon.Show(worn?.IconPath ?? "");
}
