/*
 * Posts the chosen stage, deck and helper, and takes the answer as a battle setup. The list given
 * to the base class names the records that the answer may change. Once the base class has dealt
 * with the answer, the response registers the setup's support.
 */
namespace Game.Net.Api.Battlej;

/// <summary>Asks for a battle: its waves, and the units that fight it.</summary>
public static class Ready
{
    public sealed class Request : Endpoint<Response>
    {
        public sealed class PostParameter
        {
            public string stage_id = "0";
            public string category = "0";
            public string deck_no = "0";
            public string t_member_formation_id = "0";
            public string help_member_id = "0";
            public string help_card_position = "0";
        }

        public static void Fetch(ResponseHandling<Response> handling, PostParameter param) => Post("battlej/ready", handling, param);
    }

    public sealed class Response() : BattleSetupResponse(Mine(
        Cards, Equips, SoulEquips, BattleFormations, Battles,
        Stages, HardStages, SubStages, HardSubStages, EventStages, SeenStories))
    {
        protected override void OnReceived()
        {
            base.OnReceived();
            // Comes after the base call; an answer that leaves Setup null registers no support.
            Setup?.RegisterSupport();
        }
    }
}
