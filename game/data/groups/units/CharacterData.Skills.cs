namespace Game.Data;

// What the unit can do.
public sealed partial class CharacterData
{
    // The unit's own skill that its soul equipment's has displaced, and the slot that it comes back to.
    (int Slot, Passive? Skill)? displaced;

    /// <summary>By command id, in the order of the command slots: the first one decides how far the unit reaches.</summary>
    public Dictionary<int, Skill> ActiveSkillList { get; private set; } = [];

    /// <summary>By skill id, in the order of the passive slots.</summary>
    public Dictionary<int, Passive> PassiveSkillList { get; private set; } = [];

    /// <summary>The slot, from 1, of one of the unit's passive skills; 0 for any other.</summary>
    public int GetPassiveSlot(Passive passive) => charaMaster.GetPassiveSkillIDList().IndexOf(passive.passiveSkill.id) + 1;

    public void SkillLvMax()
    {
        foreach (var skill in ActiveSkillList.Values)
            skill.SetLvMax();
        foreach (var passive in PassiveSkillList.Values)
            passive.SetLvMax();
    }

    /// <summary>Gives the unit these commands, one entry a slot, 0 for an empty one.</summary>
    public void SetActiveSkills(IReadOnlyList<int> ids) => ActiveSkillList = Learn(ids, charaMember?.acommands, Skill.Find);

    /// <summary>Gives the unit these passive skills, one entry a slot, 0 for an empty one.</summary>
    public void SetPassiveSkills(IReadOnlyList<int> ids) => PassiveSkillList = Learn(ids, charaMember?.pcommands, Passive.Find);

    static Dictionary<int, T> Learn<T>(IReadOnlyList<int> ids, int[]? levels, Func<int, int, T?> find) where T : class
    {
        var learned = new Dictionary<int, T>(ids.Count);
        for (var slot = 0; slot < ids.Count; slot++)
            if (ids[slot] != 0 && find(ids[slot], LevelAt(levels, slot)) is { } skill)
                learned[ids[slot]] = skill;
        return learned;
    }

    static int LevelAt(int[]? levels, int slot) => slot < levels?.Length ? levels[slot] : 1;

    /// <summary>Soul equipment puts its skill in the place of one of the unit's own, as long as it is worn.</summary>
    void LearnFrom(EquipData? soul)
    {
        if (displaced is var (slot, own))
            ChangePassive(slot, own);
        displaced = null;
        if (soul is { EquipSkillSlot: >= 1 and <= CharaCommand.PASSIVE_NUM_MAX } && soul.GetSkill() is { } skill)
            ChangePassive(soul.EquipSkillSlot - 1, skill);
    }

    // An awakening has taught the unit a better command. It takes its predecessor's place, also among the skills: a
    // dictionary gives the place of what was just removed to what comes next.
    void ChangeCommand(int slot, int id)
    {
        if (slot >= CharaCommand.COMMAND_NUM_MAX || Skill.Find(id, LevelAt(charaMember?.acommands, slot)) is not { } skill)
            return;
        var old = charaMaster.CommandAt(slot);
        if (old != id)
        {
            charaMaster = charaMaster.Clone();
            charaMaster.CommandAt(slot) = id;
        }
        if (ActiveSkillList.Count == 0)
            return;
        ActiveSkillList.Remove(old);
        ActiveSkillList[id] = skill;
    }

    void ChangePassive(int slot, Passive? passive)
    {
        var id = passive?.passiveSkill.id ?? 0;
        var old = charaMaster.PassiveAt(slot);
        if (old == id)
            return;
        charaMaster = charaMaster.Clone();
        charaMaster.PassiveAt(slot) = id;
        PassiveSkillList.Remove(old, out var own);
        if (passive != null)
            PassiveSkillList[id] = passive;
        displaced = (slot, own);
    }
}
