namespace Game.Net.Api.Eqj;

/// <summary>Strengthens soul equipment.</summary>
public static class SoulEqEnh
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="type">What it takes: 1 awakening stones, 2 the awakening item, 3 the piece's own item.</param>
        public static void Fetch(ResponseHandling<Response> handling, int memberSEqId, int type) =>
            Post("eqj/soul_eq_enh", handling, new { id = memberSEqId, type });
    }

    public sealed class Response() : ApiResponse(Mine(Items, SoulEquips));
}
