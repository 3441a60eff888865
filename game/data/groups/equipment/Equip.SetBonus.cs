/*
 * Pairs a mana stone type with the gain from wearing two or three of it, and lists the member ids
 * of those stones. EquipDataComputer.MakeSetBonus looks up type and count in Values, or returns
 * None. The same class then turns Value into status points.
 */
namespace Game.Data;

public sealed partial class Equip
{
    /// <summary>What a unit gains by wearing mana stones of one type; the default is no bonus.</summary>
    public readonly record struct SetBonus(TYPE Type, int Value, List<string>? TargetIdList)
    {
        /// <summary>By the number of stones.</summary>
        public static readonly IReadOnlyDictionary<(TYPE Type, int Num), int> Values = new Dictionary<(TYPE, int), int>
        {
            // With 2 stones, 50 means that a unit of 1000 max HP gains 500; the two critical types
            // add Value as it stands.
            [(TYPE.StonePinkHp, 2)] = 50,
            [(TYPE.StonePinkHp, 3)] = 100,
            [(TYPE.StoneOrangeAtk, 2)] = 20,
            [(TYPE.StoneOrangeAtk, 3)] = 50,
            [(TYPE.StoneGreenDef, 2)] = 20,
            [(TYPE.StoneGreenDef, 3)] = 50,
            [(TYPE.StoneBlueSpd, 2)] = 10,
            [(TYPE.StoneBlueSpd, 3)] = 20,
            [(TYPE.StonePurpleRes, 2)] = 20,
            [(TYPE.StonePurpleRes, 3)] = 40,
            [(TYPE.StoneRedCriPer, 2)] = 10,
            [(TYPE.StoneRedCriPer, 3)] = 20,
            [(TYPE.StoneClearCriDmg, 2)] = 20,
            [(TYPE.StoneClearCriDmg, 3)] = 40,
        };

        public static SetBonus None => default;

        public int Num => TargetIdList?.Count ?? 0;

        /// <summary>
        /// True for the default too, whose null list counts as 0.
        /// </summary>
        public bool IsNoneEffect() => Num < 2;
    }
}
