/*
 * Requests a page's background sprite ahead of time and shows it when the page starts, where 0
 * leaves the picture alone and -1 makes it transparent.
 */
namespace Game.Story;

/// <summary>Changes the place behind the characters.</summary>
sealed class BackgroundEffector(Director director) : Staff(director)
{
    const int Keep = 0, None = -1;

    public override void Preload(Scenario page)
    {
        if (page.Background is not (Keep or None))
            Resources.Request<Sprite>(PathOf(page));
    }

    public override void DirectStart(Scenario page)
    {
        if (page.Background == Keep)
            return;
        var picture = Hub.Background;
        // If the sprite is missing, the former one stays and is made opaque below.
        if (page.Background != None && Resources.Get<Sprite>(PathOf(page)) is { } place)
            (picture.Sprite, picture.Color) = (place, Color.White);
        picture.Color = picture.Color.WithAlpha(page.Background == None ? 0 : 1);
    }

    /// <summary>
    /// Padded to four digits: 7 gives stage_image_0007.
    /// </summary>
    static string PathOf(Scenario page) => $"UI/2ddemo/textures/background/stage_image_{page.Background:D4}";
}
