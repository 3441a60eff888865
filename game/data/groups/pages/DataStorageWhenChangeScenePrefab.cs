namespace Game.Data;

/// <summary>
/// What the pages of the home scene share, so that a change of page builds nothing anew. It follows the database only when
/// a page says so, after an answer that has changed something.
/// </summary>
public sealed class DataStorageWhenChangeScenePrefab : SingletonBehaviour<DataStorageWhenChangeScenePrefab>
{
    /// <summary>The player's units by card, in the order that the player has chosen.</summary>
    public Dictionary<int, UICharacter> HaveUnitList { get; private set; } = [];

    /// <summary>By unit: those of which the player holds nothing but summon stones.</summary>
    public Dictionary<int, UICharacter> NotHaveUnitList { get; private set; } = [];

    /// <summary>The opponent's units in the arena, by card.</summary>
    public Dictionary<int, UICharacter> ArenaUnitList { get; set; } = [];

    /// <summary>The cards of the player's units, in the order in which pages leaf through them.</summary>
    public IReadOnlyList<int> OrderOfUnitIdList { get; private set; } = [];

    /// <summary>The party that the player is putting together, as long as the server doesn't know of it.</summary>
    public MemberDeck? DeckInProgress { get; set; }

    public ItemDataStorage Item { get; private set; } = null!;

    public EquipDataStorage Equip { get; private set; } = null!;

    public SoulEquipDataStorage SoulEquip { get; private set; } = null!;

    public QuestDataStorage Quest { get; private set; } = null!;

    public ArenaData Arena { get; set; } = new();

    public QuestSelectionData QuestSelection { get; private set; } = new();

    /// <summary>Who helps in the next quest, "" for nobody, and at which place of the deck.</summary>
    public string SupportMemberID { get; set; } = "";

    public int SupportDeckPos { get; set; }

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    public void Reload()
    {
        ReloadBelongings();
        ReloadUnitData();
    }

    /// <summary>What lies in bags and chests. Units are made from it.</summary>
    public void ReloadBelongings()
    {
        Item.Reload();
        Equip.Reload();
        SoulEquip.Reload();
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

    public void ClearQuestSelection() => QuestSelection = new QuestSelectionData();

    /// <summary>Pages leaf through the player's units as they stood in the last list.</summary>
    public void SetOrderOfUnitIdList(List<UICharacter> units) => OrderOfUnitIdList = [.. units.Select(unit => unit.MemberId)];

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
}
