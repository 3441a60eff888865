namespace Game.Net.Api.MyCardj;

/// <summary>Lets a unit be born again: it begins at the first level, with points to give away.</summary>
public static class Rebirth
{
    public sealed class Request : Endpoint<Response>
    {
        // How it is paid
        public const int USE_STONE = 1;
        public const int USE_BOOK = 2;

        public static void Fetch(ResponseHandling<Response> handling, int cardId, int type) =>
            Post("mycardj/rebirth", handling, new { id = cardId, type });
    }

    public sealed class Response() : ApiResponse(Cards, Rebirths, Items);
}
