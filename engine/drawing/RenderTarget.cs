namespace Engine;

/// <summary>A picture that cameras draw, and that can be shown like any other. Several cameras may share one.</summary>
public sealed class RenderTarget(int width, int height, bool isDepth = false) : Texture(width, height)
{
    /// <summary>Whether it keeps distances in place of colours.</summary>
    public bool IsDepth => isDepth;
}
