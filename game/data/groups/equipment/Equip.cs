/*
 * Builds a piece from its master record, the player's record and, for a mana stone, the matching
 * MasekiBase. Create looks the stone up first, Describe merges the records into the Parameter that
 * the base class keeps, and the constructor then computes enchantments and status once. Later
 * changes to the records don't recompute them.
 */
namespace Game.Data;

/// <summary>A weapon, an armour, an accessory or a mana stone that a player owns.</summary>
public sealed partial class Equip : EquipData
{
    /// <summary>
    /// Only reported as EnchantLimit; EquipEnchantData sizes the slot list by its own table of
    /// release levels, so the two have to change together.
    /// </summary>
    const int EnchantSlots = 4;

    readonly MemberEquip member;
    /// <summary>
    /// Null for other categories, and for a mana stone that has no matching values.
    /// </summary>
    readonly MasekiBase? stone;

    Equip(Equipment master, MemberEquip member, MasekiBase? stone) : base(master, Describe(master, member, stone))
    {
        this.member = member;
        this.stone = stone;
        EnchantList = EquipEnchantData.CreateList(member);
        // Has to follow the assignment of the stone, which the computer reads back through
        // mManaStone; before it, a mana stone would count as having no values.
        InitialStatus = EquipDataComputer.MakeStatusOfInitial(this);
        BuildUpStatus = EquipDataComputer.MakeStatusOfBuildUp(this);
    }

    public override MemberEquip memberEquip => member;

    public override MasekiBase? mManaStone => stone;

    public override List<EquipEnchantData> EnchantList { get; }

    public override EquipPosition EquipPosition => (EquipPosition)member.position;

    public override int PicId => mEquip.pic_id != 0 ? mEquip.pic_id : (int)Type;

    public static Equip Create(Equipment master, MemberEquip member) => new(master, member, FindManaStone(master, member));

    /// <summary>
    /// Null when the master data lacks the kind, which FindMaster logs.
    /// </summary>
    public static Equip? Create(MemberEquip member) =>
        FindMaster(member.m_eq_id, member.id) is { } master ? Create(master, member) : null;

    /// <summary>
    /// Matches on what the stone raises and on its rarity after the fallback to the master record.
    /// Without a match the piece keeps its master name and an initial status of zero.
    /// </summary>
    static MasekiBase? FindManaStone(Equipment master, MemberEquip member) =>
        CategoryOf(master, member) == CATEGORY.ManaStone
            ? DatabaseUser.CreateAsMyAccount().Find<MasekiBase>(stone =>
                stone.m_enchant_type == member.enchant_type_base && stone.rare == RareOf(master, member))
            : null;

    static Parameter Describe(Equipment master, MemberEquip member, MasekiBase? stone) => new()
    {
        MasterID = master.id,
        MemberID = member.id,
        Eq_category = CategoryOf(master, member),
        Eq_type = (TYPE)(member.eq_type != 0 ? member.eq_type : master.eq_type),
        Eq_kind = member.eq_kind,
        Rare = RareOf(master, member),
        Name = stone != null && ManaStoneNames.TryGetValue(member.enchant_type_base, out var name) ? TextManager.Get(name) : master.name,
        Rank = RankOf(master, member),
        SalePrice = member.price,
        LockStatus = member.lock_flg,
        EquippedCharacterId = member.t_member_card_id,
        BuildUpNum = member.enh_num,
        BuildUpCost = member.enh_mana,
        BuildUpSuccessRate = member.enh_rate,
        BuildUpPremiumRate = member.premium_enh_rate,
        EnchantLimit = EnchantSlots,
        EnchantBase = member.enchant_type_base,
        CreationDateTime = ServerDate.Read(ref member.created),
    };

    // A piece of its own is described by the player's record; 0 there leaves it to the master data.
    static CATEGORY CategoryOf(Equipment master, MemberEquip member) =>
        (CATEGORY)(member.eq_category != 0 ? member.eq_category : master.eq_category);

    /// <summary>
    /// A player's record with 0 and a master record with 4 give 4; with 5 in the player's record
    /// the result is 5.
    /// </summary>
    static int RareOf(Equipment master, MemberEquip member) => member.rare != 0 ? member.rare : master.rare;

    static RANK RankOf(Equipment master, MemberEquip member) => (RANK)(member.rank != 0 ? member.rank : master.rank);
}
