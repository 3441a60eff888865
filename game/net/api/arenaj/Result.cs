using Game.Net.Api.Battlej;

namespace Game.Net.Api.Arenaj;

/// <summary>Tells how a battle in the arena ended, and brings what it earned.</summary>
public static class Result
{
    public sealed class Request : Endpoint<Response>
    {
        public sealed class PostParameter
        {
            public string battle_id = "";
            public int result;
            public int kills;
            public int move_count;
            public int dead_count;
            public string report = "";      // a document of its own
        }

        public static void Fetch(ResponseHandling<Response> handling, PostParameter param) => Post("arenaj/result", handling, param);
    }

    public sealed class Response() : ApiResponse<Extra>(Members, Items, Cards, ArenaResults, ArenaProgress);

    public sealed class Extra : BattleOutcome
    {
        public MemberStageMission arena_missions = new();
    }
}
