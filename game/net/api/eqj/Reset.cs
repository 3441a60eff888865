namespace Game.Net.Api.Eqj;

/// <summary>Takes back what was built up on a piece of equipment.</summary>
public static class Reset
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string memberEqId) =>
            Post("eqj/reset", handling, new { t_member_eq_id = memberEqId });
    }

    public sealed class Response() : ApiResponse(Mine(Equips, Items));
}
