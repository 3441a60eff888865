/*
 * Posts only the deck's number, not the equipment; the saved equipment comes back as the player's
 * own DeckEquips records.
 */
namespace Game.Net.Api.Deckj;

/// <summary>Saves what a deck's units wear now.</summary>
public static class SetEqs
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int deckNo) =>
            Post("deckj/set_eqs", handling, new { deck_no = deckNo });
    }

    public sealed class Response() : ApiResponse(Mine(DeckEquips));
}
