namespace Game.Net.Api.Tutoj;

/// <summary>Ends the tutorial: the units drawn there become the player's.</summary>
public static class Finish
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Post("tutoj/finish", handling);
    }

    public sealed class Response() : TutorialResponse(PreMembers, KeepTutorialStep);
}
