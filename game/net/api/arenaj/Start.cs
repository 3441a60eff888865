namespace Game.Net.Api.Arenaj;

/// <summary>Begins the battle that was made ready, and pays for it.</summary>
public static class Start
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string battleId) =>
            Post("arenaj/start", handling, new { battle_id = battleId });
    }

    public sealed class Response() : ApiResponse(Members);
}
