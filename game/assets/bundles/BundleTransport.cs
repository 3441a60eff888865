using Game.Http;

namespace Game.Assets;

/// <summary>The way from the asset server to this machine. Whatever goes wrong on it is tried again.</summary>
sealed class BundleTransport(SubdivisionABManager files, BundleLists lists)
{
    const int UsualLimit = 5;
    const int Tries = 5;
    const double PauseSecond = 0.5;
    const double SlowestBytesPerSecond = 10_000;
    const int NotFound = 404;

    readonly AssetDeploymentServer server = new() { ProcessLimit = UsualLimit };
    volatile bool lacksRoom;

    /// <summary>Who speaks with the player. Without anybody, downloads are tried for ever.</summary>
    public IDownloadQuestions? Questions { get; set; }

    /// <summary>How many files may be on their way at once.</summary>
    public int ProcessLimit
    {
        set => server.ProcessLimit = int.Max(1, value);
    }

    /// <summary>How long a file may take that weighs next to nothing.</summary>
    public double PatienceSecond { get; set; } = 30;

    /// <summary>Ends when the bundle is here, or when the server has said twice that there is none. None can have an impossible name.</summary>
    public IEnumerator Fetch(string bundle)
    {
        if (!SubdivisionABManager.IsName(bundle))
        {
            Log.Warn($"\"{bundle}\" is no name of a bundle.");
            yield break;
        }
        var wasMissing = false;
        for (var tries = 1; ; tries++)
        {
            var offered = lists.Find(bundle);
            var transfer = Request(bundle, offered);
            yield return transfer;
            var answer = transfer.Result!;
            if (answer is { Status: 200, Error: "" })
            {
                offered?.isDownloadComplete = true;
                yield break;
            }
            var isMissing = answer.Status == NotFound;
            if (wasMissing || !isMissing)
                Log.Warn($"Bundle {bundle}: {Describe(answer)}");
            if (wasMissing && isMissing)
                yield break;
            wasMissing = isMissing;
            yield return tries % Tries == 0 && Questions != null ? Questions.AskToRetry(bundle, lacksRoom) : Delay.RealSeconds(PauseSecond);
        }
    }

    /// <summary>Ends when the list is here, or when the player has been sent to the title without it.</summary>
    public IEnumerator FetchList(string key)
    {
        for (var tries = 1; ; tries++)
        {
            var transfer = server.Fetch("List/" + BundleLists.FileOf(key), PatienceSecond, content => lists.Read(key, content));
            yield return transfer;
            var answer = transfer.Result!;
            if (answer.Content is BundleAttribute.List list)
            {
                lists.Take(key, list);
                yield break;
            }
            Log.Warn($"Bundle list {key}: {Describe(answer)}");
            if (tries == Tries)
            {
                Questions?.GiveUp(answer.Status);
                yield break;
            }
            yield return Delay.RealSeconds(PauseSecond);
        }
    }

    Pending<HttpAnswer> Request(string bundle, BundleAttribute? offered)
    {
        var patience = PatienceSecond + (offered?.bytes ?? 0) / SlowestBytesPerSecond;
        return server.Fetch("Android/" + bundle.ToLowerInvariant(), patience, content =>
        {
            try
            {
                files.Store(bundle, content, offered);
                lacksRoom = false;
            }
            catch (Exception error)
            {
                lacksRoom = error is IOException or UnauthorizedAccessException;
                throw;
            }
            return null;
        });
    }

    static string Describe(HttpAnswer answer) => $"status {answer.Status} {answer.Error}";
}
