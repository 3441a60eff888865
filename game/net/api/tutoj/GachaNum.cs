namespace Game.Net.Api.Tutoj;

/// <summary>Asks how often the tutorial's gacha may be drawn.</summary>
public static class GachaNum
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("tutoj/gachaNum", handling);
    }

    public sealed class Response() : TutorialResponse();
}
