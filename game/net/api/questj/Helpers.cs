/*
 * Posts a stage and its category; the units on offer come as record changes, the lists of member
 * ids in Extra.
 */
namespace Game.Net.Api.Questj;

/// <summary>Asks who can lend a unit for a stage.</summary>
public static class Helpers
{
    public sealed class Request : Endpoint<Response>
    {
        public sealed class PostParameter
        {
            public string stage_id = "0";
            public string category = "0";
        }

        public static void Fetch(ResponseHandling<Response> handling, PostParameter param) => Post("questj/helpers", handling, param);
    }

    /// <summary>
    /// These records belong to several players, so they are sorted by ByOwner, where answers about
    /// the player use Mine.
    /// </summary>
    public sealed class Response() : ApiResponse<Extra>(ByOwner(Friends, Cards, Rebirths, Equips, SoulEquips));

    public sealed class Extra
    {
        public List<string> follow_member_ids = [];
        public List<string> recommend_member_ids = [];
        public int already_help_all;
    }
}
