namespace Game.Battle.UI;

/// <summary>A skill as the status display tells it, or an empty place for one.</summary>
/// <param name="CoolTime">What it is charged with after use; 0 for a skill that is always ready.</param>
/// <param name="Wait">Turns until it is ready again.</param>
public sealed record SkillEntry(string Icon, string Name = "", string Description = "", UISkillRange? Range = null, int CoolTime = 0, int Wait = 0, bool IsSealed = false)
{
    const int Slots = 3;

    static readonly SkillEntry Empty = new("UI/Common/Textures/CommandIcon/battle_skill_none");

    public bool IsReady => Wait == 0 && !IsSealed;

    /// <summary>What it is charged with, in words.</summary>
    public string Charge => CoolTime > 0 ? $"CT {CoolTime}" : "";

    public static IEnumerable<SkillEntry> ActiveOf(Character unit) => Fill(unit.Commands.getCommandList().Select((command, slot) => new SkillEntry(
        PathUtility.GetSkillIconPath(command.GetIconPictureId(), activeFlg: true), command.GetName(), command.GetDescription(), RangeOf(command.GetRangeUis()),
        command.GetInitCoolTime(), command.getCoolTime(), StateSelector.SelectSealTarget(unit.State.GetController()).Contains(slot + 1))));

    public static IEnumerable<SkillEntry> PassiveOf(Character unit) => Fill((unit.Status.characterData?.PassiveSkillList.Values ?? Enumerable.Empty<Passive>())
        .Select(passive => new SkillEntry(passive.IconPath, passive.ActiveParam.name, passive.ActiveParam.Description, RangeOf(passive.passiveSkill.m_command_range_ui_id))));

    static UISkillRange? RangeOf(int id) => DataBaseManagerUtility.GetData<UISkillRange>(id);

    static IEnumerable<SkillEntry> Fill(IEnumerable<SkillEntry> skills)
    {
        var known = skills.ToList();
        return known.Concat(Enumerable.Repeat(Empty, Math.Max(0, Slots - known.Count)));
    }
}
