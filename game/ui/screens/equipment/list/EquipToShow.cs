namespace Game.UI.Screens.Equipment;

/// <summary>Has the page of all equipment begin with one piece: in the list or, for somebody who wears it, on the forge.</summary>
public sealed record EquipToShow(EquipData Piece, bool IsOnForge = false);
