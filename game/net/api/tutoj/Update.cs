namespace Game.Net.Api.Tutoj;

/// <summary>Tells the server that a step of the tutorial is done.</summary>
public static class Update
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(int step, ResponseHandling<Response> handling) => Post($"tutoj/update/{step}", handling);
    }

    public sealed class Response() : TutorialResponse(PreMembers, KeepTutorialStep);
}
