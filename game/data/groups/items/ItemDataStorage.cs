using static Game.Data.ItemData;

namespace Game.Data;

/// <summary>All items that the player holds. Those not held can be asked for as well.</summary>
public sealed class ItemDataStorage(DatabaseUser user) : BaseDataStorage<Item, MemberItem, ItemData>(user)
{
    /// <summary>Units of any other rarity take the large ones.</summary>
    public const int SmallRainbowStoneRarity = 2;

    /// <summary>An item that the player doesn't hold comes with a count of 0; null only for one that doesn't exist.</summary>
    public override ItemData? SelectById(string id) =>
        base.SelectById(id)
        ?? (DatabaseUser.CreateAsMyAccount().GetOrNull<Item>(id) is { } master ? new ItemData(master, null) : null);

    /// <summary>By item id. The type is the one that the player's record names.</summary>
    public Dictionary<int, ItemData> SelectByType(int type) =>
        All.Where(item => item.memberItem.item_type == type).ToDictionary(item => item.GetId());

    public Dictionary<int, ItemData> SelectByType(ItemType type) => SelectByType((int)type);

    public int SumCoin() => Sum(ItemType.Coin);

    public int SumMaterialPoint() => Sum(ItemType.MaterialPoint);

    public int SumChargedMoney() => Sum(ItemType.ChargedMoney);

    public int SumFreeMoney() => Sum(ItemType.FreeMoney);

    public int SumHonor() => Sum(ItemType.ArenaRewardPoint);

    public int SumMoney() => SumChargedMoney() + SumFreeMoney();

    /// <summary>The item that stands for all diamonds, with their sum as its count.</summary>
    public ItemData? SelectSumMoneyData()
    {
        var diamonds = SelectById(DIA_RUBY_ITEM_ID);
        diamonds?.SetItemCountForDiamondRuby(SumMoney());
        return diamonds;
    }

    /// <summary>What a price is paid from: diamonds of both kinds pay together.</summary>
    public ItemData? SelectForPayment(int itemId) =>
        itemId is ServerConst.ITEM_ID_CRI1 or ServerConst.ITEM_ID_CRI2 ? SelectSumMoneyData() : SelectById(itemId);

    public Dictionary<int, ItemData> MakeSummonStoneTable() => SelectByType(ItemType.SummonStone);

    /// <summary>A unit's own summon stones.</summary>
    public ItemData? GetSummonStoneById(int unitId) => SelectById(unitId);

    /// <summary>The stones that summon any unit of a rarity.</summary>
    public ItemData? GetSummonStoneExData(int rare) =>
        SelectById(rare == SmallRainbowStoneRarity ? ServerConst.ITEM_ID_RAINBOW_STONE_SMALL : ServerConst.ITEM_ID_RAINBOW_STONE_LARGE);

    public ItemData? GetAwakeningData() => SelectById(ServerConst.ITEM_ID_AWAKE);

    protected override string GetMasterId(MemberItem member) => member.GetKey();

    protected override ItemData MakeData(Item master, MemberItem member) => new(master, member);

    int Sum(ItemType type) => All.Where(item => item.memberItem.item_type == (int)type).Sum(item => item.GetHaveNum());
}
