namespace Game.UI.Screens.Units;

/// <summary>
/// A unit and the player's things as they will be once the server has heard of all that was used. Nothing here is true
/// before: if the server refuses, unit and things are what they were.
/// </summary>
/// <typeparam name="T">What makes two uses the same.</typeparam>
public sealed class UnitDraft<T>(UICharacter unit) where T : notnull
{
    readonly Dictionary<int, ItemData> items = [];

    /// <summary>A copy, to be changed.</summary>
    public UICharacter Unit { get; } = unit.Clone();

    public UseLog<T> Log { get; } = new();

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>One of the player's things, with what would be left of it.</summary>
    public ItemData Item(int id) => items.TryGetValue(id, out var item) ? item : items[id] = Home.Item.SelectById(id)!.Clone();

    /// <summary>Tells the server, if there is anything to tell. Make a new draft afterwards, whatever it has said.</summary>
    public IEnumerator Send<TResponse>(
        Action<ResponseHandling<TResponse>, IReadOnlyList<(T Use, int Count)>> fetch, out ResponseHandling<TResponse> sent,
        IReadOnlyDictionary<int, TextId>? refusals = null)
        where TResponse : ApiResponse =>
        Finish(Log.Send(fetch, out sent, refusals), sent);

    static IEnumerator Finish<TResponse>(IEnumerator sending, ResponseHandling<TResponse> sent) where TResponse : ApiResponse
    {
        yield return sending;
        if (sent.HasSucceeded)
            Home.Follow(sent.Response!);
    }
}
