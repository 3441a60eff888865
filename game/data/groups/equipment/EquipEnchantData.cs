namespace Game.Data;

/// <summary>
/// One of the four enchantment slots of a piece. What a type raises stands in
/// <see cref="Equip.VariableParameter.OfEnchant"/>; 0 is an empty slot.
/// </summary>
public sealed class EquipEnchantData(int type, int value, int buildUpCnt = 0, int infusionId = 0, int infusionCnt = 0, int order = 0)
{
    /// <summary>The types whose value is a share of the unit's own, in percent.</summary>
    public static readonly IReadOnlyList<int> TypeListOfPercentage = [2, 4, 6];

    // The build-up level of the piece that opens each slot.
    static readonly int[] ReleaseLevelList = [3, 6, 9, 12];

    static readonly int[] TypeList = [.. Enumerable.Range(1, 13)];

    readonly int releaseOrder = Math.Clamp(order, 0, ReleaseLevelList.Length - 1);

    public int BuildUpCnt => buildUpCnt;

    /// <summary>The item that built the slot up, and how many it took.</summary>
    public int InfusionId => infusionId;

    public int InfusionCnt => infusionCnt;

    public static EquipEnchantData CreateInEffective(int order) => new(type: 0, value: 0, order: order);

    /// <summary>The slots of a piece, four at least; none for a piece that can't be enchanted.</summary>
    public static List<EquipEnchantData> CreateList(MemberEquip piece)
    {
        var used = Math.Min(piece.enchant_types.Count, piece.enchant_values.Count);
        if (used == 0)
            return [];
        return Enumerable.Range(0, Math.Max(used, ReleaseLevelList.Length))
            .Select(slot => slot < used ? Create(piece, slot) : CreateInEffective(slot))
            .ToList();
    }

    /// <summary>For every type, what a unit of these values gains when it changes one piece for another.</summary>
    public static List<EquipEnchantData> DiffByTypeAsList(
        IReadOnlyList<EquipEnchantData> worn, IReadOnlyList<EquipEnchantData> chosen, Equip.VariableParameter unit) =>
        TypeList.Select((type, place) => new EquipEnchantData(type, Gain(chosen, type, unit) - Gain(worn, type, unit), order: place)).ToList();

    public int GetParamType() => type;

    public int GetValue() => value;

    public bool IsEffective() => type != 0;

    public bool ShouldUseAsPercentage() => TypeListOfPercentage.Contains(type);

    /// <summary>The build-up level of the piece at which the slot opens.</summary>
    public int GetReleaseLevel() => ReleaseLevelList[releaseOrder];

    static EquipEnchantData Create(MemberEquip piece, int slot) => new(
        piece.enchant_types[slot],
        piece.enchant_values[slot],
        piece.enchant_enh_nums.ElementAtOrDefault(slot),
        piece.enchant_enh_item_ids.ElementAtOrDefault(slot),
        piece.enchant_enh_item_nums.ElementAtOrDefault(slot),
        slot);

    static int Gain(IReadOnlyList<EquipEnchantData> slots, int type, Equip.VariableParameter unit)
    {
        var sum = slots.Where(slot => slot.GetParamType() == type).Sum(slot => slot.GetValue());
        return type switch
        {
            2 => Share(unit.HP, sum),
            4 => Share(unit.Atk, sum),
            6 => Share(unit.Def, sum),
            _ => sum,
        };
    }

    // Rounded toward zero, so that a loss looks like the gain it takes back.
    static int Share(int value, int percent) => (int)((float)(value * percent) * 0.01f);
}
