namespace Game.UI.Screens.Equipment;

/// <summary>Takes the place of the list, to work on one piece. What becomes of it is shown on the page's status panel.</summary>
public abstract class ForgeBoard : Component
{
    public abstract void Open(EquipBasePage page, EquipData piece);
}
