namespace Game.Net.Api.Arenaj;

/// <summary>Asks for a part of the arena's ranking.</summary>
public static class Ranking
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="before">0 for the arena that is open, 1 for the one before.</param>
        /// <param name="type">1 for the top, 2 for the places around the player's own.</param>
        public static void Fetch(ResponseHandling<Response> handling, string arenaId, int before, int type) =>
            Post("arenaj/ranking", handling, new { arena_id = arenaId, before, type });
    }

    public sealed class Response() : ApiResponse<Extra>();

    public sealed class Extra
    {
        public int prevArena = -1;
        public int myRank = -1;
        public Arena m_arena = new();
        public List<ArenaRankingData> ranking = [];
    }
}
