/*
 * Finds what a unit wears by matching the unit's key against the equipment records of one player,
 * whose database the two Create methods choose.
 */
namespace Game.Data;

/// <summary>Equipment from the records of any player, for friends, opponents and battles.</summary>
public sealed class ReferToDatabase(IEnumerable<MemberEquip> equips, IEnumerable<MemberSoulEquip> soulEquips) : IRequiredDataAcquisition
{
    /// <summary>For units that wear nothing.</summary>
    public static readonly ReferToDatabase None = new([], []);

    public static ReferToDatabase CreateUseMyDB() => Create(DataBaseManagerUtility.GetDBUser());

    /// <summary>
    /// An id that stands for nobody falls back to the player's own records.
    /// </summary>
    public static ReferToDatabase CreateUseOtherDB(string memberId) =>
        Ids.IsNobody(memberId) ? CreateUseMyDB() : Create(DatabaseUser.CreateAsMember(memberId));

    public IEnumerable<EquipData> GetEquippedData(MemberCard card)
    {
        var id = card.GetKey();
        // Lazy, as is the whole result: each pass over it searches the records and creates the
        // pieces again.
        var worn = equips.Where(piece => piece.t_member_card_id == id).Select(Equip.Create);
        var soul = soulEquips.Where(piece => piece.t_member_card_id == id).Take(1).Select(SoulEquipData.Create);
        // OfType drops the pieces that came out as null.
        return worn.Concat<EquipData?>(soul).OfType<EquipData>();
    }

    static ReferToDatabase Create(DatabaseUser user) => new(user.GetAll<MemberEquip>().Values, user.GetAll<MemberSoulEquip>().Values);
}
