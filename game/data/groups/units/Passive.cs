/*
 * Pairs the record of a passive skill with a level and gives what screens show of it, down to a
 * description with its numbers filled in. Find looks the record up and makes the pair; the level
 * then lives in ActiveParam, which UpdateWithLv and SetLvMax replace as a whole. Two fixed sets
 * tell whether an effect type raises or lowers a status.
 */
using static Game.Data.Model.PassiveSkill.EEffectType;

namespace Game.Data;

/// <summary>A passive skill of a unit, at a level.</summary>
public sealed class Passive(PassiveSkill skill, int level)
{
    // Effects on a status that the skill screens colour.
    static readonly HashSet<PassiveSkill.EEffectType> StatusUp =
    [
        ATK_UP, ATK_RATIO_UP, ATK_RATIO_UP_DEPEND_SELF_HP, ATK_RATIO_UP_DEPEND_SELF_COUNT, ATK_RATIO_UP_ACCUMULATE,
        ATK_RATIO_UP_ACCUMULATE_LIMIT_10, DEF_UP, DEF_RATIO_UP, DEF_RATIO_UP_DEPEND_SELF_HP,
        DEF_RATIO_UP_DEPEND_ALLY_COUNT, DEF_RATIO_UP_ACCUMULATE, DEF_RATIO_UP_ACCUMULATE_LIMIT_10, SPD_UP, SPD_RATIO_UP,
        RESURRECTION, ATK_RATIO_UP_DEPEND_SELF_HP_INVERSE, DEF_RATIO_UP_DEPEND_SELF_HP_INVERSE, SPD_RATIO_UP_ACCUMULATE,
        SPD_RATIO_UP_ACCUMULATE_LIMIT_10, MOV_UP, CRIPER_RATIO_UP_DEPEND_SELF_HP, CRIPER_RATIO_UP_DEPEND_SELF_HP_INVERSE,
        CRIPER_RATIO_UP_DEPEND_ALLY_COUNT, CRIPER_RATIO_UP_ACCUMULATE, CRIPER_RATIO_UP_ACCUMULATE_LIMIT_10,
        CRIDMG_RATIO_UP_DEPEND_SELF_HP, CRIDMG_RATIO_UP_DEPEND_SELF_HP_INVERSE, CRIDMG_RATIO_UP_DEPEND_ALLY_COUNT,
        CRIDMG_RATIO_UP_ACCUMULATE, CRIDMG_RATIO_UP_ACCUMULATE_LIMIT_10,
    ];

    static readonly HashSet<PassiveSkill.EEffectType> StatusDown =
    [
        ATK_DOWN, ATK_RATIO_DOWN, ATK_RATIO_DOWN_DEPEND_SELF_HP, ATK_RATIO_DOWN_DEPEND_ALLY_COUNT,
        ATK_RATIO_DOWN_ACCUMULATE, ATK_RATIO_DOWN_ACCUMULATE_LIMIT_10, DEF_DOWN, DEF_RATIO_DOWN,
        DEF_RATIO_DOWN_DEPEND_SELF_HP, DEF_RATIO_DOWN_DEPEND_ALLY_COUNT, DEF_RATIO_DOWN_ACCUMULATE,
        DEF_RATIO_DOWN_ACCUMULATE_LIMIT_10, SPD_DOWN, SPD_RATIO_DOWN, ATK_RATIO_DOWN_DEPEND_SELF_HP_INVERSE,
        DEF_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, SPD_RATIO_DOWN_ACCUMULATE, SPD_RATIO_DOWN_ACCUMULATE_LIMIT_10, MOV_DOWN,
        CRIPER_RATIO_DOWN_DEPEND_SELF_HP, CRIPER_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, CRIPER_RATIO_DOWN_DEPEND_ALLY_COUNT,
        CRIPER_RATIO_DOWN_ACCUMULATE, CRIPER_RATIO_DOWN_ACCUMULATE_LIMIT_10, CRIDMG_RATIO_DOWN_DEPEND_SELF_HP,
        CRIDMG_RATIO_DOWN_DEPEND_SELF_HP_INVERSE, CRIDMG_RATIO_DOWN_DEPEND_ALLY_COUNT, CRIDMG_RATIO_DOWN_ACCUMULATE,
        CRIDMG_RATIO_DOWN_ACCUMULATE_LIMIT_10,
    ];

    public PassiveSkill passiveSkill => skill;

    /// <summary>
    /// A struct, so a copy taken before UpdateWithLv keeps its old level; read the property again
    /// after a change.
    /// </summary>
    public Parameter ActiveParam { get; private set; } = new(skill, level);

    public string IconPath => PathUtility.GetSkillIconPath(skill.icon_pic_id, activeFlg: false);

    /// <summary>Null, and a line in the log, for a skill that the master data doesn't know.</summary>
    public static Passive? Find(int id, int level)
    {
        if (DataBaseManagerUtility.GetData<PassiveSkill>(id) is { } skill)
            return new Passive(skill, level);
        Log.Warn($"There is no passive skill {id}.");
        return null;
    }

    /// <summary>
    /// A type listed in neither set answers false here and in IsStatusDownEffect, so callers have
    /// three cases.
    /// </summary>
    public static bool IsStatusUpEffect(PassiveSkill.EEffectType type) => StatusUp.Contains(type);

    public static bool IsStatusDownEffect(PassiveSkill.EEffectType type) => StatusDown.Contains(type);

    /// <summary>
    /// Takes the level as given, without holding it to lv_max.
    /// </summary>
    public void UpdateWithLv(int level) => ActiveParam = new Parameter(skill, level);

    public void SetLvMax() => UpdateWithLv(skill.lv_max);

    public readonly struct Parameter(PassiveSkill skill, int level)
    {
        public int id => skill.id;

        public string name => skill.name;

        public int lv => level;

        public int lvMax => skill.lv_max;

        public int pic_id => skill.icon_pic_id;

        /// <summary>
        /// The list of the skill record itself, not a copy: a change to it shows wherever that
        /// record is used.
        /// </summary>
        public List<PassiveSkill.Item> EffectParamList => skill.effects;

        /// <summary>The description with what the level gives: "[value1]" is the value of the first effect.</summary>
        public string Description
        {
            get
            {
                var text = skill.description;
                // Level 0 would give index -1 below, so the placeholders stay in the text.
                if (level < 1)
                    return text;
                for (var i = 0; i < skill.effects.Count; i++)
                {
                    var gains = skill.effects[i].levelDependParams;
                    // Row 0 belongs to level 1, and levels beyond the last row use that row: with
                    // 10 rows, level 3 reads index 2 and level 12 reads index 9.
                    var gain = gains[Math.Min(level, gains.Count) - 1];
                    // Placeholders count from 1, the effects from 0. The closing bracket is part
                    // of the match, so "[value1]" leaves "[value10]" alone.
                    text = text.Replace($"[per{i + 1}]", gain.m_percent.ToString()).Replace($"[value{i + 1}]", gain.m_value.ToString());
                }
                return text;
            }
        }
    }
}
