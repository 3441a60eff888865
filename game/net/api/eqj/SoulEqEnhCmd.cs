namespace Game.Net.Api.Eqj;

/// <summary>Raises the skill of a piece of soul equipment by a level.</summary>
public static class SoulEqEnhCmd
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string memberSEqId) =>
            Post("eqj/soul_eq_enhCmd", handling, new { id = memberSEqId });
    }

    public sealed class Response() : ApiResponse(Mine(Items, SoulEquips));
}
