namespace Game.Data;

/// <summary>
/// A unit with its skills, its equipment, and the status that follows from them. The records are those of the database;
/// the master record is copied before it is changed.
/// </summary>
public sealed partial class CharacterData
{
    /// <summary>A unit that is no card of anybody's: an enemy, or one shown from the master data.</summary>
    public CharacterData(Unit master, IRequiredDataAcquisition source) : this(master, null, null, source)
    {
    }

    /// <summary>A card of anybody's.</summary>
    public CharacterData(MemberCard card, MemberCardRebirth? rebirth, IRequiredDataAcquisition source)
        : this(FindMaster(card), card, rebirth, source)
    {
    }

    public CharacterData(Unit master, MemberCard? card, MemberCardRebirth? rebirth, IRequiredDataAcquisition source)
        : this(master, card, rebirth)
    {
        SetActiveSkills(master.GetActiveCommandIdList());
        SetPassiveSkills(master.GetPassiveSkillIDList());
        UpdateStatus();
        SetupEquipment(source);
    }

    CharacterData(Unit master, MemberCard? card, MemberCardRebirth? rebirth) =>
        (charaMaster, charaMember, charaMemberRebirth) = (master, card, rebirth);

    public Unit charaMaster { get; private set; }

    public MemberCard? charaMember { get; private set; }

    public MemberCardRebirth? charaMemberRebirth { get; private set; }

    /// <summary>Without equipment.</summary>
    public CharaStatus status { get; private set; } = new();

    public CharaStatus statusInEquip { get; private set; } = new();

    /// <summary>A place where nothing is worn holds nothing or is missing.</summary>
    public Dictionary<EquipPosition, EquipData?> EquipItemList { get; private set; } = [];

    public Equip.SetBonus EquipSetBonus { get; private set; }

    public int MemberId => charaMember?.id ?? 0;

    public bool IsSoulEqSlot => charaMember?.soul_eq_flg == 1;

    /// <summary>Rebirth points from items.</summary>
    public int ItemNowRebirthPoint
    {
        get => charaMemberRebirth?.enh_item_pt_now ?? 0;
        set => FindOrCreateRebirth().enh_item_pt_now = value;
    }

    /// <summary>How often rebirth points were spent on cool times.</summary>
    public int GetEnhCTCnt() => charaMemberRebirth?.enh_ct ?? 0;

    public int GetItemMaxRebirthPoint() => charaMemberRebirth?.enh_item_pt_max ?? 0;

    /// <summary>How well the unit's mana stones keep off bad states.</summary>
    public int GetStateResistanceByEquip() => EquipSetBonus.Type == Equip.TYPE.StonePurpleRes ? EquipSetBonus.Value : 0;

    /// <summary>What the server is told of the unit's equipment: an id for each place, "0" for none, without the soul equipment.</summary>
    public List<string> MakeEquipedIdList() => Equip.EquipPositionList
        .Where(position => position != EquipPosition.SoulEquip)
        .Select(position => EquipItemList.GetValueOrDefault(position)?.MemberId ?? "0")
        .ToList();

    /// <summary>Shows points that items bring before the server has confirmed them.</summary>
    public void AddItemMaxRebirthPoint(int amount)
    {
        if (charaMemberRebirth is not { } rebirth)
        {
            rebirth = FindOrCreateRebirth();
            rebirth.enh_item_pt_now = rebirth.enh_item_pt_max = amount;
            return;
        }
        rebirth.enh_item_pt_max += amount;
        if (DatabaseUser.CreateAsMyAccount().GetOrNull<RebirthConfig>("0") is { } config)
            rebirth.enh_item_pt_max = Math.Min(rebirth.enh_item_pt_max, config.item_rebirth_point_max);
    }

    public void UpdateCharaMember(MemberCard card)
    {
        charaMember = card;
        UpdateStatus();
        UpdateStatusInEquip();
    }

