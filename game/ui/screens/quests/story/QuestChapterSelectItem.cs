/*
 * Fills one poster with a chapter's banner, number, name and status, and passes the chapter to the
 * caller's `enter` when the poster's button is tapped.
 */
namespace Game.UI.Screens.Quests;

/// <summary>A chapter as a poster.</summary>
public sealed class QuestChapterSelectItem : Component
{
    public PictureSlot Background = null!;
    public Text NumberText = null!;
    public Text TitleText = null!;
    public Image StatusIcon = null!;

    public void Setup(QuestChapter chapter, bool isNew, Action<QuestChapter> enter)
    {
        // The banner is found by id alone: chapter 3 loads the picture that ends in `chapter3`.
        Background.Show($"UI/quest/textures/banner/chapter/chapter{chapter.id}");
        (NumberText.Value, TitleText.Value) = (TextManager.GetFormat(TextId.QUEST_HEADER_TITLE_CHAPTER_F, chapter.id), chapter.name);
        StatusIcon.Show(isNew ? QuestStatus.New : QuestStatus.None);
        GetComponent<Button>()!.SetButtonOnClick(() => enter(chapter));
    }
}
