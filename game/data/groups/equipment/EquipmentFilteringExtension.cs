namespace Game.Data;

/// <summary>Narrows equipment lists to what the player wants to see.</summary>
public static class EquipmentFilteringExtension
{
    /// <summary>Leaves the pieces that have one of the chosen values in every list of the condition that isn't empty.</summary>
    public static void FilterAND(List<EquipData> pieces, Condition condition) => pieces.RemoveAll(piece => !condition.Fits(piece));

    public sealed record Condition
    {
        // A piece's level, as the filter window has it.
        const int NotBuiltUp = 1;
        const int BuiltUp = 2;
        const int FullyBuiltUp = 3;

        public List<Equip.CATEGORY> CategoryList { get; init; } = [];

        public List<Equip.TYPE> TypeList { get; init; } = [];

        public List<Equip.RANK> RankList { get; init; } = [];

        public List<int> RareList { get; init; } = [];

        public List<int> BuildUpNumList { get; init; } = [];

        public List<int> LockStatusList { get; init; } = [];

        public List<int> BaseEncTypeList { get; init; } = [];

        public List<bool> EquipStatusList { get; init; } = [];

        /// <summary>Whether the same is chosen, in whatever order.</summary>
        public bool IsEqual(Condition other) =>
            IsSame(CategoryList, other.CategoryList)
            && IsSame(TypeList, other.TypeList)
            && IsSame(RankList, other.RankList)
            && IsSame(RareList, other.RareList)
            && IsSame(BuildUpNumList, other.BuildUpNumList)
            && IsSame(LockStatusList, other.LockStatusList)
            && IsSame(BaseEncTypeList, other.BaseEncTypeList)
            && IsSame(EquipStatusList, other.EquipStatusList);

        internal bool Fits(EquipData piece) =>
            Fits(CategoryList, piece.Category)
            && Fits(TypeList, piece.Type)
            && Fits(RankList, piece.Rank)
            && Fits(RareList, piece.Rare)
            && Fits(BuildUpNumList, ClassOf(piece.BuildUpNum))
            && Fits(LockStatusList, piece.LockStatus)
            && Fits(BaseEncTypeList, piece.parameter.EnchantBase)
            && Fits(EquipStatusList, piece.IsEquipped);

        static bool Fits<T>(List<T> chosen, T value) => chosen.Count == 0 || chosen.Contains(value);

        static int ClassOf(int level) => level switch
        {
            0 => NotBuiltUp,
            Equip.BuildUpMax => FullyBuiltUp,
            _ => BuiltUp,
        };

        static bool IsSame<T>(List<T> one, List<T> other) => one.ToHashSet().SetEquals(other);
    }
}
