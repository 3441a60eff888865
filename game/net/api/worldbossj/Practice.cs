namespace Game.Net.Api.Worldbossj;

/// <summary>Attacks a world boss to see how it would go: nothing is won or lost.</summary>
public static class Practice
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string m_world_boss_id) =>
            Post("worldbossj/practice", handling, new { m_world_boss_id });
    }

    public sealed class Response() : AttackResponse();
}
