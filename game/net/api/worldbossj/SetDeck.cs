namespace Game.Net.Api.Worldbossj;

/// <summary>Saves the units that attack, 0 for an empty place.</summary>
public static class SetDeck
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string m_world_boss_id, int[] t_member_card_ids) =>
            Post("worldbossj/set_deck", handling, new { m_world_boss_id, t_member_card_ids });
    }

    public sealed class Response() : ApiResponse(Mine(WorldBossDecks));
}
