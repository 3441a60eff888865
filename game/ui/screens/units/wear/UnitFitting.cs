using Game.UI.Screens.Equipment;

namespace Game.UI.Screens.Units;

/// <summary>
/// What a unit wears and could wear, a place at a time, and what it would be with the piece that is chosen there. Choices for
/// other places wait until those are open.
/// </summary>
public sealed class UnitFitting
{
    /// <summary>By place, the pieces that are to come there. Where there is none, the place is to be empty.</summary>
    readonly Dictionary<EquipPosition, string> choices = [];

    /// <summary>By place, the piece that the player has tapped last. It stays marked when it is worn.</summary>
    readonly Dictionary<EquipPosition, string> marks = [];

    readonly string? only;

    public UnitFitting(UnitToDress start)
    {
        (Unit, Position) = (start.Unit, start.Position);
        Conditions.SetTypes(Equip.CATEGORY.Weapon, (Equip.TYPE)Unit.charaData.charaMaster.AtkType);
        if (start.Piece is { } piece)
            only = choices[Position] = piece.MemberId;
        Reload();
    }

    public EquipDisplayConditionManager Conditions { get; } = new();

    public UICharacter Unit { get; private set; }

    /// <summary>The open place.</summary>
    public EquipPosition Position { get; private set; }

    /// <summary>All that can be chosen for it.</summary>
    public List<EquipData> Pieces { get; private set; } = [];

    public EquipData? Worn => Unit.EquipItemList.GetValueOrDefault(Position);

    public EquipData? Chosen { get; private set; }

    /// <summary>The unit as it would be.</summary>
    public UICharacter After { get; private set; } = null!;

    /// <summary>The piece on which the player's finger was last; "" for none.</summary>
    public string Marked => marks.GetValueOrDefault(Position, "");

    /// <summary>A place for soul equipment has to be opened first; nothing can be chosen for it until then.</summary>
    public bool IsPlaceOpen => Position != EquipPosition.SoulEquip || Unit.IsSoulEqSlot;

    /// <summary>Whether there are pieces for the place that the player doesn't want to see.</summary>
    public bool LeavesOut => Owned.Any(piece => piece.Category == Conditions.Category && piece.Suits(Unit) && IsFree(piece));

    public bool CanChange => Worn?.MemberId != Chosen?.MemberId;

    IEnumerable<EquipData> Owned => Position == EquipPosition.SoulEquip ? Home.SoulEquip.All : Home.Equip.All;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public void Open(EquipPosition position)
    {
        Position = position;
        Reload();
    }

    /// <summary>Null, or the piece that is worn there already, empties the place.</summary>
    public void Choose(EquipData? piece)
    {
        if (piece != null)
            marks[Position] = piece.MemberId;
        if (piece == null || IsWorn(piece))
            choices.Remove(Position);
        else
            choices[Position] = piece.MemberId;
        Preview();
    }

    /// <summary>The server has changed something: nothing is chosen any more for this place, nor anywhere a stone that found its place here.</summary>
    public void Renew()
    {
        Unit = Home.HaveUnitList[Unit.MemberId];
        choices.Remove(Position);
        if (Worn == null)
            marks.Remove(Position);
        if (Worn is { IsManaStone: true } stone)
            foreach (var place in choices.Keys.Where(place => place != EquipPosition.SoulEquip && choices[place] == stone.MemberId).ToList())
                choices.Remove(place);
        Reload();
    }

    /// <summary>Finds what fits, as the player wants to see it. A choice that isn't among it is dropped.</summary>
    public void Reload()
    {
        Conditions.Category = Equip.CategoryTableByPosition[Position];
        Pieces = only != null ? [.. Owned.Where(piece => piece.MemberId == only)] : IsPlaceOpen ? Conditions.Select(Owned.Where(IsFree)) : [];
        Preview();
        if (Chosen == null)
            choices.Remove(Position);
    }

    /// <summary>What others wear stays with them, and so do the unit's stones in their places.</summary>
    bool IsFree(EquipData piece) => piece.SuitsFamily(Unit) && (!piece.IsEquipped || IsWorn(piece));

    bool IsWorn(EquipData piece) => piece.MemberId == Worn?.MemberId;

    void Preview()
    {
        Chosen = choices.TryGetValue(Position, out var id) ? Pieces.Find(piece => piece.MemberId == id) : null;
        After = Unit.Clone();
        if (Chosen is { IsManaStone: true })
            foreach (var place in Equip.EquipPositionList)
                if (After.EquipItemList.GetValueOrDefault(place) is { IsManaStone: true } stone && stone.MemberId == Chosen.MemberId)
                    After.RemoveEquipment(place);
        After.Equip(Position, Chosen);
    }
}
