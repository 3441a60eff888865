using Game.Chara;

namespace Game.Data;

/// <summary>
/// A unit as every screen sees it: one that the player owns, could summon, or meets at somebody else's. It holds the
/// records of the database themselves, so that an answer that replaces them is seen once the page cache has made the unit anew.
/// </summary>
public sealed class UICharacter
{
    /// <summary>The level at which a unit of each rarity may evolve; the highest rarity never does.</summary>
    public static readonly IReadOnlyList<int> BoundLvList = [0, 40, 60, 80, 100, 9999];

    public const int MaxAwakenings = 10;
    const int MaxRare = 6;

    string? iconPath;

    public UICharacter(
        Unit master, MemberCard? card, MemberCardRebirth? rebirth, ItemData? summonStones = null, IRequiredDataAcquisition? equipment = null)
        : this(new CharacterData(master, card, rebirth, equipment ?? new ReferToDataStorage()), summonStones)
    {
    }

    UICharacter(CharacterData data, ItemData? summonStones) => (charaData, SummonStoneData) = (data, summonStones);

    public CharacterData charaData { get; }

    /// <summary>The player's summon stones of this unit.</summary>
    public ItemData? SummonStoneData { get; }

    public CharaStatus StatusData => charaData.status;

    public CharaStatus StatusDataInEquip => charaData.statusInEquip;

    public Dictionary<EquipPosition, EquipData?> EquipItemList => charaData.EquipItemList;

    /// <summary>The name of the unit's family.</summary>
    public string CharaPhylons =>
        DatabaseUser.CreateAsMyAccount().GetOrNull<Phylons>(Master.phylon)?.name ?? TextManager.Get(TextId.NONE);

    // Pictures, for a slot to load.

    /// <summary>The face in lists. Kept, since they ask for it in every row that scrolls in.</summary>
    public string IconPath => iconPath ??= GetCharaImagePath("chara_icon");

    public string LongImagePath => GetCharaImagePath("chara_long");

    public string MiddleImagePath => GetCharaImagePath("chara_middle");

    public string ShortImagePath => GetCharaImagePath("chara_short");

    /// <summary>The ground behind units of this element.</summary>
    public string GroundPath => $"UI/Unit/Textures/unit_bg_{StatusData.attribute:D2}";

    /// <summary>The whole unit, a template with a <see cref="CharaIllustController"/>.</summary>
    public string IllustPrefabPath => PathUtility.GetCharaIllustPrefabPath(StatusData.phylon, StatusData.version, StatusData.attribute);

    /// <summary>0 for a unit that is nobody's.</summary>
    public int MemberId => charaData.MemberId;

    public bool IsOwnerYourself => Card?.IsOwnerYourself() == true;

    public int GetPrice => Card?.price ?? 0;

    // Experience. At the highest level the gauge shows the last step as done.

    public int GetNowLvExp => ValueAt(LevelsType.UnitExp, NextLevel - 2);

    public int GetNextExp => ValueAt(LevelsType.UnitExp, NextLevel - 1);

    public int GetMaxLvExp => Card == null ? 0 : ValueAt(LevelsType.UnitExp, Card.lv_max - 1);

    public bool IsMaxLv => Card?.lv >= Card?.lv_max;

    // Evolution.

    public int GetNextEvoExp => Card == null ? 0 : ValueAt(LevelsType.UnitEvoExp, Math.Min(Card.rare, MaxRare - 1));

    public bool IsEvolutionLv => Card?.lv >= BoundLvList[Math.Clamp(StatusData.rare, 1, MaxRare) - 1];

    public bool IsMaxEvolutionExp => Card?.exp_evo >= GetNextEvoExp;

    public bool IsMaxEvo => Card?.rare >= MaxRare;

    public bool IsEvolution => IsEvolutionLv && IsMaxEvolutionExp && !IsMaxEvo;

    // Summoning and awakening, which take the same stones.

    public int GetPieceNum => Master.piece_num;

    public int GetStoneCnt => SummonStoneData?.GetHaveNum() ?? 0;

    public bool IsMaxAwakening => Card?.limit_break_num >= MaxAwakenings;

    /// <summary>With the unit's own stones.</summary>
    public bool IsSummon => !IsMaxAwakening && GetStoneCnt >= GetPieceNum;

    /// <summary>With the help of the stones that fit every unit.</summary>
    public bool IsSummonEx => GetStoneCnt + (Items?.GetSummonStoneExData(Master.rare)?.GetHaveNum() ?? 0) >= GetPieceNum;

    public bool IsAwakening => !IsMaxAwakening && (IsSummonEx || Holds(ServerConst.ITEM_ID_AWAKE));

    // Rebirth.

    public bool IsRebirthLv => Card?.lv >= RebirthConfig.REBIRTH_CONDITION_LV;

    /// <summary>With the stones and crystals of the unit's element, or with a book.</summary>
    public bool IsRebirth =>
        IsRebirthLv
        && Mine.GetOrNull<RebirthConfig>("0") is { } config
        && config.rebirth_items.ElementAtOrDefault(Master.attribute - 1) is { } cost
        && ((Holds(cost.stone_id, cost.stone_num) && Holds(cost.crystal_id, cost.crystal_num)) || Holds(config.rebirth_book_id));

