/*
 * Posts a master id and declares no record changes, so the outcome is there only in Extra, for the
 * caller to read from the response.
 */
namespace Game.Net.Api.MyCardj;

/// <summary>Asks what the last evolution of a unit will bring.</summary>
public static class ChkMaxEvo
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int masterId) =>
            Post("mycardj/chk_max_evo", handling, new { id = masterId });
    }

    public sealed class Response() : ApiResponse<Extra>();

    public sealed class Extra
    {
        public int is_rare_reward;
        public List<MemberItem> max_rare_reward = [];
    }
}
