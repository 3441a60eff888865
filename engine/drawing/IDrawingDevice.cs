namespace Engine;

/// <summary>Turns lists of triangles into pictures.</summary>
public interface IDrawingDevice : IDisposable
{
    /// <summary>Draws what a camera sees into its target.</summary>
    void Draw(Camera camera, DrawList list);

    /// <summary>Draws a picture over a whole target, or the screen.</summary>
    void Copy(Texture from, RenderTarget? to, Material through);

    /// <summary>Reads a texture, or the screen, back into a picture of its own.</summary>
    Texture Read(Texture? source);
}
