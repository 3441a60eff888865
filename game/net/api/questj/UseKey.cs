namespace Game.Net.Api.Questj;

/// <summary>Lets an event be played more often today, for keys.</summary>
public static class UseKey
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string eventId, int useNum) =>
            Post("questj/use_key", handling, new { event_id = eventId, num = useNum });
    }

    public sealed class Response() : ApiResponse(Items);
}
