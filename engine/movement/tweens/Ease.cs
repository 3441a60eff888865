using System.Reflection;

namespace Engine;

/// <summary>How a movement spreads over its time: from the share of the time to the share of the way, which may pass 1.</summary>
public sealed class Ease(Func<float, float> shape)
{
    /// <summary>How far the "back" eases pass their end: a tenth of the way.</summary>
    const float Overshoot = 1.70158f;

    public static readonly Ease Linear = new(static t => t);

    /// <summary>Stays at the start until the time is over.</summary>
    public static readonly Ease Hold = new(static t => t < 1 ? 0 : 1);

    public static readonly Ease InSine = new(static t => 1 - MathF.Cos(t * MathF.PI / 2)), OutSine = InSine.Turned, InOutSine = InSine.Twofold;
    public static readonly Ease InQuad = new(static t => t * t), OutQuad = InQuad.Turned, InOutQuad = InQuad.Twofold;
    public static readonly Ease InCubic = new(static t => t * t * t), OutCubic = InCubic.Turned, InOutCubic = InCubic.Twofold;
    public static readonly Ease InExpo = new(static t => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1))), OutExpo = InExpo.Turned, InOutExpo = InExpo.Twofold;
    public static readonly Ease InBack = new(static t => t * t * ((Overshoot + 1) * t - Overshoot)), OutBack = InBack.Turned, InOutBack = InBack.Twofold;
    public static readonly Ease InElastic = new(static t => t <= 0 ? 0 : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f)), OutElastic = InElastic.Turned;
    public static readonly Ease InBounce = new(static t => 1 - Bounce(1 - t)), OutBounce = InBounce.Turned;

    static readonly Dictionary<string, Ease> Names = typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static)
        .ToDictionary(field => field.Name, field => (Ease)field.GetValue(null)!, StringComparer.OrdinalIgnoreCase);

    /// <summary>What a movement without an ease of its own takes: quick at first, soft at the end.</summary>
    public static Ease Default => OutQuad;

    Ease Turned => new(t => 1 - shape(1 - t));

    Ease Twofold => new(t => t < 0.5f ? shape(2 * t) / 2 : 1 - shape(2 - 2 * t) / 2);

    /// <summary>Finds an ease by its name in files, "out-back".</summary>
    public static Ease? Find(string name) => Names.GetValueOrDefault(name.Replace("-", ""));

    /// <summary>A drawn curve; its last key is the end of the time.</summary>
    public static implicit operator Ease(Curve curve) => new(t => curve.Evaluate(t * curve.Length));

    public float At(float share) => shape(share);

    static float Bounce(float t)
    {
        const float Width = 2.75f;
        const float Height = Width * Width;
        var middle = t < 1 / Width ? 0 : t < 2 / Width ? 1.5f / Width : t < 2.5f / Width ? 2.25f / Width : 2.625f / Width;
        var floor = t < 1 / Width ? 0 : t < 2 / Width ? 0.75f : t < 2.5f / Width ? 0.9375f : 0.984375f;
        return Height * (t - middle) * (t - middle) + floor;
    }
}
