namespace Battles;

/// <summary>The five units that most players have first, as strong as they are to be.</summary>
public static class Party
{
    // One of each kind that a unit can wear besides its weapon: armour against blows, a ring for strength.
    const int Armour = 9;
    const int Ring = 14;

    static readonly int[] Units = [5001011, 5002015, 3015013, 3006014, 1001011];

    /// <param name="evolutions">Stars above those that the units were born with.</param>
    /// <param name="buildUp">How often everything that they wear was built up; from 5 on it is of a better kind.</param>
    /// <param name="first">The number of the first card: two parties need numbers of their own.</param>
    /// <param name="guest">Fights in the last one's place.</param>
    public static List<MemberCard> Make(int level, int evolutions, int buildUp, int first = 1, int guest = 0)
    {
        var records = DatabaseUser.CreateAsMyAccount();
        return [.. (guest == 0 ? Units : [.. Units.SkipLast(1), guest]).Select((id, place) =>
        {
            var unit = records.GetOrNull<Unit>(id)!;
            var card = new MemberCard
            {
                id = first + place, m_card_id = id, lv = level, lv_max = unit.lv_max, rare = Math.Min(6, unit.rare + evolutions), attribute = unit.attribute,
            };
            int[] kinds = [unit.atk_type, Armour, Ring];
            records.Register([.. kinds.Select((kind, position) => Piece(records, card, kind, position + 1, buildUp))]);
            return card;
        })];
    }

    static MemberEquip Piece(DatabaseUser records, MemberCard card, int kind, int position, int buildUp)
    {
        var rank = buildUp / 5;
        var pieces = records.GetAll<Equipment>().Values.Where(piece => piece.eq_category == position && piece.eq_type == kind).OrderBy(piece => piece.rare).ToList();
        var piece = pieces[Math.Min(rank, pieces.Count - 1)];
        return new MemberEquip
        {
            id = $"{card.id * 10 + position}", m_eq_id = piece.id, eq_category = piece.eq_category, eq_type = piece.eq_type, rare = piece.rare, rank = piece.rank,
            enh_num = buildUp, position = position, t_member_card_id = $"{card.id}",
        };
    }
}
