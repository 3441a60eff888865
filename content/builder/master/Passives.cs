/*
 * Builds PassiveSkill rows from a skill's source node, with up to five effects whose numbers may
 * grow by level. Read fills the plain columns, AddLevels spreads the effects over the skill's
 * column groups and works out how many levels really differ, and the first effect's code then
 * supplies an icon or report that the source left out. Levels and At turn a short list of numbers
 * into a value for any level.
 */
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Passive skills, as they stand with the unit or the equipment that has them.</summary>
sealed class Passives(Tables tables, Ranges ranges)
{
    const int Groups = 5;

    /// <summary>The picture of a skill, by what its first effect's code begins with; the first that fits counts.</summary>
    static readonly (string Beginning, int Icon)[] Icons =
    [
        ("ATK", 2), ("DEF_RATIO_THROUGH", 36), ("DEF", 3), ("SPD", 4), ("BUFF_SPD", 4), ("CRIPER", 5), ("CRIDMG", 6), ("MOV", 7),
        ("COOLTIME", 8), ("COUNTER", 9), ("CURE", 11), ("AUTO_HEAL", 11), ("RECEIVE_DAMAGE", 12), ("SHIELD", 13), ("BARRIER", 13),
        ("BADSTATE", 14), ("POISON", 16), ("STUN", 17), ("PALSY", 17), ("SLEEP", 18), ("NO_RELEASE", 18), ("RELEASE", 19),
        ("SEND_DAMAGE", 20), ("BUFF", 21), ("BURN", 22), ("ENDURE", 33), ("AVOID", 37), ("EFFECT_DAMAGE", 38), ("GET_NEXT_TURN", 39),
        ("", 40),
    ];

    /// <summary>What a battle says below the name when a skill acts, by what its first effect's code begins with.</summary>
    static readonly (string Beginning, string Words)[] Reports =
    [
        ("ATK_RATIO_UP", "攻擊力提升"), ("BUFF_ATK", "攻擊力提升"), ("AVOID", "完全閃避"), ("COUNTER", "反擊"), ("COOLTIME_DEC", "縮短冷卻"),
        ("CURE", "回復體力"), ("DAMAGE_DEPEND", "爆炸"), ("EFFECT_DAMAGE", "追加傷害"), ("GET_NEXT_TURN", "再行動一次"),
        ("RESURRECTION", "重新站起來"), ("SEND_SELF_ABNORMAL", "異常狀態還給對方"), ("STEAL_BUFF", "取走強化狀態"), ("", ""),
    ];

    /// <summary>What a level adds, in words, for effects of which the skill screens would only show the number.</summary>
    static readonly Dictionary<PassiveSkill.EEffectType, string> Gains = new()
    {
        [PassiveSkill.EEffectType.BADSTATE_IMMUNITY] = "免疫+{0}回合",
        [PassiveSkill.EEffectType.BARRIER] = "屏障+{0}次",
        [PassiveSkill.EEffectType.BUFF_ATK] = "攻擊+{0}%",
        [PassiveSkill.EEffectType.BUFF_SPD] = "速度+{0}%",
        [PassiveSkill.EEffectType.EFFECT_DAMAGE_FIXED] = "傷害+{0}",
    };

