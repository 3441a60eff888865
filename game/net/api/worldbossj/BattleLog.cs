/*
 * Posts a boss's id and keeps the log that comes back in the player's own database.
 */
namespace Game.Net.Api.Worldbossj;

/// <summary>Asks how the attackers have fared.</summary>
public static class BattleLog
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string m_world_boss_id) =>
            Post("worldbossj/battle_log", handling, new { m_world_boss_id });
    }

    public sealed class Response() : ApiResponse<Extra>()
    {
        /// <summary>
        /// Stored under another type than the WorldBossBattleLogInstant of AttackResponse, so the
        /// two logs are separate records.
        /// </summary>
        protected override void OnReceived() =>
            DatabaseUser.CreateAsMyAccount().Register(new WorldBossBattleLogCache { log = extra.battle_log });
    }

    public sealed class Extra
    {
        public WorldBossBattleLog battle_log = new();
    }
}
