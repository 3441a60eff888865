namespace Game.Data;

/// <summary>An item, and how many of it the player holds.</summary>
public sealed class ItemData(Item master, MemberItem? member)
{
    /// <summary>Stands for diamonds of both kinds together, bought and given.</summary>
    public const int DIA_RUBY_ITEM_ID = 1300;

    string? iconPath;

    public Item mItem => master;

    /// <summary>The player's record; one that counts nothing when there is none.</summary>
    public MemberItem memberItem { get; } = member ?? new MemberItem { item_id = master.id, item_type = master.item_type };

    public static void SortBySortNumber(List<ItemData> items) =>
        items.Sort((x, y) => (x.mItem.sort, x.GetId()).CompareTo((y.mItem.sort, y.GetId())));

    /// <summary>With a count of its own, for showing what would be left.</summary>
    public ItemData Clone() => new(master, memberItem.Clone());

    public void SetItemCountForDiamondRuby(int count)
    {
        if (GetId() == DIA_RUBY_ITEM_ID)
            memberItem.item_num = count;
    }

    public int GetId() => master.id;

    public string GetName() => master.name;

    public int GetItemType() => master.item_type;

    public int GetPicId() => master.pic_id;

    /// <summary>Kept, since lists ask for it in every row that scrolls in.</summary>
    public string IconPath => iconPath ??= PathUtility.GetItemIconPath(GetPicId());

    /// <summary>What the item does, in numbers: seconds, points and the like.</summary>
    public int GetValue() => master.value1;

    public int GetHaveNum() => memberItem.item_num;

    public string ConvertNumToString() => NumberText.Of(GetHaveNum());

    public enum ItemType
    {
        Purchase = 10,
        Coin = 11,
        MaterialPoint = 12,
        ChargedMoney = 13,
        FreeMoney = 14,
        FriendPoint = 15,
        TradingPoint = 16,
        ArenaRewardPoint = 17,
        Unit = 18,
        Equipment = 19,
        Formation = 20,
        AwakeningBook = 25,
        SummonStone = 27,
        RebirthPt = 41,
        ChangeSoulBook = 42,
        ChangeSoulStone = 43,
        ExpBoostTime = 50,
        EvoExpBoostTie = 51,
        QuestKey = 62,
        BoostExp = 80,
        BoostEvoExp = 81,
        Object = 90,
        Symbol = 91,
        Flag = 92,
        Monolith = 93,
    }
}
