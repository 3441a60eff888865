/*
 * Paints a unit's portrait in one of three formats, with its element icon and stars;
 * UpdateCharaImage does it all, and UpdateRare can also be called alone to redraw just the stars.
 */
namespace Game.UI.Screens.Units;

/// <summary>A unit's portrait with its element and stars.</summary>
public sealed class UnitCharacterImage : Component
{
    public PictureSlot CharaImage = null!;
    public Image attribute_image = null!;
    public List<Image> rare_imageList = [];

    public enum LoadImageType
    {
        Long = 0,
        Middle = 1,
        Short = 2,
    }

    public void UpdateCharaImage(UICharacter data, LoadImageType loadType)
    {
        // Whatever is neither Long nor Middle gets the short picture.
        CharaImage.Show(loadType switch
        {
            LoadImageType.Long => data.LongImagePath,
            LoadImageType.Middle => data.MiddleImagePath,
            _ => data.ShortImagePath,
        });
        ElementSprites.Icons.Show(attribute_image, data.StatusData.attribute);
        UpdateRare(data.StatusData.rare);
    }

    public void UpdateRare(int rare) => RaritySprites.Fill(rare_imageList, rare);
}
