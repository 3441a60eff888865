using Game.UI.Screens.Equipment;

namespace Game.UI.Screens.Units;

/// <summary>What a unit wears, a line a place; a place where nothing is worn says what belongs there.</summary>
public sealed class WornPieces : Component
{
    /// <summary>In the order of the places; soul equipment has a place of its own.</summary>
    public List<EquipItem> equipList = [];

    /// <summary>Told which line was tapped.</summary>
    public Signal<EquipPosition> Tapped { get; } = new();

    /// <summary>Told whose picture was tapped.</summary>
    public Signal<EquipPosition> PictureTapped { get; } = new();

    public void Show(UICharacter unit)
    {
        foreach (var (row, position) in equipList.Zip(Equip.EquipPositionList))
            if (unit.EquipItemList.GetValueOrDefault(position) is { } piece)
                row.SetEquipData(piece);
            else
                row.SetEquipBlankData(Equip.CategoryTableByPosition[position], (Equip.TYPE)unit.charaData.charaMaster.AtkType);
    }

    /// <param name="isEnabled">False where the equipment is somebody else's.</param>
    public void SetButtonEnable(bool isEnabled)
    {
        foreach (var row in equipList)
            row.SetButtonEnable(isEnabled);
    }

    protected override void OnCreated()
    {
        foreach (var (row, position) in equipList.Zip(Equip.EquipPositionList))
            row.SetButtonCallback(() => Tapped.Invoke(position), () => PictureTapped.Invoke(position));
    }
}
