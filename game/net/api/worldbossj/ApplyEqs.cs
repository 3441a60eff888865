namespace Game.Net.Api.Worldbossj;

/// <summary>Puts the saved equipment back on the attackers.</summary>
public static class ApplyEqs
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Post("worldbossj/apply_eqs", handling);
    }

    public sealed class Response() : ApiResponse(Equips, SoulEquips);
}
