/*
 * Adds an index by wearer to the storage of equipment and of soul equipment. WornBy builds it from
 * all worn pieces on first use, and both Reload methods drop it, so the next call sees the new
 * objects. The two sealed classes only say how to find a record's master and build its piece.
 */
namespace Game.Data;

/// <summary>All pieces of one kind, and who wears them.</summary>
public abstract class WornDataStorage<TMember, TData>(DatabaseUser user) : BaseDataStorage<Equipment, TMember, TData>(user)
    where TMember : class, IModel
    where TData : EquipData
{
    // Made when it is first asked for: every unit of a list asks.
    ILookup<string, TData>? byWearer;

    public override void Reload()
    {
        base.Reload();
        byWearer = null;
    }

    public override TData? Reload(string id)
    {
        byWearer = null;
        return base.Reload(id);
    }

    /// <summary>
    /// A unit that wears nothing gets an empty sequence, as a lookup doesn't throw for an unknown
    /// key.
    /// </summary>
    public IEnumerable<TData> WornBy(string characterId) =>
        (byWearer ??= All.Where(piece => piece.IsEquipped).ToLookup(piece => piece.GetMemberCardId()))[characterId];
}

public sealed class EquipDataStorage(DatabaseUser user) : WornDataStorage<MemberEquip, EquipData>(user)
{
    protected override string GetMasterId(MemberEquip member) => member.m_eq_id;

    protected override EquipData MakeData(Equipment master, MemberEquip member) => Equip.Create(master, member);
}

public sealed class SoulEquipDataStorage(DatabaseUser user) : WornDataStorage<MemberSoulEquip, SoulEquipData>(user)
{
    protected override string GetMasterId(MemberSoulEquip member) => member.m_eq_id;

    protected override SoulEquipData MakeData(Equipment master, MemberSoulEquip member) => SoulEquipData.Create(master, member);
}
