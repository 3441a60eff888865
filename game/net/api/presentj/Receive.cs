/*
 * Posts a list of present ids; the answer changes the stored records, while Extra tells the caller
 * what came out.
 */
namespace Game.Net.Api.Presentj;

/// <summary>Takes presents out of the box.</summary>
public static class Receive
{
    public sealed class Request : Endpoint<Response>
    {
        /// <summary>
        /// With is_all fixed at 0, the caller has to name each present.
        /// </summary>
        public static void Fetch(ResponseHandling<Response> handling, List<int> id) =>
            Post("presentj/receive", handling, new { id, is_all = 0 });
    }

    /// <summary>
    /// Presents stands here twice, plain and as Remove, so one answer can bring presents and delete
    /// others.
    /// </summary>
    public sealed class Response() : ApiResponse<Extra>(Mine(
        Items, Cards, MarkEquips, Equips, Presents, Rebirths, Presents.Remove, ShowItems));

    public sealed class Extra
    {
        public int is_box_item;
        public List<MemberItem> t_member_items = [];
        public List<TicketcardGachaResult> ticket_card_gacha_result = [];
    }

    /// <summary>What a ticket among the presents has drawn.</summary>
    public sealed class TicketcardGachaResult
    {
        public List<GachaResults> gacha_results = [];
    }
}
