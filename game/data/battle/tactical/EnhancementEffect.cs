namespace Game.Data.Battle.Tactical;

/// <summary>What one state adds to a value: a number, or so many percent.</summary>
public readonly record struct EnhancementEffect(long value, EnhancementEffect.Unit unit)
{
    public enum Unit
    {
        Number = 1,
        Percentage = 2,
    }

    /// <summary>0 for an effect in percent.</summary>
    public long GetNumber() => unit == Unit.Number ? value : 0;

    /// <summary>The share, 0.2 for 20 percent; 0 for a number.</summary>
    public float GetPercentage() => unit == Unit.Percentage ? (float)value * 0.01f : 0;
}
