namespace Game.UI.Screens.Quests;

/// <summary>One of the ways into adventure, as a menu shows it.</summary>
[TemplateRecord]
public sealed class QuestCategory
{
    public Category Kind;
    public Button TapArea = null!;
    public Text Title = null!;

    /// <summary>Stands above the title while that only tells when the way opens.</summary>
    public Text Name = null!;

    public enum Category
    {
        Story = 1,
        Enhancement = 2,
        SPQuest = 3,
        Arena = 4,
    }
}
