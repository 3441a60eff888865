/*
 * Hands the outcome of a battle to a later scene as a Quest record held by ShareObjectManager. One
 * of the Register methods stores it, FindQuest reads it, and ClearAll removes it in a call of its
 * own.
 */
namespace Game.Data;

/// <summary>What a battle leaves for the home scene, so that it leads back to where the player came from.</summary>
public static class SceneTransitionData
{
    const int EventCategory = 2;
    const int ArenaCategory = 3;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    static ShareObjectManager Shared => ShareObjectManager.Instance!;

    public static void RegisterQuest(long stageId, int category, bool firstClear) => Shared.SetData(new Quest
    {
        stageId = stageId.ToString(),
        category = category,
        firstClear = firstClear,
        eventDisplayDivision = DivisionOf(category, stageId.ToString()),
    });

    /// <summary>
    /// Leaves firstClear false and eventDisplayDivision at its enum default, so giveUp has to be
    /// looked at before either is relied on.
    /// </summary>
    public static void RegisterQuestGiveUp(long stageId, int category) =>
        Shared.SetData(new Quest { stageId = stageId.ToString(), category = category, giveUp = true });

    public static void RegisterArena() => Shared.SetData(new Quest { category = ArenaCategory });

    public static Quest? FindQuest() => Shared.GetData<Quest>();

    public static void ClearAll() => Shared.RemoveData<Quest>();

    /// <summary>
    /// Goes from the event stage to its dungeon to the division. A story stage, or a link missing
    /// from the database, gives Event.
    /// </summary>
    static Event.DisplayDivision DivisionOf(int category, string stageId) =>
        category == EventCategory
        && Mine.GetOrNull<EventStage>(stageId) is { } stage
        && Mine.GetOrNull<EventDungeon>(stage.m_event_dungeon_id) is { } dungeon
            ? dungeon.GetDisplayDivision()
            : Event.DisplayDivision.Event;

    public sealed class Quest
    {
        public string stageId = "";
        public int category;
        public bool firstClear;
        public bool giveUp;
        public Event.DisplayDivision eventDisplayDivision;      // the tab to return to
    }
}
