using Game.UI.Screens.Equipment;
using static Game.Data.Equip;

namespace Game.UI.Screens.Units;

/// <summary>What a unit wears in a place, and below it what it could wear, coloured by what that would change. Arrows lead to everything that nobody wears.</summary>
public sealed class UnitEquipComparisonPanel : Component
{
    UnitFitting fitting = null!;

    public EquipStatus EquippedStatus = null!, SelectionStatus = null!;

    /// <summary>Speak where there is no piece.</summary>
    public MessengerPebbet MessengerTop = null!, MessengerBottom = null!;

    public WrapPager Arrows = null!;

    /// <summary>Told when the player looks at another piece.</summary>
    public Signal Changed { get; } = new();

    /// <param name="isGiven">Whether it is about the chosen piece alone.</param>
    public void Open(UnitFitting fitting, bool isGiven)
    {
        this.fitting = fitting;
        var pieces = fitting.Pieces.FindAll(piece => isGiven || !piece.IsEquipped);
        Arrows.Setup(pieces.Count, Math.Max(0, pieces.IndexOf(fitting.Chosen!)), place =>
        {
            fitting.Choose(pieces[place]);
            Show(SelectionStatus, fitting.Chosen);
            Changed.Invoke();
        });
        Show(EquippedStatus, fitting.Worn);
        Show(SelectionStatus, fitting.Chosen);
        MessengerTop.SetVisible(fitting.Worn == null);
        MessengerBottom.SetVisible(fitting.Chosen == null);
    }

    void Show(EquipStatus panel, EquipData? piece)
    {
        panel.Node.Active = piece != null;
        if (piece == null)
            return;
        panel.SetData(piece);
        panel.SetVisibleOfFrameImage(false);
        panel.SetVisibleOfLockStatusSwitch(false);
        panel.SetBonusText.Node.Active = CountSet(piece) > 1;
        if (panel != SelectionStatus)
            return;
        var unit = VariableParameter.Convert(fitting.Unit.StatusData);
        panel.LookUpChanging(Worth(piece, unit) - Worth(fitting.Worn, unit), DiffEnchant(fitting.Worn, piece, unit));
        panel.GetComponent<ClipPlayer>()!.Play();
    }

    /// <summary>How many stones of its kind the unit has on together with this one.</summary>
    int CountSet(EquipData piece) => !piece.IsManaStone ? 0 : 1 + fitting.Unit.EquipItemList.Count(
        worn => worn.Key != fitting.Position && worn.Value is { IsManaStone: true } stone && stone.Type == piece.Type && stone.MemberId != piece.MemberId);

    /// <summary>What a piece gives a unit without its enchantments: some stones give shares, others numbers.</summary>
    static VariableParameter Worth(EquipData? piece, VariableParameter unit)
    {
        if (piece == null)
            return default;
        var values = EquipDataComputer.MakeStatusOfInitialPlusBuildUp(piece);
        return piece.IsEqualUnitType(NumberUnit) ? values : VariableParameter.MulAsPercentage(unit, values);
    }

    /// <summary>For each enchantment of a piece, what the unit gains of that value in all: numbers and shares together.</summary>
    static List<EquipEnchantData> DiffEnchant(EquipData? worn, EquipData piece, VariableParameter unit)
    {
        var gains = EquipEnchantData.DiffByTypeAsList(worn?.EnchantList ?? [], piece.EnchantList, unit)
            .ToLookup(gain => ValueOf(gain.GetParamType()), gain => gain.GetValue());
        return piece.EnchantList.ConvertAll(enchant => new EquipEnchantData(enchant.GetParamType(), enchant.IsEffective() ? gains[ValueOf(enchant.GetParamType())].Sum() : 0));
    }

    /// <summary>The type that raises the same value by a number.</summary>
    static int ValueOf(int type) => EquipEnchantData.TypeListOfPercentage.Contains(type) ? type - 1 : type;
}
