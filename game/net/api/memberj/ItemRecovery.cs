/*
 * Posts the item's id and how many to use, one unless the caller says otherwise; items and members
 * come back as record changes, a message in Extra.
 */
namespace Game.Net.Api.Memberj;

/// <summary>Uses items that fill up action points.</summary>
public static class ItemRecovery
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int itemId, int useNum = 1) =>
            Post("memberj/itemRecovery", handling, new { item_id = itemId, use_num = useNum });
    }

    public sealed class Response() : ApiResponse<Extra>(Mine(Items, Members));

    public sealed class Extra
    {
        public string message = "";
    }
}
