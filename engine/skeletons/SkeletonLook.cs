/*
 * Keeps a picture name for each slot and the slot indices from back to front; SkeletonMesh holds a
 * copy and compares it with the skeleton's to learn when its layout is out of date.
 */
namespace Engine;

/// <summary>What each slot shows, and in which order they are drawn.</summary>
sealed class SkeletonLook
{
    public SkeletonLook(SkeletonPlan plan)
    {
        Pictures = [.. plan.Slots.Select(slot => slot.Picture)];
        Order = [.. Enumerable.Range(0, Pictures.Length)];
    }

    public string?[] Pictures { get; }

    public int[] Order { get; }

    public void CopyFrom(SkeletonLook other)
    {
        other.Pictures.CopyTo(Pictures, 0);
        other.Order.CopyTo(Order, 0);
    }

    public bool Equals(SkeletonLook other) => Order.AsSpan().SequenceEqual(other.Order) && Pictures.AsSpan().SequenceEqual(other.Pictures);
}
