/*
 * Posts the gacha's id and the number of draws. What was drawn enters the records through the
 * declared changes, while Extra carries the results to show, the gachas and the bonus items.
 */
namespace Game.Net.Api.Gachaj;

/// <summary>Draws so many units.</summary>
public static class Lottery
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int id, int num) =>
            Post("gachaj/lottery", handling, new { id, num });
    }

    public sealed class Response() : ApiResponse<Extra>(Members, Items, Cards, MarkEquips, Equips, Rebirths);

    public sealed class Extra
    {
        public int open_review;
        public string review_url = "";
        public List<GachaResults> gacha_results = [];
        public List<Gachas> m_gachas = [];
        public List<MemberItem> gacha_bonus = [];
    }
}
