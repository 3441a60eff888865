namespace Game.Net.Api.Prememberj;

/// <summary>Asks how far the player has come in the tutorial.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) =>
            Get("prememberj/index", handling, MemberAccount.Instance.GetMemberId());
    }

    public sealed class Response() : ApiResponse(PreMembers, KeepTutorialStep);
}
