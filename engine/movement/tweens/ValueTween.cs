namespace Engine;

/// <summary>Moves one value from where it stands to its end.</summary>
/// <param name="mix">The value on the way from start to end; the share may lie outside 0 to 1.</param>
sealed class ValueTween<T>(object? target, Func<T> get, Action<T> set, Func<T, T> end, Func<T, T, float, T> mix, double seconds, Ease? ease) : Tween(target)
{
    T from = default!;
    T to = default!;

    public override double Seconds => seconds;

    private protected override void Read()
    {
        from = get();
        to = end(from);
    }

    private protected override void Restore() => set(from);

    private protected override void Show(double moment) =>
        set(mix(from, to, (ease ?? Ease.Default).At(seconds <= 0 ? 1 : (float)(moment / seconds))));
}
