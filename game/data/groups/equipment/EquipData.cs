namespace Game.Data;

/// <summary>
/// One piece that a player owns, as the screens and the status computation see it: equipment (<see cref="Equip"/>) or
/// soul equipment (<see cref="SoulEquipData"/>). A piece that the server has changed is a new object.
/// </summary>
public abstract class EquipData
{
    Equip.Parameter values;
    string? iconPath, fullName;

    protected EquipData(Equipment master, Equip.Parameter values)
    {
        mEquip = master;
        this.values = values;
        IsNew = !Ids.IsNobody(MemberId) && NewPieces?.IsIdCheck(this) == true;
    }

    public Equipment mEquip { get; }

    public virtual MemberEquip? memberEquip => null;

    public virtual MemberSoulEquip? memberSoulEquip => null;

    public Equip.Parameter parameter => values;

    public string MasterId => values.MasterID;

    public string MemberId => values.MemberID;

    public Equip.CATEGORY Category => values.Eq_category;

    public Equip.TYPE Type => values.Eq_type;

    public Equip.RANK Rank => values.Rank;

    public int Rare => values.Rare;

    public int BuildUpNum => values.BuildUpNum;

    public int LockStatus => values.LockStatus;

    /// <summary>What one build-up costs.</summary>
    public int PieceNum => values.BuildUpCost;

    public DateTime CreationDateTime => values.CreationDateTime;

    public virtual int PicId => mEquip.pic_id;

    /// <summary>Kept, since lists ask for it in every row that scrolls in.</summary>
    public string IconPath => iconPath ??= IsSoulEquip ? PathUtility.GetSoulEquipPath(PicId.ToString()) : PathUtility.GetEquipIconPath(PicId);

    /// <summary>The name with the build-up behind it, kept for the same reason.</summary>
    public string FullName => fullName ??= BuildUpNum < 1 ? values.Name : $"{values.Name}+{BuildUpNum}";

    public int Phylon => mEquip.phylon;

    public AttributeType Attribute => (AttributeType)mEquip.attribute;

    public int SortNum => mEquip.sort;

    public abstract EquipPosition EquipPosition { get; }

    public bool IsSoulEquip => Category == Equip.CATEGORY.SoulEquip;

    public bool IsManaStone => Category == Equip.CATEGORY.ManaStone;

    public bool CanBuildUp => BuildUpNum < Equip.BuildUpMax;

    /// <summary>The unit that wears it; "" or "0" for none.</summary>
    public string GetMemberCardId() => values.EquippedCharacterId;

    public bool IsEquipped => !Ids.IsNobody(GetMemberCardId());

    /// <summary>The player has not looked at it yet.</summary>
    public bool IsNew { get; private set; }

    /// <summary>What it gives before any build-up; a mana stone's whole value.</summary>
    public Equip.VariableParameter InitialStatus { get; protected init; }

    /// <summary>What its build-up adds to that.</summary>
    public Equip.VariableParameter BuildUpStatus { get; protected init; }

    /// <summary>The values of a mana stone.</summary>
    public virtual MasekiBase? mManaStone => null;

    public virtual List<EquipEnchantData> EnchantList => [];

    public bool EnchantAny => EnchantList.Any(enchant => enchant.IsEffective());

    public int EnchantBuildUpAllCnt => EnchantList.Sum(enchant => enchant.BuildUpCnt);

    public int EnchantBuildUpMaxCnt => memberEquip?.enchant_enh_max_num ?? 0;

    public int ResetCnt => memberEquip?.reset_num ?? 0;

    public int ResetMaxCnt => memberEquip?.reset_max_num ?? 0;

    public string ResetItemId => memberEquip?.reset_item_id.ToString() ?? "";

    public int ResetItemUseCnt => memberEquip?.reset_item_num ?? 0;

    /// <summary>The passive skill that soul equipment brings.</summary>
    public virtual Passive? GetSkill() => null;

    /// <summary>The unit's passive slot, from 1, that this skill takes; 0 for none.</summary>
    public virtual int EquipSkillSlot => 0;

    static EquipNewIdData? NewPieces => DatabaseUser.CreateAsMyAccount().GetOrNull<EquipNewIdData>("0");

    /// <summary>Whether it adds numbers or percent; only mana stones know anything but numbers.</summary>
    public bool IsEqualUnitType(int type) => (mManaStone?.unit_type ?? Equip.NumberUnit) == type;

    public void SetLockStatus(int status)
    {
        values.LockStatus = status;
        if (memberEquip != null)
            memberEquip.lock_flg = status;
        if (memberSoulEquip != null)
            memberSoulEquip.lock_flg = status;
    }

    /// <summary>The player has looked at it.</summary>
    public void HideNew()
    {
        if (IsNew)
            NewPieces?.RemoveId(this);
        IsNew = false;
    }

    /// <summary>Null, and a line in the log, for a piece whose kind the master data doesn't know.</summary>
    protected static Equipment? FindMaster(string id, string memberId)
    {
        var master = DatabaseUser.CreateAsMyAccount().GetOrNull<Equipment>(id);
        if (master == null)
            Log.Warn($"Equipment {memberId} is of the unknown kind {id}.");
        return master;
    }
}
