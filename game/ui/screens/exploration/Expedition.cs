using Game.Net.Api.Explorationj;
using Api = Game.Net.Api.Explorationj;

namespace Game.UI.Screens.Exploration;

/// <summary>The party below the tower, as the server has told last, and what it can be asked to do.</summary>
public sealed class Expedition
{
    /// <summary>A server whose clock is behind, or that can't answer, isn't asked again and again.</summary>
    static readonly TimeSpan BetweenQuestions = TimeSpan.FromMinutes(1);

    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.ITEMLIST_USE_ERROR_ITEM_INSUFFICIENT };

    List<ExplorationResult> found = [];
    ExplorationResponse? told;
    DateTime lastAsked;

    /// <summary>Null until the server has told something.</summary>
    public Data.Model.Exploration? Now { get; private set; }

    public bool IsRunning => Now?.starting == 1;

    /// <summary>Until they have gone on, and what they have found has arrived.</summary>
    public TimeSpan Left => (UntilNextFloor is var left && left > TimeSpan.Zero ? left : TimeSpan.Zero) + ExplorationTime.Delivery;

    /// <summary>They must have gone on, or may have while the machine slept, and nobody has asked yet.</summary>
    public bool HasNews => (Clock.HasSlept || UntilNextFloor < TimeSpan.Zero) && Clock.DateTimeNow - lastAsked > BetweenQuestions;

    static ServerSyncTime Clock => ServerSyncTime.Instance!;

    TimeSpan UntilNextFloor => Now!.base_date_time.ToFormattedTime().AddHours(ExplorationTime.HoursBetween) - Clock.DateTimeNow;

    public IEnumerator Ask()
    {
        lastAsked = Clock.DateTimeNow;
        return Ask<Api.Index.Response>(Api.Index.Request.Fetch);
    }

    /// <summary>Another party explores from now on.</summary>
    public IEnumerator ChangeParty(int deckNo) => Ask<Party.Response>(answer => Party.Request.Fetch(answer, deckNo));

    /// <summary>Sets out.</summary>
    /// <param name="floors">So many are paid for, and gone at once.</param>
    public IEnumerator GoForward(int deckNo, int floors) => Ask<Forward.Response>(answer => Forward.Request.Fetch(answer, deckNo, floors));

    /// <summary>What they have met since the last look, floor by floor. It is told once.</summary>
    public List<ExplorationResult> TakeFound()
    {
        var taken = found;
        found = [];
        return taken;
    }

    /// <summary>The player has seen it.</summary>
    public void Confirm() => Net.Api.Gachaj.ResultConfirmed.Request.Report(told!);

    IEnumerator Ask<T>(Action<ResponseHandling<T>> send) where T : ExplorationResponse
    {
        yield return Connection.Ask(send, out var asked, Refusals);
        if (!asked.HasSucceeded)
            yield break;
        DataStorageWhenChangeScenePrefab.Instance!.Follow(asked.Response!);
        told = asked.Response;
        Now = asked.Response!.Get(ExplorationResponse.Explorations).FirstOrDefault() ?? Now;
        found = asked.Response.Get(ExplorationResponse.Results);
        // Home shows when they go on.
        HomeAPIChecker.Instance!.InitializeLastAPITime();
    }
}
