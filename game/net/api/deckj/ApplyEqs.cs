namespace Game.Net.Api.Deckj;

/// <summary>Puts the equipment that was saved with a deck back on its units.</summary>
public static class ApplyEqs
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int deckNo) =>
            Post("deckj/apply_eqs", handling, new { deck_no = deckNo });
    }

    public sealed class Response() : ApiResponse(Equips, SoulEquips);
}
