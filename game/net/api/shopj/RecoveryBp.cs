namespace Game.Net.Api.Shopj;

/// <summary>Fills up the arena's battle points, for diamonds.</summary>
public static class RecoveryBp
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("shopj/recoveryBp", handling);
    }

    public sealed class Response() : ApiResponse(Mine(Items, Members));
}
