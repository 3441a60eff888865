namespace Game.Net.Api.MyCardj;

/// <summary>Turns items into points for a unit that was born again.</summary>
public static class RebirthPtItem
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int cardId, List<(int ItemId, int Count)> ops) =>
            Post("mycardj/rebirth_pt_item", handling,
                new { t_member_card_id = cardId, ops = ops.ConvertAll(op => new[] { op.ItemId, op.Count }) });
    }

    public sealed class Response() : ApiResponse(Rebirths, Items);
}
