/*
 * Sends a GET without parameters and declares all its results as record changes.
 */
namespace Game.Net.Api.Questj;

/// <summary>Asks how far the player is in the story.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("questj/index", handling);
    }

    /// <summary>
    /// Campaigns are read under episode_act_bonus here; Sp reads the same type under
    /// event_act_bonus.
    /// </summary>
    public sealed class Response() : ApiResponse(
        Stages, HardStages, SubStages, HardSubStages, StageMissions, StageMissionRewards,
        new Records<QuestCampaign>("episode_act_bonus"), SkipStages);
}
