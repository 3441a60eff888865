namespace Game.Net.Api;

/// <summary>
/// Runs a list of requests, so many at a time, and tells when all have succeeded. A failed one leaves the order
/// unfinished: its owner hears of it and decides.
/// </summary>
public sealed class SequentialApiHandler
{
    readonly Queue<Action> taskQueue = new();
    Action? whenComplete;
    Func<ApiResponse, bool, bool>? whenOneEnds;
    int totalCount;
    int completeCount;

    public int GetTotalCount() => totalCount;

    /// <summary>How many requests have been started; their answers may still be out.</summary>
    public int GetFinishTaskCount() => totalCount - taskQueue.Count;

    /// <summary>
    /// Starts the order. <paramref name="onProcess"/> hears of every answer, with whether it is a success, and may stop
    /// the order by saying no.
    /// </summary>
    public void Order(IEnumerable<Action> processes, Action? onComplete, Func<ApiResponse, bool, bool>? onProcess, int simultaneous = 1)
    {
        (whenComplete, whenOneEnds) = (onComplete, onProcess);
        foreach (var process in processes)
            taskQueue.Enqueue(process);
        totalCount = taskQueue.Count;
        for (var i = 0; i < simultaneous; i++)
            StartNext();
    }

    /// <summary>What a request of the order is given, so that the order hears of its end.</summary>
    public ResponseHandling<T> MakeResponseHandling<T>() where T : ApiResponse =>
        ResponseHandling<T>.Create(OnSucceeded, response => whenOneEnds?.Invoke(response, false));

    void StartNext()
    {
        if (taskQueue.TryDequeue(out var process))
            process();
    }

    void OnSucceeded(ApiResponse response)
    {
        if (whenOneEnds?.Invoke(response, true) == false)
            return;
        if (++completeCount == totalCount)
            whenComplete?.Invoke();
        else
            StartNext();
    }
}
