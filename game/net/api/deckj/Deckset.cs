namespace Game.Net.Api.Deckj;

/// <summary>Saves a deck's units, in the order of their places.</summary>
public static class Deckset
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int deckNo, List<int> cardIdList) =>
            Post("deckj/deckset", handling, new { deck_no = deckNo, t_member_card_id = cardIdList });
    }

    public sealed class Response() : ApiResponse(Mine(Decks));
}
