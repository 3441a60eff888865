/*
 * Sends a GET without parameters, though it changes the player's state; members and items come
 * back as changes.
 */
namespace Game.Net.Api.Shopj;

/// <summary>Makes room for more equipment.</summary>
public static class EqMax
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("shopj/eqMax", handling);
    }

    public sealed class Response() : ApiResponse(Members, Items);
}
