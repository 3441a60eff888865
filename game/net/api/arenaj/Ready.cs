/*
 * Posts the chosen defender, deck and formation, stores the answer's records, then builds the
 * battle's Setup from its first entry.
 */
using Game.Net.Api.Battlej;

namespace Game.Net.Api.Arenaj;

/// <summary>Asks for a battle against one of the arena's defenders.</summary>
public static class Ready
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string defenderId, int deckNo, int formationId) =>
            Post("arenaj/ready", handling, new { defender_id = defenderId, deck_no = deckNo, t_member_formation_id = formationId });
    }

    public sealed class Response() : BattleSetupResponse(Cards, Equips, BattleFormations, Battles)
    {
        protected override void OnReceived()
        {
            // Fills Setup, which stays null without an entry, so this must come before the
            // correction.
            base.OnReceived();
            Setup?.CorrectAce();
        }
    }
}
