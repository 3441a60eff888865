namespace Game.Net.Api.Accountj;

/// <summary>Asks whether the player can go on elsewhere.</summary>
public static class CheckLinked
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("accountj/check_linked", handling);
    }

    public sealed class Response() : ApiResponse(Mine(Accounts));
}
