namespace Engine;

/// <summary>Some of the 32 layers, a bit each. Templates write their names: "UI, Default".</summary>
public readonly record struct LayerMask(int Bits)
{
    public static readonly LayerMask All = -1;

    public static implicit operator LayerMask(int bits) => new(bits);

    public static LayerMask Of(params IEnumerable<string> names) => names.Aggregate(0, (bits, name) => bits | 1 << Layers.Number(name));

    public bool Has(int layer) => (Bits >> layer & 1) != 0;
}
