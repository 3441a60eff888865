namespace Game.UI.Screens.Quests;

/// <summary>How far the player is with a stage, an episode or a dungeon, as its mark shows it.</summary>
public enum QuestStatus
{
    None = 0,
    New = 1,
    Clear = 2,
    ClearGold = 3,
    Complete = 4,
}

public static class QuestMarks
{
    static readonly SpriteTable Marks = new(
        "UI/Quest/Atlas/quest_atlas", "", "quest_status_new", "quest_status_clear1", "quest_status_clear2", "quest_status_complete");

    public static void Show(this Image image, QuestStatus status) => Marks.Show(image, (int)status);
}
