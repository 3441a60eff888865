namespace Engine;

/// <summary>
/// Where something stands in a camera's list, back to front: sorting order, then render queue, then distance (far ones
/// first) or, inside a canvas, the place in the tree.
/// </summary>
public readonly record struct SortKey(ulong Bits) : IComparable<SortKey>
{
    public static SortKey InWorld(int order, int queue, float distance) => new(Start(order, queue) | ~Sortable(distance));

    public static SortKey InCanvas(int order, int queue, int place) => new(Start(order, queue) | (uint)place);

    public int CompareTo(SortKey other) => Bits.CompareTo(other.Bits);

    static ulong Start(int order, int queue) =>
        (ulong)(ushort)(Math.Clamp(order, short.MinValue, short.MaxValue) - short.MinValue) << 48 | (ulong)(ushort)queue << 32;

    /// <summary>The number's bits, turned so that larger numbers have larger bits.</summary>
    static uint Sortable(float value)
    {
        var bits = BitConverter.SingleToUInt32Bits(value);
        return (bits & 0x80000000) != 0 ? ~bits : bits | 0x80000000;
    }
}
