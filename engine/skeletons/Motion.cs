namespace Engine;

/// <summary>One motion of a skeleton: keys for some of its values, and moments at which slots change their picture or order.</summary>
sealed class Motion(string name, float length, bool adds, MotionCurve[] curves, PictureKeys[] pictures, OrderKey[] orders)
{
    public string Name => name;

    public float Length => length;

    /// <summary>Adds to what lower tracks do in place of taking over from them.</summary>
    public bool Adds => adds;

    public void Apply(Span<float> values, float time)
    {
        foreach (var curve in curves)
            if (!adds)
                values[curve.Value] = curve.At(time);
            else if (curve.IsFactor)
                values[curve.Value] *= curve.At(time);
            else
                values[curve.Value] += curve.At(time);
    }

    /// <summary>Puts in the pictures and the order of drawing that hold at a time.</summary>
    public void Apply(SkeletonLook look, float time)
    {
        foreach (var keys in pictures)
            if (time >= keys.Keys[0].Time)
                look.Pictures[keys.Slot] = keys.At(time);
        for (var i = orders.Length - 1; i >= 0; i--)
            if (orders[i].Time <= time)
            {
                orders[i].Slots.CopyTo(look.Order, 0);
                return;
            }
    }
}

/// <summary>Keys with slopes for one of the pose's values.</summary>
/// <param name="IsFactor">Whether a motion that adds multiplies this value: sizes and colours.</param>
sealed record MotionCurve(int Value, bool IsFactor, CurveKey[] Keys)
{
    public float At(float time)
    {
        var keys = Keys;
        if (time <= keys[0].Time)
            return keys[0].Value;
        if (time >= keys[^1].Time)
            return keys[^1].Value;
        var (low, high) = (0, keys.Length - 1);
        while (high - low > 1)
        {
            var middle = (low + high) / 2;
            if (keys[middle].Time <= time)
                low = middle;
            else
                high = middle;
        }
        return Curve.Between(keys[low], keys[high], time);
    }
}

/// <summary>What a slot shows from certain times on; nothing is a picture too.</summary>
sealed record PictureKeys(int Slot, (float Time, string? Picture)[] Keys)
{
    public string? At(float time)
    {
        var last = 0;
        while (last + 1 < Keys.Length && Keys[last + 1].Time <= time)
            last++;
        return Keys[last].Picture;
    }
}

/// <summary>The slots in their drawing order from a time on.</summary>
sealed record OrderKey(float Time, int[] Slots);
