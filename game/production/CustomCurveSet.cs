namespace Game.Production;

/// <summary>
/// The curves of all productions by name. Those that end "up" begin slowly, those that end "down" end slowly, the more so
/// the higher their number. The last three are strengths of a shake over its time.
/// </summary>
public static class CustomCurveSet
{
    public static readonly Ease LINEAR = Ease.Linear;

    /// <summary>Stands at the end from the first moment.</summary>
    public static readonly Ease NO_CURVE = new(static _ => 1);

    public static readonly Ease Up10 = Up(10), Up20 = Up(20), Up30 = Up(30), Up40 = Up(40), Up50 = Up(50), Up75 = Up(75), Up100 = Up(100), Up200 = Up(200);
    public static readonly Ease Down10 = Down(10), Down20 = Down(20), Down30 = Down(30), Down40 = Down(40), Down50 = Down(50), Down90 = Down(90);
    public static readonly Ease UpToDown = Ease.InOutQuad;
    public static readonly Ease DownToUp = new(static t => t < 0.5f ? Ease.OutQuad.At(2 * t) / 2 : 0.5f + Ease.InQuad.At(2 * t - 1) / 2);

    public static readonly Ease ShakeLimitedUp = new(static t => t);
    public static readonly Ease ShakeLimitedDown = new(static t => 1 - t);
    public static readonly Ease ShakeLimitedUpToDown = new(static t => MathF.Sin(t * MathF.PI));

    static Ease Up(int strength) => new(t => MathF.Pow(t, 1 + strength / 25f));

    static Ease Down(int strength) => new(t => 1 - MathF.Pow(1 - t, 1 + strength / 25f));
}
