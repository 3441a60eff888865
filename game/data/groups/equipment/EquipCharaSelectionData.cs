namespace Game.Data.DataGroup;

/// <summary>The piece that one equipment page hands to the next, if any.</summary>
public sealed class EquipCharaSelectionData
{
    public EquipData? Equip { get; private set; }

    public void SetEquip(EquipData? piece) => Equip = piece;
}
