/*
 * Builds passive skills for the tests. Effect makes one with neutral conditions and the same value
 * at every level, which tests vary through "with". Teach wraps effects in a skill and adds it to a
 * unit, to be found by the queues; Fired makes the record of an effect that has already fired, for
 * tests that pass the queues by.
 */
using Game.Battle;
using static Game.Data.Model.PassiveSkill;
using Item = Game.Data.Model.PassiveSkill.Item;

namespace Tests.Battles;

/// <summary>Passive skills made by hand.</summary>
static class Passives
{
    /// <summary>An effect on its owner that always fires and lasts as long as it may.</summary>
    public static Item Effect(EEffectType type, int value = 10, int percent = 100) => new(
        ECutinTiming.DEFAULT, EExecuteTiming.ALWAYS, EReleaseTiming.DEFAULT, EReleaseTiming.DEFAULT, ECountLimit.DEFAULT, ECommand.DEFAULT,
        EStatusSelf.DEFAULT, EEffectGroup.DEFAULT, EStatusOpponent.DEFAULT, ECommandResult.DEFAULT, EEffectRange.DEFAULT, EEffectGroup.SELF,
        EEffectStatus.DEFAULT, EEffectAttribute.DEFAULT, type, [.. Enumerable.Repeat(new Item.LevelDependParam(value, percent), PASSIVE_LEVEL_MAX)]);

    /// <summary>
    /// Without a target the effect falls on its owner; the opponent stays null unless given.
    /// </summary>
    public static ExecutePassiveData Fired(Item effect, Character owner, Character? target = null, Character? opponent = null, long option = 0) =>
        new() { Owner = owner, Target = target ?? owner, Opponent = opponent, Skill = Skill(effect), Effect = effect, Option = option };

    public static PassiveSkill Skill(params Item[] effects)
    {
        var skill = new PassiveSkill { id = 1, name = "skill", IsExecutableChainMode = true };
        skill.effects.AddRange(effects);
        return skill;
    }

    /// <summary>Gives a unit one more passive skill.</summary>
    public static void Teach(this Character unit, params Item[] effects)
    {
        // The character data is made only if the unit has none, so teaching again keeps the
        // earlier skills. The key is one more than their number, and so stays free as long as none
        // is removed.
        unit.Status.characterData ??= new CharacterData(new Unit { m_acommand_id1 = 0 }, ReferToDatabase.None);
        var skills = unit.Status.characterData.PassiveSkillList;
        skills.Add(skills.Count + 1, new Passive(Skill(effects), level: 1));
    }
}
