namespace Engine;

/// <summary>A list to look at but not to change. Walking it takes nothing from the heap.</summary>
public readonly struct ListView<T>(List<T> list) : IReadOnlyList<T> where T : class
{
    public int Count => list.Count;

    public T this[int index] => list[index];

    public Walk<T> GetEnumerator() => new(list);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => new Walk<T>(list);

    IEnumerator IEnumerable.GetEnumerator() => new Walk<T>(list);
}
