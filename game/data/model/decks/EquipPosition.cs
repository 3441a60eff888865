namespace Game.Data.Model;

/// <summary>Where a unit wears its equipment.</summary>
public enum EquipPosition
{
    Weapon = 1,
    Armor = 2,
    Accessory = 3,
    ManaStone1 = 4,
    ManaStone2 = 5,
    ManaStone3 = 6,
    SoulEquip = 7,
}
