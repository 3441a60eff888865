namespace Game.Data;

// What the player last chose on some screens.

/// <summary>How the unit lists are sorted.</summary>
public sealed class CharaSortLocalSaveData() : SaveRecord<CharaSortLocalSaveData>("CharaSort")
{
    public int OrderType;
    public int SortType;

    public static CharaSortLocalSaveData? SetData(int orderType, int sortType)
    {
        Instance.OrderType = orderType;
        Instance.SortType = sortType;
        Save();
        return Load();
    }
}

/// <summary>The deck that was last shown.</summary>
public sealed class DeckSelectLocalSaveData() : SaveRecord<DeckSelectLocalSaveData>("DeckSelect")
{
    public int SelectDeckNo;

    public static int GetDeckNo() => Instance.SelectDeckNo;

    public static DeckSelectLocalSaveData? SetData(int deckNo)
    {
        Instance.SelectDeckNo = deckNo;
        Save();
        return Load();
    }
}

/// <summary>How the equipment lists are sorted.</summary>
public sealed class EquipDisplayConditionLocalSaveData()
    : SaveRecord<EquipDisplayConditionLocalSaveData>("EquipDisplayCondition")
{
    public int SortTarget = 1;
    public int SortOrder = 1;
}

/// <summary>The rank that was last shown in the arena.</summary>
public sealed class ArenaLocalSaveData() : SaveRecord<ArenaLocalSaveData>("Arena")
{
    public int SelectingRank = 1;
}

/// <summary>Whether the player has been told that the world boss is open.</summary>
public sealed class WorldBossAlreadyOpenFlgLocalSaveData()
    : SaveRecord<WorldBossAlreadyOpenFlgLocalSaveData>("WorldBossAlreadyOpenFlg")
{
    public bool WorldBossAlreadyOpenFlg;
}
