/*
 * Turns the lists that a reader fills for soul equipment into lookups by rarity or element.
 * OnAfterReading copies orb_nums, stone_ids and stone_nums into the dictionaries, which stay empty
 * until that hook has run.
 */
namespace Game.Data.Model;

/// <summary>What the making of soul equipment takes, by rarity and element.</summary>
public sealed class SoulEquipConfig : IModel, IRecordHooks
{
    public int orb_id;
    public List<SoulEqNums> orb_nums = [];
    public int book_id;
    public List<StoneAndAttribute> stone_ids = [];
    public List<SoulEqNums> stone_nums = [];

    public readonly Dictionary<int, int> OrbNumList = [];
    public readonly Dictionary<AttributeType, int> SoulStoneList = [];
    public readonly Dictionary<int, int> SoulStoneNumList = [];

    public string GetKey() => "0";

    void IRecordHooks.OnAfterReading()
    {
        // Writing by index lets a repeated rarity keep its last amount, where Add would throw.
        // Nothing is cleared first, so a second run lays its rows over the earlier ones.
        foreach (var orbs in orb_nums)
            OrbNumList[orbs.rare] = orbs.num;
        foreach (var stone in stone_ids)
            SoulStoneList[(AttributeType)stone.attribute] = stone.stone_id;
        foreach (var stones in stone_nums)
            SoulStoneNumList[stones.rare] = stones.num;
    }

    public sealed class SoulEqNums
    {
        public int rare;
        public int num;
    }

    public sealed class StoneAndAttribute
    {
        public int attribute;
        public int stone_id;
    }
}
