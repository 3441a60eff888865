namespace Game.Net.Api.Tutoj;

/// <summary>Asks for the units of the tutorial's battles.</summary>
public static class Party
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("tutoj/party", handling);
    }

    public sealed class Response() : TutorialResponse();
}