    public PassiveSkill Read(Node source, int id)
    {
        // The defaults are set before Fill runs, so a source that names one of these columns
        // overrides it. "effects" is held back because AddLevels treats it.
        var skill = Row.Fill(new PassiveSkill
        {
            id = id,
            description_s_color = "fbf3e2",
            m_command_range_ui_id = ranges.NoPicture(source),
        }, source, "effects");

        // The position in this array decides which group an effect fills: the first effect goes to
        // ef1, and so on.
        PassiveSkill.EffectColumns[] groups = [skill.ef1, skill.ef2, skill.ef3, skill.ef4, skill.ef5];
        var effects = source.List("effects").ToList();
        // Reading goes on after the report. Effects beyond the fifth are dropped later, because
        // Zip ends with the shorter list.
        if (effects.Count is 0 or > Groups)
            source.Wrong($"a passive skill has one to {Groups} effects", 0);
        // Must come before the code is taken below, since it is this call that fills
        // ef1.effect_type.
        AddLevels(skill, effects, groups);
        var code = ((PassiveSkill.EEffectType)skill.ef1.effect_type).ToString();
        // An icon given in the source wins; 0 means that none was given. Order in Icons matters:
        // BUFF_SPD has to stand before BUFF, or it would get 21 instead of 4.
        if (skill.icon_pic_id == 0)
            skill.icon_pic_id = Icons.First(row => code.StartsWith(row.Beginning, StringComparison.Ordinal)).Icon;
        if (skill.description_s == "")
            skill.description_s = Reports.First(row => code.StartsWith(row.Beginning, StringComparison.Ordinal)).Words;
        return tables.Add(skill, source);
    }

    /// <summary>A level at which no number changes is none.</summary>
    static void AddLevels(PassiveSkill skill, List<Node> effects, PassiveSkill.EffectColumns[] groups)
    {
        // Kept in the order of the effects, so that the numbers can be zipped with them again
        // below.
        var numbers = effects.ConvertAll(effect => (Values: Levels(effect, "value", 0), Percents: Levels(effect, "percent", 100)));
        // A step is a place in the number lists, counted from 0. All effects are compared
        // together, so a step counts as soon as one of them changes. A single effect with "10 10
        // 12" leaves steps 0 and 2, hence two levels with 10 and 12.
        var steps = Enumerable.Range(0, PassiveSkill.PASSIVE_LEVEL_MAX)
            .DistinctBy(step => string.Join(' ', numbers.Select(effect => (At(effect.Values, step), At(effect.Percents, step)))))
            .ToList();
        skill.lv_max = steps.Count;
        foreach (var (effect, columns, (values, percents)) in effects.Zip(groups, numbers))
        {
            // The two lists are left out because they spread over numbered columns. The effect's
            // type is filled here, and the lookup in Gains below needs it.
            Row.Fill(columns, effect, "value", "percent");
            for (var level = 1; level <= PassiveSkill.PASSIVE_LEVEL_MAX; level++)
            {
                // Levels past the last real one repeat it: with steps 0 and 2, level 1 takes step
                // 0, and level 2 and all above take step 2.
                var step = steps[Math.Min(level, steps.Count) - 1];
                Row.Set(columns, $"effect_value_{level}", At(values, step));
                Row.Set(columns, $"effect_percent_{level}", At(percents, step));
            }
            // Skip(1) makes i lag one behind, so steps[i] is the level before and i + 2 the level
            // reached. "10 12 14" gives a gain of 2 at level 2 and again at level 3.
            if (Gains.GetValueOrDefault((PassiveSkill.EEffectType)columns.effect_type) is { } words)
                skill.effect_lv_str.AddRange(steps.Skip(1).Select((step, i) => new EffectText
                {
                    lv = (i + 2).ToString(),
                    str = string.Format(words, At(values, step) - At(values, steps[i])),
                }));
        }
    }

    /// <summary>The last number holds for all levels that follow.</summary>
    static int At(int[] numbers, int step) => numbers[Math.Min(step, numbers.Length - 1)];

    // "value: 10 12 14" gives the levels in turn.
    static int[] Levels(Node source, string column, int otherwise)
    {
        // A missing column yields one number, which At then uses for all levels: 0 for values, 100
        // for percents.
        if (source.Find(column) is not { } given)
            return [otherwise];
        var numbers = given.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The result holds at least one number on both paths; At relies on that when it takes the
        // last index.
        return numbers.Length > 0 && numbers.All(number => int.TryParse(number, out _))
            ? [.. numbers.Select(int.Parse)]
            : given.Wrong<int[]>($"\"{given.Text}\" are no numbers", [otherwise]);
    }
}
