/*
 * Hands a page's line to the subtitle window and its name to the plate; IsDirecting holds while
 * letters are still to come, and Skip writes them at once.
 */
namespace Game.Story;

/// <summary>Writes the line, and puts the speaker's name above it.</summary>
sealed class SubtitleEffector(Director director) : Staff(director)
{
    public override bool IsDirecting => Hub.Subtitle.IsInAction;

    /// <summary>
    /// Show doesn't hide the arrow; it comes on with the last letter and stays off for an empty
    /// line.
    /// </summary>
    public override void DirectSetup(Scenario page) => Hub.Subtitle.NextArrow.Enabled = false;

    public override void DirectStart(Scenario page)
    {
        Hub.Subtitle.Show(page.Subtitle, page.Font, page.SubtitleWindow, page.IsTyped);
        Hub.NamePlateText.Value = page.NamePlate;
        Hub.NamePlateImage.Enabled = page.NamePlate != "";
        if (Hub.NamePlateBase.Rect is { } plate)
            plate.Anchored = plate.Anchored with { X = Hub.SelectPosition(page.NamePlatePosition).X };
    }

    public override void Skip() => Hub.Subtitle.ShowAll();
}
