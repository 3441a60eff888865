namespace Game.Production;

/// <summary>
/// The layers of what productions show. There are two worlds: the battlefield, and the empty one into which some commands
/// take those who take part.
/// </summary>
public static class StageLayers
{
    static readonly (string Normal, string Different)[] Pairs =
    [
        ("Default", "DifferentDimension"),
        ("CharaLayer", "CharaDifferentDimension"),
        ("EffectLayer", "EffectDifferentDimension"),
    ];

    public static string OfEffects(bool isDifferent) => Of(2, isDifferent);

    /// <summary>Where something of a layer belongs in one of the worlds. What no camera of theirs knows counts as scenery.</summary>
    public static int Translate(int layer, bool isDifferent)
    {
        if (layer == Layers.Find("UI"))
            return layer;
        var pair = Array.FindIndex(Pairs, pair => Layers.Find(pair.Normal) == layer || Layers.Find(pair.Different) == layer);
        return Layers.Number(Of(Math.Max(pair, 0), isDifferent));
    }

    /// <summary>What a camera of the battlefield sees of the empty world.</summary>
    public static LayerMask Translate(LayerMask mask) =>
        LayerMask.Of(Pairs.Where(pair => mask.Has(Layers.Number(pair.Normal))).Select(pair => pair.Different));

    static string Of(int pair, bool isDifferent) => isDifferent ? Pairs[pair].Different : Pairs[pair].Normal;
}
