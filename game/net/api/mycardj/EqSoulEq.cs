/*
 * Posts two ids as strings, the unit's and the soul equipment's; the answer declares soul
 * equipment as its one change, and no cards.
 */
namespace Game.Net.Api.MyCardj;

/// <summary>Puts soul equipment on a unit.</summary>
public static class EqSoulEq
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string memberCardId, string memberSoulEquipId) =>
            Post("mycardj/eq_soul_eq", handling, new { t_member_card_id = memberCardId, t_member_soul_eq_id = memberSoulEquipId });
    }

    public sealed class Response() : ApiResponse(SoulEquips);
}
