namespace Game.Net.Api.Shopj;

/// <summary>Fills up the action points, for diamonds.</summary>
public static class Recovery
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("shopj/recovery", handling);
    }

    public sealed class Response() : ApiResponse(Mine(Items, Members));
}
