namespace Game.Net.Api.Deckj;

/// <summary>Asks for all decks, and the equipment that was saved with them.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int memberId) => GetOf(memberId, "deckj/index", handling);
    }

    public sealed class Response() : ApiResponse(Mine(Decks, DeckEquips));
}
