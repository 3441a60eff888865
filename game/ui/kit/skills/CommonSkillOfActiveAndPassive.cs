namespace Game.UI.Kit;

/// <summary>What every screen shows of a skill, be it a command or a passive skill.</summary>
public sealed class CommonSkillOfActiveAndPassive
{
    readonly string template;
    readonly List<EffectText> levelTexts;

    public CommonSkillOfActiveAndPassive(Skill skill)
    {
        var (param, master) = (skill.ActiveParam, skill.activeSkill);
        activeSkill = skill;
        (template, levelTexts) = (master.description.Replace("#", ""), master.effect_lv_str);
        // What stands behind the sign is seen while the command is prepared.
        CommonParam = new(param.id, param.name.Split('#')[0], param.Description, param.lv, param.lvMax, param.cool_time, param.pic_id);
        EffectParamList = param.EffectParamList.ConvertAll(effect => new EffectParam(0, (int)effect.Type, effect.turn, effect.per, effect.value));
        EffectLvParamList =
        [
            .. master.effect_lv.OrderBy(row => row.lv)
                .Select(row => new EffectParam(row.lv, (int)row.Type, row.turn, row.per, row.value, row.cool_time)),
        ];
        Range = DataBaseManagerUtility.GetData<UISkillRange>(master.m_command_range_ui_id);
    }

    public CommonSkillOfActiveAndPassive(Passive skill)
    {
        var (param, master) = (skill.ActiveParam, skill.passiveSkill);
        passiveSkill = skill;
        (template, levelTexts) = (master.description, master.effect_lv_str);
        CommonParam = new(param.id, param.name, param.Description, param.lv, param.lvMax, 0, param.pic_id);
        EffectParamList = master.effects.ConvertAll(effect => At(effect, param.lv));
        EffectLvParamList =
        [
            .. Enumerable.Range(2, Math.Max(0, param.lvMax - 1)).SelectMany(lv => master.effects.Select(effect => Added(effect, lv))).OfType<EffectParam>(),
        ];
        Range = DataBaseManagerUtility.GetData<UISkillRange>(master.m_command_range_ui_id);
    }

    /// <summary>One of the two.</summary>
    public Skill? activeSkill { get; }

    public Passive? passiveSkill { get; }

    public bool isActiveSkill => activeSkill != null;

    public Parameter CommonParam { get; }

    /// <summary>What the skill does at its present level.</summary>
    public IReadOnlyList<EffectParam> EffectParamList { get; }

    /// <summary>What each level from the second on adds, the lowest first.</summary>
    public IReadOnlyList<EffectParam> EffectLvParamList { get; }

    /// <summary>The squares that the skill reaches.</summary>
    public UISkillRange? Range { get; }

    public string IconPath => PathUtility.GetSkillIconPath(CommonParam.pic_id, isActiveSkill);

    /// <summary>The description of a skill with each number that has changed in colour.</summary>
    public static string DiffSetData(CommonSkillOfActiveAndPassive oldData, CommonSkillOfActiveAndPassive newData)
    {
        var text = newData.template;
        for (var i = 0; i < newData.EffectParamList.Count; i++)
        {
            var next = newData.EffectParamList[i];
            var old = oldData.EffectParamList.Cast<EffectParam?>().ElementAtOrDefault(i) ?? next;
            // Commands number their places by the effect, passive skills by its place in the list.
            var place = newData.isActiveSkill ? next.type : i + 1;
            text = text
                .Replace($"[turn{place}]", Color(old.turn, next.turn))
                .Replace($"[per{place}]", Color(old.per, next.per))
                .Replace($"[value{place}]", Color(old.value, next.value));
        }
        return text;
    }

    /// <summary>Whether an effect raises or lowers a status, which needs no name of its own beside the number of turns.</summary>
    public bool IsStatusChange(int type) => isActiveSkill
        ? CharaCommand.IsBuffEffect((CommandEffectType)type) || CharaCommand.IsDeBuffEffect((CommandEffectType)type)
        : Passive.IsStatusUpEffect((PassiveSkill.EEffectType)type) || Passive.IsStatusDownEffect((PassiveSkill.EEffectType)type);

    /// <summary>How to word what a level adds to an effect, where the game's data has no text of its own.</summary>
    public (TextId Label, TextId Format)? FindWords(int type) =>
        isActiveSkill ? SkillEffectWords.Find((CommandEffectType)type) : SkillEffectWords.Find((PassiveSkill.EEffectType)type);

    /// <summary>What the game's data says of a level; "" for nothing.</summary>
    public string GetEffectTextByLevel(int lv) => levelTexts.Find(text => text.lv == lv.ToString())?.str ?? "";

    static EffectParam At(PassiveSkill.Item effect, int lv)
    {
        var gain = effect.levelDependParams[Math.Clamp(lv, 1, effect.levelDependParams.Count) - 1];
        return new EffectParam(0, (int)effect.effectType, 0, gain.m_percent, gain.m_value, IsPercentOfHp: effect.selfStatus == PassiveSkill.EStatusSelf.HP_LESS_EQUAL_DYNAMIC);
    }

    static EffectParam? Added(PassiveSkill.Item effect, int lv) =>
        lv <= effect.levelDependParams.Count && effect.DiffLevelDependParam(lv) is { } gain
            ? new EffectParam(lv, (int)effect.effectType, 0, gain.m_percent, gain.m_value)
            : null;

    static string Color(int old, int now) => now == old
        ? now.ToString()
        : TextManager.ColoringText(now > old ? ColorCodeConst.STRING_YELLOWISH_GREEN : ColorCodeConst.STRING_RED, now);

    public sealed record Parameter(int id, string name, string Description, int lv, int lvMax, int cool_time, int pic_id);

    /// <param name="lv">The level that adds this; 0 for what the skill does now.</param>
    /// <param name="IsPercentOfHp">Whether the percentage is the share of health at which the skill begins to act.</param>
    public readonly record struct EffectParam(int lv, int type, int turn, int per, int value, int cool_time = 0, bool IsPercentOfHp = false);
}
