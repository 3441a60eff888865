/*
 * Offers a story once its stage is won and until End raises its counter; both sides take the
 * counter's key from CounterOf.
 */
namespace Server.Areas;

/// <summary>Scenes that are told at home. The client says when one was seen to its end.</summary>
static class HomeStories
{
    public static JsonArray List(Call call) =>
        [.. call.Master.HomeStories.All.Where(story => HasWon(call, story.m_quest_stage_id) && call.Counters.Total(CounterOf(story.id)) == 0).Select(story => story.id)];

    public static void End(Call call)
    {
        var story = call.Master.HomeStories.Find(call.Payload.Int("story_no")) ?? throw new Refusal(ErrorCode.NoStory);
        call.Counters.Add(CounterOf(story.id));
    }

    /// <summary>
    /// Stage 0 needs no win. For stage 5, reached 6 passes, reached 5 only with is_cleared 1;
    /// missing progress fails.
    /// </summary>
    static bool HasWon(Call call, int stage) => stage == 0
        || call.Player.MainStage.Only is { } progress && int.TryParse(progress.m_quest_stage_id, out var reached) && (reached > stage || reached == stage && progress.is_cleared == 1);

    static string CounterOf(int story) => $"home story {story}";
}
