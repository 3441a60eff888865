namespace Game.Net.Api.Worldbossj;

/// <summary>Asks with which units somebody got into the ranking.</summary>
public static class RankingDeckDetail
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="category">1 for the ranking of this run, 2 for the best scores of all.</param>
        public static void Fetch(ResponseHandling<Response> handling,
            int category, string m_world_boss_id, int battle_count, string t_member_id) =>
            Post("worldbossj/ranking_deck_detail", handling, new { category, m_world_boss_id, battle_count, t_member_id });
    }

    public sealed class Response() : ApiResponse<Extra>();

    public sealed class Extra
    {
        public WorldBossRankingDeck worldboss_ranking_deck = new();
    }
}
