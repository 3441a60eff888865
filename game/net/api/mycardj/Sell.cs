namespace Game.Net.Api.MyCardj;

/// <summary>Sells a unit. What it wore stays with the player.</summary>
public static class Sell
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int cardId, int type) =>
            Post("mycardj/sell", handling, new { id = new[] { cardId }, type });
    }

    public sealed class Response()
        : ApiResponse(Cards.Remove, Rebirths.Remove, Members, Items, Equips, SoulEquips, DeckEquips, WorldBossDeckEquip);
}
