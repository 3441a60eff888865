/*
 * Gives out, by type, the function that blends two values by a share.
 */
namespace Engine;

/// <summary>The way between two values, for every type that can be moved.</summary>
static class Mixing
{
    /// <summary>
    /// Float and double don't clamp the share: from 0 to 10, 1.1 gives 11, which lets eases
    /// overshoot.
    /// </summary>
    static readonly Dictionary<Type, Delegate> Known = new()
    {
        [typeof(float)] = (float from, float to, float share) => from + (to - from) * share,
        [typeof(double)] = (double from, double to, float share) => from + (to - from) * share,
        [typeof(Vector2)] = (Vector2 from, Vector2 to, float share) => Vector2.Lerp(from, to, share),
        [typeof(Vector3)] = (Vector3 from, Vector3 to, float share) => Vector3.Lerp(from, to, share),
        [typeof(Vector4)] = (Vector4 from, Vector4 to, float share) => Vector4.Lerp(from, to, share),
        [typeof(Color)] = Color.Lerp,
        [typeof(Quaternion)] = Quaternion.Slerp,
    };

    /// <summary>
    /// The cast needs each entry to be exactly a Func&lt;T, T, float, T&gt; for its key; another
    /// signature throws here, not when the table is built.
    /// </summary>
    public static Func<T, T, float, T> Of<T>() =>
        Known.TryGetValue(typeof(T), out var mix) ? (Func<T, T, float, T>)mix : throw new ArgumentException($"nothing lies between two values of {typeof(T).Name}");
}
