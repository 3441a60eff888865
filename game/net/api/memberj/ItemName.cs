namespace Game.Net.Api.Memberj;

/// <summary>Gives the player another name, for an item.</summary>
public static class ItemName
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string name) => Post("memberj/itemName", handling, new { name });
    }

    public sealed class Response() : ApiResponse(Mine(Items, Members, PreMembers));
}
