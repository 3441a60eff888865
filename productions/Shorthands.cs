namespace Productions;

/// <summary>Short words for what timelines write in every line.</summary>
public static class Shorthands
{
    public static readonly Color white = C(1, 1, 1), black = C(0, 0, 0), gray = C(0.5f, 0.5f, 0.5f), clear = C(0, 0, 0, 0),
        red = C(1, 0, 0), green = C(0, 1, 0), blue = C(0, 0, 1), cyan = C(0, 1, 1), magenta = C(1, 0, 1), yellow = C(1, 0.92157f, 0.01569f);

    /// <summary>The light in which everything is lost for a moment. It is warm, as it fills the screen of somebody who plays at night.</summary>
    public static readonly Color glare = C(1, 0.95f, 0.85f), noGlare = C(1, 0.95f, 0.85f, 0);

    public static Vector3 V(float x, float y, float z) => new(x, y, z);

    /// <summary>The same size along all axes.</summary>
    public static Vector3 S(float scale) => new(scale);

    public static Color C(float r, float g, float b, float a = 1) => new(r, g, b, a);

    /// <summary>Frames as seconds.</summary>
    public static float F(float frames) => SkillProductionBase.Frame(frames);
}
