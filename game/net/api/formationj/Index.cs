namespace Game.Net.Api.Formationj;

/// <summary>Asks for all formations that the player owns.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int memberId) => GetOf(memberId, "formationj/index", handling);
    }

    public sealed class Response() : ApiResponse(Mine(Formations));
}
