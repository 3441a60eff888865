namespace Game.Net.Api.Questj;

/// <summary>Asks for the events that are open now, and how often they may still be played.</summary>
public static class Sp
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("questj/sp", handling);
    }

    public sealed class Response() : ApiResponse(
        Events.ReplaceAll, new Records<EventDungeon>("m_event_dungeons").ReplaceAll, EventStages.ReplaceAll,
        new Records<QuestCampaign>("event_act_bonus"));
}
