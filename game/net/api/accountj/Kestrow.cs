namespace Game.Net.Api.Accountj;

/// <summary>Asks whether the publisher knows the player.</summary>
public static class Kestrow
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("accountj/Kestrow", handling);
    }

    public sealed class Response() : ApiResponse();
}
