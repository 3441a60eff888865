namespace Game.Net.Api.App;

/// <summary>Logs in to another player's account with their take-over password. A refusal says why.</summary>
public static class TakeOver
{
    public enum Purpose
    {
        Link = 1,
        GoOn = 2,
    }

    public sealed class Request : Endpoint<Response>
    {
        /// <param name="displayId">As the player reads it on the other device.</param>
        public static void Fetch(ResponseHandling<Response> handling, Purpose purpose, string displayId, string password) =>
            Post("api/takeover_login", handling,
                new { email = DisplayId.ToMemberId(displayId), password, iAction = (int)purpose }, Failures.ToCaller);
    }

    public sealed class Response() : ApiResponse()
    {
        /// <summary>What the take-over itself is asked for with.</summary>
        public string token => TextOf("token");

        public string error => TextOf("error");
    }
}
