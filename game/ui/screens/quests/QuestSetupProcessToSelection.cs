using Questj = Game.Net.Api.Questj;

namespace Game.UI.Screens.Quests;

/// <summary>Brings what is known of the story and of events up to date.</summary>
public sealed class QuestSetupProcessToSelection
{
    public bool HasSucceeded { get; private set; }

    /// <summary>Ends with the first request that fails.</summary>
    public IEnumerator Run()
    {
        yield return Connection.Wait<Questj.Index.Response>(Questj.Index.Request.Fetch, out var story);
        if (!story.HasSucceeded)
            yield break;
        yield return Connection.Wait<Questj.Sp.Response>(Questj.Sp.Request.Fetch, out var events);
        if (!events.HasSucceeded)
            yield break;
        QuestProgressMapper.MapAll();
        HasSucceeded = true;
    }
}
