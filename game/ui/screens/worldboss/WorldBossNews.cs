using Game.Net.Api.Worldbossj;
using Game.Story;

namespace Game.UI.Screens.WorldBoss;

/// <summary>What the player sees once, before all else: the story of a boss that has come, and what those that have gone were worth.</summary>
public static class WorldBossNews
{
    public static IEnumerator Tell(Top.Extra told)
    {
        if (told.story_no is not "" and var story)
        {
            told.story_no = "";
            yield return DemoScriptPlayer.Show(story);
            EndStory.Request.Fetch(story);
        }
        if (told.ranking_results is { Count: > 0 } results)
        {
            told.ranking_results = [];
            yield return WorldBossRankingResultController.Open(results);
            ResultConfirmed.Request.Fetch();
        }
    }
}
