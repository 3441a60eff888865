namespace Game.UI.Screens.Decks;

/// <summary>A unit with the seven pieces that it wears, or is to wear.</summary>
public sealed class CharacterEquip : Component
{
    static readonly Color Dark = new(0.5f, 0.5f, 0.5f);

    public UnitIconController UnitIcon = null!;

    /// <summary>In the order of <see cref="Equip.EquipPositionList"/>.</summary>
    public List<WornPiece> EquipPosList = [];

    /// <param name="unit">Null for an empty place.</param>
    /// <param name="isDark">For a unit that is not in the party.</param>
    public void UpdateData(UICharacter? unit, IReadOnlyDictionary<EquipPosition, EquipData?> equipList, bool isDark = false)
    {
        var color = isDark ? Dark : Color.White;
        UnitIcon.UpdateItem(unit);
        UnitIcon.HideLabel();
        UnitIcon.SetImageColor(color);
        for (var i = 0; i < EquipPosList.Count; i++)
        {
            var position = Equip.EquipPositionList[i];
            var piece = equipList.GetValueOrDefault(position);
            var wearer = UICharacter.FindEquippedCharacter(piece);
            EquipPosList[i].Node.Active = position != EquipPosition.SoulEquip || unit is { IsSoulEqSlot: true };
            EquipPosList[i].Show(piece, wearer?.MemberId == unit?.MemberId ? null : wearer, color);
        }
    }
}
