namespace Game.UI.Screens.Equipment;

/// <summary>Has the page that finds a wearer for a piece begin.</summary>
/// <param name="Unit">Who was looked at with it last, if somebody was.</param>
public sealed record EquipToGive(EquipData Piece, UICharacter? Unit = null);
