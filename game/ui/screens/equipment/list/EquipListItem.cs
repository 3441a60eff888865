namespace Game.UI.Screens.Equipment;

/// <summary>A piece as a card of a list: whether it is new or chosen, and who wears it.</summary>
public class EquipListItem : EquipItem
{
    public SceneNode TargetImage = null!;
    public SceneNode NewText = null!;

    /// <summary>The face of whoever wears it.</summary>
    public PictureSlot EquipTargetIcon = null!;

    /// <summary>In the place of the face, where the list is about the wearer.</summary>
    public SceneNode OwnMark = null!;

    /// <summary>What a tap does, wherever on the card.</summary>
    public Action<EquipListItem>? Tapped { get; set; }

    /// <summary>A piece that is chosen has been looked at.</summary>
    /// <param name="unit">Whom the list chooses for, if it does.</param>
    public void SetData(int itemCount, EquipData piece, bool isChosen, UICharacter? unit = null)
    {
        ItemCount = itemCount;
        if (isChosen)
            piece.HideNew();
        SetEquipData(piece);
        TargetImage.Active = isChosen;
        NewText.Active = piece.IsNew;
        var wearer = UICharacter.FindEquippedCharacter(piece);
        OwnMark.Active = wearer != null && wearer.MemberId == unit?.MemberId;
        EquipTargetIcon.Node.Active = wearer != null && !OwnMark.Active;
        EquipTargetIcon.Show(wearer?.IconPath ?? "");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetButtonCallback(Tap, Tap);
    }

    void Tap() => Tapped?.Invoke(this);
}
