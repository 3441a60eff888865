/*
 * Gives each explainable feature its pages and title. Show looks a category up here, loads the
 * pages numbered from 1 to the entry's count and sets the title above them. The category's number
 * also goes to MemberAchievement, which is asked whether the tips were finished and told when they
 * are closed. A new feature therefore needs an enum member, a table entry and its page assets
 * together.
 */
namespace Game.UI.Kit;

// What there is to explain.
public sealed partial class TutorialTipsCanvas
{
    /// <summary>
    /// Show indexes this table directly, so a category without an entry throws. The entry for
    /// "rebirth" with 4 pages leads to the slides rebirth1 to rebirth4 and the pictures
    /// tutorial_rebirth1 to tutorial_rebirth4.
    /// </summary>
    static readonly Dictionary<Category, Tips> Contents = new()
    {
        [Category.Battle] = new("battle", 10, TextId.TUTORIAL_TIPS_TITLE_BATTLE),
        [Category.CharaEquipment] = new("chara_equip", 4, TextId.TUTORIAL_TIPS_TITLE_CHARA_EQUIP),
        [Category.CharaFormation] = new("chara_formation", 3, TextId.TUTORIAL_TIPS_TITLE_CHARA_FORMATION),
        [Category.CharaSkill] = new("chara_skill", 5, TextId.TUTORIAL_TIPS_TITLE_CHARA_SKILL),
        [Category.CharaStrongly] = new("chara_strongly", 7, TextId.TUTORIAL_TIPS_TITLE_CHARA_STRONGLY),
        [Category.Equipment] = new("equip", 5, TextId.TUTORIAL_TIPS_TITLE_EQUIP),
        [Category.Party] = new("party", 5, TextId.TUTORIAL_TIPS_TITLE_PARTY),
        [Category.Home] = new("home", 5, TextId.TUTORIAL_TIPS_TITLE_HOME),
        [Category.Arena] = new("arena", 8, TextId.TUTORIAL_TIPS_TITLE_ARENA),
        [Category.Follow] = new("follow", 6, TextId.TUTORIAL_TIPS_TITLE_FOLLOW),
        [Category.Exploration] = new("exploration", 4, TextId.TUTORIAL_TIPS_TITLE_EXPLORATION),
        [Category.CharaRebirth] = new("rebirth", 4, TextId.REBIRTH),
        [Category.BattleGimmick] = new("gimmick", 5, TextId.TUTORIAL_TIPS_TITLE_BATTLE_GIMMICK),
        [Category.WorldBoss] = new("worldboss", 5, TextId.WORLDBOSS_HEADER_TITLE_TOP),
        [Category.CharaDetails] = new("chara_details", 5, TextId.UNIT_DETAIL_TITLE),
        [Category.ChangeSoulEquip] = new("change_soul_equip", 6, TextId.CHANGE_SOUL_TITLE),
        [Category.SoulEquip] = new("soul_equip", 4, TextId.SOUL_EQUIP_TITLE),
    };

    /// <summary>
    /// Cast to int to look up finished tips, so a renumbered member would be asked about under
    /// another number. No member is 0.
    /// </summary>
    public enum Category
    {
        Battle = 1,
        CharaEquipment = 2,
        CharaFormation = 3,
        CharaSkill = 4,
        CharaStrongly = 5,
        Equipment = 6,
        Party = 7,
        Home = 8,
        Arena = 9,
        Follow = 10,
        Exploration = 11,
        CharaRebirth = 12,
        BattleGimmick = 13,
        WorldBoss = 14,
        CharaDetails = 15,
        ChangeSoulEquip = 16,
        SoulEquip = 17,
    }

    /// <param name="Name">Of the folder with the pages, and of each page before its number.</param>
    sealed record Tips(string Name, int Count, TextId Title);
}
