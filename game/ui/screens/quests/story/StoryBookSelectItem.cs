/*
 * Shows one numbered page, whose button passes the page's story number to the caller and can be
 * pressed only if the page is playable.
 */
namespace Game.UI.Screens.Quests;

/// <summary>A page of a story book.</summary>
public sealed class StoryBookSelectItem : Component
{
    public Button MainButton = null!;
    public Text ButtonTitle = null!;

    public void Setup(int number, StoryBookPage page, Action<string> play)
    {
        ButtonTitle.Value = $"{number}";
        MainButton.Interactable = page.IsPlayable;
        MainButton.SetButtonOnClick(() => play(page.StoryNumber));
    }
}
