/*
 * Posts a unit's id with a list of steps; items and cards come back as record changes.
 */
namespace Game.Net.Api.MyCardj;

/// <summary>Strengthens a unit with items, step by step.</summary>
public static class Enh
{
    public sealed class Request : Endpoint<Response>
    {
        /// <summary>
        /// Each step goes out as three bare numbers, so their order matters: (1, 25, 3) becomes [1,
        /// 25, 3]. The steps keep the list's order.
        /// </summary>
        public static void Fetch(ResponseHandling<Response> handling, int cardId, List<(int Kind, int ItemId, int Count)> ops) =>
            Post("mycardj/enh", handling,
                new { t_member_card_id = cardId, ops = ops.ConvertAll(op => new[] { op.Kind, op.ItemId, op.Count }) });
    }

    public sealed class Response() : ApiResponse<Extra>(Items, Cards);

    public sealed class Extra
    {
        public List<MemberItem> max_rare_reward = [];
    }
}
