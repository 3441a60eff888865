using Game.Network.Api;

namespace Game.UI;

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
    public IEnumerator Send<TResponse>(
        Action<ResponseHandling<TResponse>, IReadOnlyList<(T Use, int Count)>> fetch, IReadOnlyDictionary<int, TextId>? refusals = null)
        where TResponse : ApiResponse
    {
        if (IsEmpty)
            yield break;
        yield return Connection.Wait<TResponse>(answer => fetch(answer, entries), out var sent);
        entries.Clear();
        yield return Connection.Tell(sent, refusals);
    }
}
