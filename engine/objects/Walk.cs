namespace Engine;

/// <summary>Goes through a list as it was when the loop began: whoever is met may destroy himself or move elsewhere.</summary>
public struct Walk<T> : IEnumerator<T> where T : class
{
    readonly Snapshot<T> snapshot;
    int next;

    internal Walk(List<T> list) => snapshot = Snapshot<T>.Of(list);

    public readonly T Current => snapshot.Items[next - 1];

    readonly object IEnumerator.Current => Current;

    public bool MoveNext() => next < snapshot.Items.Length && ++next > 0;

    public void Reset() => next = 0;

    public readonly void Dispose() => snapshot.Dispose();
}
