namespace Game.Production;

// Recoloured copies of an effect's pictures, for what a change of hue in the material can't do.
public partial class SkillProductionBase
{
    /// <summary>Copies of all pictures of an effect, in another hue; the last places may be empty.</summary>
    public virtual Texture?[] CloneEffectTextures(string effectName, float hue, bool isOffset = false)
    {
        var renderers = LoadTemplate(EffectFolder + effectName)?.GetAllInTree<SurfaceRenderer>(includeInactive: true) ?? [];
        var copies = new Texture?[renderers.Count];
        var count = 0;
        foreach (var picture in renderers.Select(renderer => renderer.Picture).OfType<Texture>().Distinct())
            copies[count++] = Recolour(new Texture(picture.Width, picture.Height, picture.CopyPixels()) { Name = picture.Name }, hue, isOffset);
        return copies;
    }

    /// <summary>Gives every pixel the same hue.</summary>
    public virtual Texture SetTextureHue(Texture texture, float hue) => Recolour(texture, hue, isOffset: false);

    /// <summary>Turns the hue of every pixel by a share of the colour circle.</summary>
    public virtual Texture SetTextureHueOffset(Texture texture, float hueOffset) => Recolour(texture, hueOffset, isOffset: true);

    /// <summary>Shows such copies on an effect, each in place of the picture whose name it has.</summary>
    public virtual void ReplaceEffectTextures(ObjectListID objectId, Texture?[] textures) => Manager.OnTree<SurfaceRenderer>(objectId, renderer =>
    {
        if (renderer.Picture is { } shown && Array.Find(textures, picture => picture?.Name == shown.Name) is { } other)
            renderer.Picture = other;
    });

    static Texture Recolour(Texture picture, float hue, bool isOffset)
    {
        var pixels = picture.CopyPixels();
        for (var i = 0; i < pixels.Length; i += 4)
        {
            var (own, saturation, value) = Color.FromBytes(pixels[i], pixels[i + 1], pixels[i + 2]).ToHsv();
            var color = Color.FromHsv(isOffset ? own + hue : hue, saturation, value);
            (pixels[i], pixels[i + 1], pixels[i + 2]) = ((byte)MathF.Round(color.R * 255), (byte)MathF.Round(color.G * 255), (byte)MathF.Round(color.B * 255));
        }
        picture.Update(pixels);
        return picture;
    }
}
