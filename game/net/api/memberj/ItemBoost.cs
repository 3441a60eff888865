namespace Game.Net.Api.Memberj;

/// <summary>Uses an item that works for a time.</summary>
public static class ItemBoost
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int itemId) =>
            Post("memberj/itemBoost", handling, new { item_id = itemId });
    }

    public sealed class Response() : ApiResponse(Mine(Items, ItemActivations, Members));
}
