namespace Game.Net.Api.MyCardj;

/// <summary>Raises one of a unit's skills by a level.</summary>
public static class EnhCmd
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="commandNo">The skill's place among those of its category, from 1.</param>
        public static void Fetch(ResponseHandling<Response> handling, int cardId, int commandCategory, int commandNo) =>
            Post("mycardj/enhCmd", handling, new { t_member_card_id = cardId, category = commandCategory, no = commandNo });
    }

    public sealed class Response() : ApiResponse(Items, Cards);
}
