namespace Game.Net.Api.MyCardj;

/// <summary>Marks a unit as the player's favourite.</summary>
public static class Fav
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int cardId) => Post("mycardj/fav", handling, new { id = cardId });
    }

    public sealed class Response() : ApiResponse(Members);
}
