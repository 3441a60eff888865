namespace Game.UI.Screens.Units;

/// <summary>A unit's place for soul equipment: closed, empty, or with the piece that it wears.</summary>
public sealed class SoulEquipPlace : Component
{
    EquipIcon? SoulEquipIcon;

    /// <summary>Where the piece's icon stands.</summary>
    public SceneNode SoulEquipIconBasePos = null!;

    /// <summary>Lies over a place that isn't open yet.</summary>
    public SceneNode SealImage = null!;

    /// <summary>As long as there is no soul equipment in the game, there is no place for it either.</summary>
    public void Show(UICharacter unit)
    {
        Node.Active = !SealedData.ShouledSealeSoulEquip();
        SealImage.Active = !unit.IsSoulEqSlot;
        if (SoulEquipIcon == null)
        {
            SoulEquipIcon = EquipIcon.Create(SoulEquipIconBasePos);
            SoulEquipIcon.SetScale(CommonIcon.ScaleType.E_64PX);
            SoulEquipIcon.SetRaycastTarget(false);
        }
        SoulEquipIcon.SetEquipData(unit.IsSoulEqSlot ? unit.EquipItemList.GetValueOrDefault(EquipPosition.SoulEquip) : null);
    }
}
