/*
 * Posts the boss's id and battle_count; AttackResponse holds the results and registers an
 * available log, while Response adds the record changes.
 */
namespace Game.Net.Api.Worldbossj;

/// <summary>Attacks a world boss.</summary>
public static class BattleStart
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string m_world_boss_id, int battle_count) =>
            Post("worldbossj/battle_start", handling, new { m_world_boss_id, battle_count });
    }

    public sealed class Response() : AttackResponse(Mine(Members, Items, Cards, Equips, ShowItems));
}
