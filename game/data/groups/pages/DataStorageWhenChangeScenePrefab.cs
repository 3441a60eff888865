using Game.Data;
using Game.Data.DataGroup;
using Game.Data.Local;
using Game.Data.Model;
using Korvid;

namespace Game.UI;

/// <summary>
/// What the pages of the home scene share, so that a change of page builds nothing anew. It follows the database only when
/// a page says so, after an answer that has changed something.
/// </summary>
public sealed class DataStorageWhenChangeScenePrefab : SingletonBehaviour<DataStorageWhenChangeScenePrefab>
{
    readonly UnitPaging paging = new();
    readonly UnitPaging soulPaging = new();

    /// <summary>The player's units by card, in the order that the player has chosen.</summary>
    public Dictionary<int, UICharacter> HaveUnitList { get; private set; } = [];

    /// <summary>By unit: those of which the player holds nothing but summon stones.</summary>
    public Dictionary<int, UICharacter> NotHaveUnitList { get; private set; } = [];

    /// <summary>The opponent's units in the arena, by card.</summary>
    public Dictionary<int, UICharacter> ArenaUnitList { get; set; } = [];

    public ItemDataStorage Item { get; private set; } = null!;

    public EquipDataStorage Equip { get; private set; } = null!;

    public SoulEquipDataStorage SoulEquip { get; private set; } = null!;

    public QuestDataStorage Quest { get; private set; } = null!;

    public ArenaData Arena { get; set; } = new();

    public QuestSelectionData QuestSelection { get; private set; } = new();

    public EquipCharaSelectionData EquipCharaSelection { get; private set; } = new();

    /// <summary>Who helps in the next quest, "" for nobody, and at which place of the deck.</summary>
    public string SupportMemberID { get; set; } = "";

    public int SupportDeckPos { get; set; }

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    public void Reload()
    {
        Item.Reload();
        Equip.Reload();
        SoulEquip.Reload();
        ReloadUnitData();
    }

    public void ReloadUnitData()
    {
        var units = Mine.GetAll<MemberCard>().Values.Select(Create).OfType<UICharacter>().ToList();
        var known = units.Select(unit => unit.StatusData.CharId).ToHashSet();
        foreach (var (id, stones) in Item.MakeSummonStoneTable())
            if (!known.Contains(id) && stones.GetHaveNum() > 0 && Mine.GetOrNull<Unit>(id) is { } master)
                units.Add(new UICharacter(master, null, null, stones));

        var choice = CharaSortLocalSaveData.Instance;
        units = UnitOrder.NoNPopupSort(units, (UnitOrder.SortType)choice.SortType, (UnitOrder.OrderType)choice.OrderType);
        HaveUnitList = units.Where(unit => unit.MemberId != 0).ToDictionary(unit => unit.MemberId);
        NotHaveUnitList = units.Where(unit => unit.MemberId == 0).ToDictionary(unit => unit.StatusData.CharId);
    }

    /// <summary>Makes single units anew; new ones come last.</summary>
    public void UpdateUnitData(List<string> cardIds)
    {
        foreach (var unit in Mine.Get<MemberCard>(cardIds).Select(Create).OfType<UICharacter>())
        {
            NotHaveUnitList.Remove(unit.StatusData.CharId);
            HaveUnitList[unit.MemberId] = unit;
        }
    }

    public void ReloadUnitDataEquipOnly()
    {
        foreach (var unit in HaveUnitList.Values)
            unit.ReloadEquipment();
    }

    public List<UICharacter> GetUnitListAll() => [.. HaveUnitList.Values, .. NotHaveUnitList.Values];

    public UICharacter? FindHaveUnit(string cardId) => HaveUnitList.GetValueOrDefault((int)Ids.Number(cardId));

    public UICharacter? FindNotHaveUnit(string unitId) => NotHaveUnitList.GetValueOrDefault((int)Ids.Number(unitId));

    public void ClearQuestSelection() => QuestSelection = new QuestSelectionData();

    public void ClearEquipCharaSelection() => EquipCharaSelection = new EquipCharaSelectionData();

    /// <summary>The order in which pages leaf through the player's units, and through those that have soul equipment.</summary>
    public void SetOrderOfUnitIdList(List<UICharacter> units)
    {
        paging.SetOrder(units);
        soulPaging.SetOrder(units.Where(unit => unit.IsTargetChangeSoulEq));
    }

    public void SetTarget(int cardId) => paging.Show(cardId);

    public void SetTargetForChangeSoul(int cardId) => soulPaging.Show(cardId);

    public int GetPrevTargetNum(bool numUpdateFlg) => paging.Turn(-1, numUpdateFlg);

    public int GetNextTargetNum(bool numUpdateFlg) => paging.Turn(1, numUpdateFlg);

    public int GetPrevTargetNumForChangeSoul(bool numUpdateFlg) => TurnSoul(-1, numUpdateFlg);

    public int GetNextTargetNumForChangeSoul(bool numUpdateFlg) => TurnSoul(1, numUpdateFlg);

    protected override void OnCreated()
    {
        base.OnCreated();
        Item = new ItemDataStorage(Mine);
        Equip = new EquipDataStorage(Mine);
        SoulEquip = new SoulEquipDataStorage(Mine);
        Quest = new QuestDataStorage(Mine);
    }

    // Null for a card whose unit the master data doesn't know.
    UICharacter? Create(MemberCard card) => Mine.GetOrNull<Unit>(card.m_card_id) is { } master
        ? new UICharacter(master, card, Mine.GetOrNull<MemberCardRebirth>(card.id), Item.GetSummonStoneById(master.id))
        : null;

    // The page that comes after the soul page shows the same unit.
    int TurnSoul(int steps, bool move)
    {
        var id = soulPaging.Turn(steps, move);
        if (move)
            paging.Show(id);
        return id;
    }
}