    public int GetRebirthCnt => Reborn?.rebirth_num ?? 0;

    public int GetNowRebirthPoint => Reborn?.enh_pt_now ?? 0;

    public int GetMaxRebirthPoint => Reborn?.enh_pt_max ?? 0;

    public int NowItemRebirthPoint
    {
        get => charaData.ItemNowRebirthPoint;
        set => charaData.ItemNowRebirthPoint = value;
    }

    public int GetMaxItemRebirthPoitnt => charaData.GetItemMaxRebirthPoint();

    public int GetTotalMaxRebirthPoint => GetMaxRebirthPoint + GetMaxItemRebirthPoitnt;

    // Soul equipment.

    /// <summary>The unit's own soul equipment; "" or "0" for none.</summary>
    public string GetSoulEquipId => Master.m_eq_id;

    public bool IsSoulEqSlot => charaData.IsSoulEqSlot;

    public bool IsSoulEq => WornSoulEquip != null;

    public bool IsTargetChangeSoulEq => !Ids.IsNobody(GetSoulEquipId);

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    static ItemDataStorage? Items => DataStorageWhenChangeScenePrefab.Instance?.Item;

    Unit Master => charaData.charaMaster;

    MemberCard? Card => charaData.charaMember;

    MemberCardRebirth? Reborn => charaData.charaMemberRebirth;

    EquipData? WornSoulEquip => EquipItemList.GetValueOrDefault(EquipPosition.SoulEquip);

    int NextLevel => Card == null ? 0 : Math.Min(Card.lv + 1, Card.lv_max);

    /// <summary>A friend's unit as its owner has equipped it; null without a friend.</summary>
    public static UICharacter? CreateSupportUICharaData(string memberId) =>
        !Ids.IsNobody(memberId) && DatabaseUser.CreateAsMember(memberId).GetOrNull<MemberFriend>(memberId) is { } friend
            ? CreateSupportUICharaData(friend)
            : null;

    /// <summary>Somebody of whom only so much is known, with nothing on: to be looked at in lists. Null for nobody.</summary>
    public static UICharacter? CreateForShow(int unitId, int rare = 1, int level = 1) => unitId > 0 && Mine.GetOrNull<Unit>(unitId) is { } master
        ? new UICharacter(master, new MemberCard { m_card_id = unitId, rare = rare, attribute = master.attribute, lv = level, lv_max = level }, null, equipment: ReferToDatabase.None)
        : null;

    public static UICharacter? CreateSupportUICharaData(MemberFriend friend)
    {
        var leader = friend.t_members;
        if (Ids.IsNobody(leader.id) || Mine.GetOrNull<Unit>(leader.m_card_id) is not { } master)
            return null;
        var records = DatabaseUser.CreateAsMember(leader.id);
        return new UICharacter(
            master,
            records.GetOrNull<MemberCard>(leader.t_member_card_id),
            records.GetOrNull<MemberCardRebirth>(leader.t_member_card_id),
            equipment: ReferToDatabase.CreateUseOtherDB(leader.id));
    }

    /// <summary>The player's unit that wears a piece.</summary>
    public static UICharacter? FindEquippedCharacter(EquipData? piece) => piece is { IsEquipped: true }
        ? DataStorageWhenChangeScenePrefab.Instance?.FindHaveUnit(piece.GetMemberCardId())
        : null;

    public UICharacter Clone() => new(charaData.Clone(), SummonStoneData);

    /// <summary>Takes the level that the card's experience is enough for.</summary>
    public void LvUp()
    {
        if (Card == null || Levels.GetExpTbl(LevelsType.UnitExp).LastOrDefault(level => level.param2 <= Card.exp) is not { } reached)
            return;
        Card.lv = reached.param1;
        charaData.UpdateCharaMember(Card);
    }

    /// <summary>Tries a piece on; the server is told of nothing.</summary>
    public void Equip(EquipPosition position, EquipData? piece)
    {
        EquipItemList[position] = piece;
        charaData.SetupBonusAndEquipStatus();
    }

    public void RemoveEquipment(EquipPosition position)
    {
        if (EquipItemList.ContainsKey(position))
            Equip(position, null);
    }

    public void ReloadEquipment() => charaData.SetupEquipment(new ReferToDataStorage());

    public void UpdateCharaMomberRebirth(MemberCardRebirth rebirth) => charaData.UpdateCharaMomberRebirth(rebirth);

    /// <summary>Whether the unit's soul equipment brings this skill.</summary>
    public bool CheckSoulEqSkill(int passiveSkillId) => WornSoulEquip?.GetSkill()?.passiveSkill.id == passiveSkillId;

    public List<string> MakeEquipedIdList() => charaData.MakeEquipedIdList();

    string GetCharaImagePath(string firstName) =>
        PathUtility.GetCharaImageTexturePath(firstName, StatusData.phylon, StatusData.version, StatusData.attribute);

    static bool Holds(int itemId, int number = 1) => Items?.SelectById(itemId)?.GetHaveNum() >= number;

    // Short curves end with their last row.
    int ValueAt(LevelsType type, int row)
    {
        var curve = Levels.GetExpTbl(type);
        return Card == null || curve.Count == 0 ? 0 : curve[Math.Clamp(row, 0, curve.Count - 1)].param2;
    }
}
