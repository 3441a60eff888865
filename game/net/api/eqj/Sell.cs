/*
 * Posts two lists of ids, one for each kind of equipment. The answer's deletions take the sold
 * pieces out of the records, and UnmarkSold takes them out of the stored list of new pieces.
 */
namespace Game.Net.Api.Eqj;

/// <summary>Sells equipment.</summary>
public static class Sell
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, List<string> memberIdList, List<string> memberSoulIdList) =>
            Post("eqj/sell", handling, new { t_member_eq_id = memberIdList, t_member_soul_eq_id = memberSoulIdList });
    }

    public sealed class Response() : ApiResponse(Mine(
        Members, Items, DeckEquips, WorldBossDeckEquip, Equips.Remove, SoulEquips.Remove, UnmarkSold));

    /// <summary>What is gone is no longer new.</summary>
    static void UnmarkSold(RecordWriter writer)
    {
        // Null when no such list is stored; the loop then changes nothing.
        var news = DatabaseUser.CreateAsMyAccount().GetOrNull<EquipNewIdData>("0");
        foreach (var entry in writer.Delete)
        {
            // Each entry is read under both keys, and the flag tells RemoveId which kind the ids
            // belong to.
            news?.RemoveId(isSoulEquip: false, entry.ReadKeys<MemberEquip>(ApiResponse.Equips.Key));
            news?.RemoveId(isSoulEquip: true, entry.ReadKeys<MemberSoulEquip>(ApiResponse.SoulEquips.Key));
        }
    }
}