    public void UpdateCharaMomberRebirth(MemberCardRebirth rebirth)
    {
        charaMemberRebirth = rebirth;
        UpdateStatus();
        SetupBonusAndEquipStatus();
    }

    /// <summary>To be called when <see cref="EquipItemList"/> was changed.</summary>
    public void SetupBonusAndEquipStatus()
    {
        EquipSetBonus = EquipDataComputer.MakeSetBonus(EquipItemList);
        UpdateStatusInEquip();
    }

    /// <summary>Reads the equipment anew.</summary>
    public void SetupEquipment(IRequiredDataAcquisition source)
    {
        EquipItemList = new(Equip.EquipPositionList.Length);
        if (charaMember != null)
            Wear(source.GetEquippedData(charaMember));
        SetupBonusAndEquipStatus();
    }

    public void ClearEquipItemList() => EquipItemList.Clear();

    /// <summary>Makes the unit the ace of an arena deck. Any other change of its status ends that.</summary>
    public void SetAceBonus(ArenaAceBonus bonus)
    {
        static int Gain(int value, int percent) => percent > 0 ? (int)MathF.Floor((float)value * ((float)percent / 100f)) : 0;
        status.maxHp += Gain(status.maxHp, bonus.hp_bonus);
        status.hp = status.maxHp;
        status.atk += Gain(status.atk, bonus.atk_bonus);
        status.def += Gain(status.def, bonus.def_bonus);
        status.spd += Gain(status.spd, bonus.spd_bonus);
        status.criPer += bonus.cri_per_bonus;
        status.criDmg += bonus.cri_damage_bonus;
        SetupBonusAndEquipStatus();
    }

    /// <summary>A unit with a card of its own, for showing what a change would bring.</summary>
    public CharacterData Clone()
    {
        var copy = new CharacterData(charaMaster, charaMember?.Clone(), charaMemberRebirth?.Clone())
        {
            ActiveSkillList = new(ActiveSkillList),
            PassiveSkillList = new(PassiveSkillList),
            EquipItemList = new(EquipItemList),
            displaced = displaced,
        };
        copy.UpdateStatus();
        copy.SetupBonusAndEquipStatus();
        return copy;
    }

    static Unit FindMaster(MemberCard card)
    {
        if (DataBaseManagerUtility.GetData<Unit>(card.m_card_id) is { } master)
            return master;
        Log.Warn($"Card {card.id} is of the unknown unit {card.m_card_id}.");
        return new Unit { id = card.m_card_id };
    }

    void UpdateStatus()
    {
        status = Growth.Compute(charaMaster, charaMember, charaMemberRebirth);
        if (charaMember == null)
            return;
        for (var step = 1; step <= charaMember.limit_break_num; step++)
            if (charaMaster.GetAwakeStatus(step) is ("command", var value))
                ChangeCommand(slot: value % 10, id: value / 10);
        if (ActiveSkillList.Count > 0)
            status.range = ActiveSkillList.First().Value.activeSkill.distance;
    }

    void UpdateStatusInEquip()
    {
        var total = status.Clone();
        foreach (var piece in EquipItemList.Values)
            if (piece != null)
                total.AddEquipStatus(EquipDataComputer.MakeStatusOfTotalEnhancement(piece, status));
        total.AddEquipStatus(EquipDataComputer.MakeStatusOfEnhancedCharaStatusWithSetBonus(EquipSetBonus, status));
        statusInEquip = total;
    }

    void Wear(IEnumerable<EquipData> pieces)
    {
        foreach (var position in Equip.EquipPositionList)
            EquipItemList[position] = null;
        foreach (var piece in pieces)
            if (EquipItemList.ContainsKey(piece.EquipPosition))
                EquipItemList[piece.EquipPosition] = piece;
        LearnFrom(EquipItemList[EquipPosition.SoulEquip]);
    }

    MemberCardRebirth FindOrCreateRebirth() => charaMemberRebirth ??= new MemberCardRebirth
    {
        id = MemberId,
        t_member_id = MemberAccount.Instance.GetMemberId(),
    };
}
