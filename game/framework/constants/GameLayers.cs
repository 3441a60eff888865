namespace Game.Framework;

/// <summary>The layers by which cameras choose what they see.</summary>
public static class GameLayers
{
    static readonly string[] Names =
    [
        "Default",
        "TransparentFX",
        "Ignore Raycast",
        "UI",
        "Water",
        "PostEffect",
        "MapObjectLayer",
        "CharaLayer",
        "CharaStateEffect",
        "EffectLayer",
        "DifferentDimension",
        "CharaDifferentDimension",
        "EffectDifferentDimension",
        "HIDE",
        "Capture",
    ];

    /// <summary>Makes the names known; needed before any template is loaded.</summary>
    public static void Register()
    {
        for (var i = 0; i < Names.Length; i++)
            Layers.Name(i, Names[i]);
    }
}
