/*
 * Gets the dresses as RemodelingData, through a Records made here for the answer's
 * m_home_backgrounds.
 */
namespace Game.Net.Api.Homej;

/// <summary>Asks for the home screen's dresses.</summary>
public static class EventBg
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("homej/event_bg", handling);
    }

    public sealed class Response() : ApiResponse(Mine(new Records<RemodelingData>("m_home_backgrounds")));
}
