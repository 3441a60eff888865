namespace Game.UI.Kit;

/// <summary>
/// What the player has used on a page, shown at once and sent later, all in one request. A page with entries asks for a
/// moment before it is left: <c>IsChangeScene</c> is whether the log is empty, <c>CancelChangeScene</c> sends it.
/// </summary>
/// <typeparam name="T">What makes two uses the same.</typeparam>
public sealed class UseLog<T> where T : notnull
{
    readonly List<(T Use, int Count)> entries = [];

    public bool IsEmpty => entries.Count == 0;

    /// <summary>In the order of use, each with how often it happened in a row.</summary>
    public IReadOnlyList<(T Use, int Count)> Entries => entries;

    public void Add(T use)
    {
        if (entries.Count > 0 && entries[^1].Use.Equals(use))
            entries[^1] = (use, entries[^1].Count + 1);
        else
            entries.Add((use, 1));
    }

    /// <summary>
    /// Sends everything, if there is anything, and waits. Then the log is empty, also after a refusal, which the player is
    /// told: the page shows again what the server knows.
    /// </summary>
    /// <param name="sent">Has the answer, once the wait is over.</param>
    public IEnumerator Send<TResponse>(
        Action<ResponseHandling<TResponse>, IReadOnlyList<(T Use, int Count)>> fetch, out ResponseHandling<TResponse> sent,
        IReadOnlyDictionary<int, TextId>? refusals = null)
        where TResponse : ApiResponse
    {
        if (!IsEmpty)
            return Finish(Connection.Wait(answer => fetch(answer, entries), out sent), sent, refusals);
        sent = new();
        return Array.Empty<object>().GetEnumerator();
    }

    IEnumerator Finish<TResponse>(IEnumerator waiting, ResponseHandling<TResponse> sent, IReadOnlyDictionary<int, TextId>? refusals)
        where TResponse : ApiResponse
    {
        yield return waiting;
        entries.Clear();
        yield return Connection.Tell(sent, refusals);
    }
}
