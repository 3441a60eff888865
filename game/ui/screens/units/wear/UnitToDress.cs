namespace Game.UI.Screens.Units;

/// <summary>Opens a unit's equipment at one of its places.</summary>
/// <param name="Piece">The one that the unit shall have there; without it, all that fits can be chosen.</param>
public sealed record UnitToDress(UICharacter Unit, EquipPosition Position = EquipPosition.Weapon, EquipData? Piece = null);
