namespace Game.Net.Api.Arenaj;

/// <summary>Chooses the unit that leads a deck into the arena.</summary>
public static class SetAce
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int deckNum, int aceMemberId) =>
            Post("arenaj/set_ace/", handling, new { deck_no = deckNum, t_member_card_id = aceMemberId });
    }

    public sealed class Response() : ApiResponse(DeckAces);
}
