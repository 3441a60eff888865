namespace Game.Production;

/// <summary>Finds the shader that mixes an effect in a certain way.</summary>
static class BlendShader
{
    static readonly Dictionary<BlendType, string> Names = new()
    {
        [BlendType.OPACITY] = "effectOpacity",
        [BlendType.ALPHATEST] = "effectAlphaTest",
        [BlendType.BLEND] = "effectAlphaBlend",
        [BlendType.ADD] = "effectAdd",
        [BlendType.SUB] = "effectSub",
        [BlendType.NEGA] = "effectNega",
    };

    /// <summary>The usual way is a part of the material's name.</summary>
    public static Shader? Of(BlendType type, Material material)
    {
        if (type == BlendType.DEFAULT)
            type = Names.Keys.FirstOrDefault(named => material.Name.Contains(named.ToString()), BlendType.BLEND);
        return Live.Resources.Load<Shader>($"Shaders/Effect/{Names[type]}");
    }
}
