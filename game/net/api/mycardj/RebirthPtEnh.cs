namespace Game.Net.Api.MyCardj;

/// <summary>Gives points to a unit's status.</summary>
public static class RebirthPtEnh
{
    public sealed class Request : Endpoint<Response>
    {
        /// <summary>So many steps for one status, named as in <see cref="Data.Model.RebirthConfig"/>.</summary>
        public sealed class OpsParameter
        {
            public string key = "";
            public int cnt;
        }

        public static void Fetch(ResponseHandling<Response> handling, int cardId, List<OpsParameter> ops) =>
            Post("mycardj/rebirth_pt_enh", handling, new { t_member_card_id = cardId, ops });
    }

    public sealed class Response() : ApiResponse(Rebirths);
}
