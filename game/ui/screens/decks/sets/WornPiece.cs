using Game.UI.Screens.Equipment;

namespace Game.UI.Screens.Decks;

/// <summary>A place on a unit and the piece in it. A tap shows the piece; a small face, who wears it at the moment.</summary>
public sealed class WornPiece : Component
{
    public Button Button = null!;
    public EquipIcon Icon = null!;
    public UnitIconController Wearer = null!;

    /// <param name="wearer">To be shown over the piece, if it is somebody else.</param>
    public void Show(EquipData? piece, UICharacter? wearer, Color color)
    {
        Button.Enabled = piece != null;
        Wearer.Node.Active = wearer != null;
        if (wearer != null)
        {
            Wearer.UpdateItem(wearer);
            Wearer.HideLabel();
            Wearer.SetImageColor(color);
        }
        if (piece == null)
        {
            Icon.SetEquipBlankData(opacity: 1);
            return;
        }
        Icon.SetEquipData(piece);
        Icon.ChangeImageColor(color);
        Button.SetButtonOnClick(() => EquipStatusWindow.Create(null, piece, SortingOrderList.SYSTEM_DIALOG));
    }
}
