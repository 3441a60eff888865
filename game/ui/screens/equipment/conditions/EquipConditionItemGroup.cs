namespace Game.UI.Screens.Equipment;

/// <summary>Some values to choose from, a toggle each. None of them means that any will do.</summary>
public sealed class EquipConditionItemGroup : Component
{
    /// <summary>The number of each value, in the order of the toggles.</summary>
    public List<int> Ids = [];

    public List<Toggle> Toggles = [];

    public List<int> SelectSelectedItemID() => [.. Ids.Where((_, place) => Toggles[place].IsOn)];

    public void UpdateBySelectedItemId(IEnumerable<int> ids)
    {
        var chosen = ids.ToHashSet();
        for (var i = 0; i < Toggles.Count; i++)
            Toggles[i].IsOn = chosen.Contains(Ids[i]);
    }

    /// <summary>Leaves out the values above one; the others share the line.</summary>
    public void OfferUpTo(int highest)
    {
        var (grid, count) = (Node.GetInTree<Grid>()!, Ids.Count(id => id <= highest));
        for (var i = 0; i < Toggles.Count; i++)
            Toggles[i].Node.Active = Ids[i] <= highest;
        var room = (grid.CellSize.X + grid.Spacing.X) * grid.ConstraintCount;
        (grid.ConstraintCount, grid.CellSize) = (count, grid.CellSize with { X = room / count - grid.Spacing.X });
    }

    public void SetHandlingStatus(bool isOpen)
    {
        foreach (var toggle in Toggles)
            toggle.Interactable = isOpen;
    }
}
