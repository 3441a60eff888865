/*
 * Joins a master record, the player's record and an optional link to a unit into one piece of
 * equipment. The Create methods lead to one constructor, which fills the base class through
 * Describe, then looks up the skill and works out both statuses. These are settled at
 * construction, so a piece whose level has changed has to be created again.
 */
namespace Game.Data;

/// <summary>A unit's own equipment, which grows in levels and brings a passive skill.</summary>
public sealed class SoulEquipData : EquipData
{
    readonly MemberSoulEquip member;
    /// <summary>
    /// Null when the database has no link under the master's id; the build-up cost is then 0 and
    /// there is no awake stone.
    /// </summary>
    readonly UnitEquipCrossLinkData? link;
    readonly Passive? skill;

    SoulEquipData(Equipment master, MemberSoulEquip member, UnitEquipCrossLinkData? link) : base(master, Describe(master, member, link))
    {
        this.member = member;
        this.link = link;
        skill = Passive.Find(master.m_pcommand_id, member.command_lv);
        // The computer is given this object itself, so the fields are set first: read any earlier,
        // memberSoulEquip and GetSkill would still be empty.
        InitialStatus = EquipDataComputer.MakeStatusOfInitial(this);
        BuildUpStatus = EquipDataComputer.MakeStatusOfBuildUp(this);
    }

    public override MemberSoulEquip memberSoulEquip => member;

    public override EquipPosition EquipPosition => EquipPosition.SoulEquip;

    public override int EquipSkillSlot => member.set_command_no;

    /// <summary>
    /// Read at each call and not kept, so items come from the storage that the pages share at that
    /// moment; the singleton must exist by then.
    /// </summary>
    static ItemDataStorage Items => DataStorageWhenChangeScenePrefab.Instance!.Item;

    public static SoulEquipData Create(Equipment master, MemberSoulEquip member) =>
        new(master, member, DatabaseUser.CreateAsMyAccount().GetOrNull<UnitEquipCrossLinkData>(master.id));

    /// <summary>
    /// Null when no master is found for the record, so callers have to allow for it.
    /// </summary>
    public static SoulEquipData? Create(MemberSoulEquip member) =>
        FindMaster(member.m_eq_id, member.id) is { } master ? Create(master, member) : null;

    /// <summary>A piece that the player may not own, as it would be at a level.</summary>
    public static SoulEquipData Create(Equipment master, int level) => Create(master, new MemberSoulEquip
    {
        t_member_id = MemberAccount.Instance.GetMemberId(),
        m_eq_id = master.id,
        lv = level,
        command_lv = 1,
    });

    public override Passive? GetSkill() => skill;

    /// <summary>The summon stones of the unit that the piece belongs to.</summary>
    public ItemData? GetAwakeStone() => link == null ? null : Items.SelectById(link.m_card_id);

    /// <summary>The item that strengthens pieces of this rarity.</summary>
    public ItemData? GetStrItem() => Rare switch
    {
        2 => Items.SelectById(4401),
        3 => Items.SelectById(4402),
        4 => Items.SelectById(4403),
        _ => null,
    };

    static Equip.Parameter Describe(Equipment master, MemberSoulEquip member, UnitEquipCrossLinkData? link) => new()
    {
        MasterID = master.id,
        MemberID = member.id,
        Eq_category = Equip.CATEGORY.SoulEquip,
        Eq_type = Equip.TYPE.Sword,
        Rare = master.rare,
        Name = master.name,
        Rank = Equip.RANK.Common,
        SalePrice = member.price,
        LockStatus = member.lock_flg,
        EquippedCharacterId = member.t_member_card_id,
        BuildUpNum = member.lv,
        BuildUpCost = link?.piece_num ?? 0,
        CreationDateTime = ServerDate.Read(ref member.created),
    };
}
