namespace Game.Net.Api.Eqj;

/// <summary>Strengthens one of a piece's enchantments.</summary>
public static class EnchantEnh
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="no">The enchantment's place, from 1.</param>
        public static void Fetch(ResponseHandling<Response> handling, string memberEqId, int no) =>
            Post("eqj/enchant_enh", handling, new { t_member_eq_id = memberEqId, no });
    }

    public sealed class Response() : ApiResponse(Mine(Equips, Items));
}
