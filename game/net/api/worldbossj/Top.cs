namespace Game.Net.Api.Worldbossj;

/// <summary>Asks for the world boss of these days, and how the player stands against it.</summary>
public static class Top
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("worldbossj/top", handling);
    }

    public sealed class Response() : ApiResponse<Extra>(Mine(
        Items, Cards, Equips, new Records<WorldBossData>("world_boss_data"), WorldBossMembers, WorldBossDecks,
        new Records<WorldBossCommand>("world_boss_commands"), WorldBossDeckEquips, ShowItems));

    public sealed class Extra
    {
        public List<WorldBossRankingResult> ranking_results = [];
        public string m_world_boss_id = "";
        public int battle_count;
        public string left_battle_datetime = "";
        public List<WorldBossAvailableDropItem> available_drop_items = [];
        public bool is_interval;                    // between two bosses
        public bool is_conform_next_boss;
        public string next_battle_datetime = "";
        public string tomorrow_datetime = "";
        public string info_url = "";
        public int num_recovery;                    // attacks that one key adds
        public string story_no = "";                // to be played first
    }
}
