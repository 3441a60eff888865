using System.Buffers;

namespace Engine;

/// <summary>The elements of a list as they were, in borrowed memory: what a loop walks while hooks change the list.</summary>
readonly struct Snapshot<T> : IDisposable where T : class
{
    readonly T[] array;
    readonly int count;

    Snapshot(T[] array, int count) => (this.array, this.count) = (array, count);

    public ReadOnlySpan<T> Items => array.AsSpan(0, count);

    public static Snapshot<T> Of(List<T> list)
    {
        var array = ArrayPool<T>.Shared.Rent(list.Count);
        list.CopyTo(array);
        return new Snapshot<T>(array, list.Count);
    }

    public void Dispose()
    {
        array.AsSpan(0, count).Clear();
        ArrayPool<T>.Shared.Return(array);
    }
}
