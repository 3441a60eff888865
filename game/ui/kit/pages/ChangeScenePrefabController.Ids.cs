/*
 * Numbers the pages: the controller finds templates and keeps made pages by these ids, and the
 * back stack holds them as the way back.
 */
namespace Game.UI.Kit;

// The pages of the guild.
public sealed partial class ChangeScenePrefabController
{
    public enum ScenePrefab
    {
        /// <summary>
        /// No page: given as the way back, it makes TakeWay choose the page that is left, or Home
        /// when Home is the next page.
        /// </summary>
        None = -1,
        Home = 0,
        /// <summary>
        /// CanStart lets changes to or from this page through even while scene control is off.
        /// </summary>
        HomeInitial = 1,
        QuestCategorySelection = 2,
        QuestChapterSelection = 3,
        QuestEpisodeSelection = 4,
        QuestStorySelection = 5,
        QuestDeckSelection = 6,
        QuestEventDungeonSelection = 7,
        QuestEventStageSelection = 8,
        Char = 9,
        CharDetaill = 10,
        CharStrongly = 11,
        CharSkill = 12,
        CharEquip = 13,
        Deck = 14,
        DeckCustom = 15,
        Formation = 16,
        Equip = 17,
        EquipTargetSelect = 18,
        Gacha = 19,
        Shop = 20,
        Other = 21,
        Present = 22,
        ItemList = 23,
        Mission = 24,
        Advice = 25,
        ArenaEntranceList = 26,
        ArenaRankSelectList = 27,
        ArenaRanking = 28,
        ArenaAchievement = 29,
        ArenaDeckSelection = 30,
        Follow = 31,
        Profile = 32,
        SelectSupport = 33,
        Exploration = 34,
        WorldBoss = 35,
    }
}
