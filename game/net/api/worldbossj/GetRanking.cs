namespace Game.Net.Api.Worldbossj;

/// <summary>Asks who has hurt the world bosses most.</summary>
public static class GetRanking
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("worldbossj/get_ranking", handling);
    }

    public sealed class Response() : ApiResponse(Mine(new Records<WorldBossRanking>("world_boss_ranking")));
}
