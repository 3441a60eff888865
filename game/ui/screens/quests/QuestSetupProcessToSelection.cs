using Game.Data.DataGroup;
using Game.Network;
using Questj = Game.Network.Api.Questj;

namespace Game.UI;

/// <summary>Brings what is known of the story and of events up to date.</summary>
public sealed class QuestSetupProcessToSelection
{
    public bool HasSucceeded { get; private set; }

    /// <summary>Ends with the first request that fails.</summary>
    public IEnumerator Run()
    {
        var story = new ResponseHandling<Questj.Index.Response>();
        Questj.Index.Request.Fetch(story);
        yield return Connection.Wait(story);
        if (!story.HasSucceeded)
            yield break;
        var events = new ResponseHandling<Questj.Sp.Response>();
        Questj.Sp.Request.Fetch(events);
        yield return Connection.Wait(events);
        if (!events.HasSucceeded)
            yield break;
        QuestProgressMapper.MapAll();
        HasSucceeded = true;
    }
}
