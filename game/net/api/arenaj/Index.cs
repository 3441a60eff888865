namespace Game.Net.Api.Arenaj;

/// <summary>Asks for the arena that is open, its defenders, and how the player stands.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="again">Whether to send all of it, also what the client has been told before.</param>
        public static void Fetch(ResponseHandling<Response> handling, string arenaId, bool again) =>
            Post("arenaj/index", handling, new { arena_id = arenaId, get_flg = again ? 1 : 0 });
    }

    public sealed class Response() : ApiResponse<Extra>(
        Members, Items, Arenas, ArenaRanks, new Records<ArenaAceBonus>("m_ace_bonuses"), ArenaDefenders, ArenaDefenderCards, ArenaResults, ArenaProgress, DeckAces)
    {
        /// <summary>The address of the arena's own page.</summary>
        public string arena_info_url => First?.TextOf("arena_info_url") ?? "";
    }

    public sealed class Extra
    {
        public int arena_state;
        public string waiting_arena_name = "";
        public WaitingArenaInfo waiting_arena_result = new();
        public List<ArenaResultInfo> arena_result_info = [];
        public List<ArenaDefenderChosen> arena_defender_info = [];
    }
}
