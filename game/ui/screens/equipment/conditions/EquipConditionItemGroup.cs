namespace Game.UI;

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

    public void SetHandlingStatus(bool isOpen)
    {
        foreach (var toggle in Toggles)
            toggle.Interactable = isOpen;
    }
}
