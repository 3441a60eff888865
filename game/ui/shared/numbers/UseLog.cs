using Game.Network.Api;

namespace Game.UI;

/// <summary>
/// What the player has used on a page, shown at once and sent later, all in one request. A page with entries asks for a
/// moment before it is left: <c>IsChangeScene</c> is whether the log is empty, <c>CancelChangeScene</c> sends it.
/// </summary>
public sealed class UseLog
{
    readonly List<int[]> entries = [];

    public bool IsEmpty => entries.Count == 0;

    /// <summary>Each entry ends with how often it happened in a row.</summary>
    public IReadOnlyList<int[]> Entries => entries;

    /// <summary>The same once more only raises the last entry's count: the order of uses is kept.</summary>
    public void Add(params int[] use)
    {
        if (entries.Count > 0 && entries[^1].AsSpan(0, use.Length).SequenceEqual(use))
            entries[^1][^1]++;
        else
            entries.Add([.. use, 1]);
    }

    /// <summary>
    /// Sends everything, if there is anything, and waits. Afterwards the log is empty: what was refused is told to the
    /// player, and the page shows again what the server knows.
    /// </summary>
    public IEnumerator Send<T>(Action<ResponseHandling<T>, List<int[]>> fetch, IReadOnlyDictionary<int, TextId>? refusals = null) where T : ApiResponse
    {
        if (IsEmpty)
            yield break;
        var sent = new ResponseHandling<T>();
        fetch(sent, [.. entries]);
        entries.Clear();
        yield return Connection.Ask(sent, refusals);
    }
}
