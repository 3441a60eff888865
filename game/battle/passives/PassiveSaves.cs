/*
 * Turns a passive effect into plain numbers for the battle save and back again. Units are kept by
 * their create index, the skill by its id and the effect by its place in the skill's list, so
 * Restore has to look all of them up again. An effect whose skill or place can't be found comes
 * back as null, and PassiveQueues.Restore skips it.
 */
using static Game.Data.BattleLocalSaveData;

namespace Game.Battle;

/// <summary>Passive effects as the battle save keeps them.</summary>
static class PassiveSaves
{
    const int Nobody = -1;

    /// <summary>
    /// The elapsed turns go into the save but not into the effect that Restore builds, so a caller
    /// that needs them must read them from the saved record.
    /// </summary>
    public static PassiveInfo Store(ExecutePassiveData effect, int turns = 0) => new()
    {
        m_executeCharacterIdx = effect.Owner.GetCreateIndex(),
        m_opponentCharacterIdx = effect.Opponent?.GetCreateIndex() ?? Nobody,
        m_targetCharacterIdx = effect.Target.GetCreateIndex(),
        m_masterId = effect.Skill.id,
        m_effectIdx = effect.Skill.effects.IndexOf(effect.Effect),
        m_slotIdx = effect.Slot,
        m_level = effect.Level,
        m_option = effect.Option,
        m_elapsedTurn = turns,
    };

    /// <summary>None for an effect that the game's data no longer knows.</summary>
    public static ExecutePassiveData? Restore(BattleController battle, PassiveInfo saved) =>
        DataBaseManagerUtility.GetData<PassiveSkill>(saved.m_masterId) is { } skill && skill.effects.ElementAtOrDefault(saved.m_effectIdx) is { } effect
            ? new ExecutePassiveData
            {
                Owner = Find(battle, saved.m_executeCharacterIdx),
                Opponent = saved.m_opponentCharacterIdx == Nobody ? null : Find(battle, saved.m_opponentCharacterIdx),
                Target = Find(battle, saved.m_targetCharacterIdx),
                Skill = skill,
                Effect = effect,
                Slot = saved.m_slotIdx,
                Level = saved.m_level,
                Option = saved.m_option,
            }
            : null;

    // Some effects outlast whoever they came from. One who has fallen stands for all of them.
    static Character Find(BattleController battle, int createIndex)
    {
        if (battle.GetCharaManager().GetFromCreateIndex(createIndex) is { } unit)
            return unit;
        var fallen = new Character(battle, new CharaSetupInfo(FACTION.INVALID, Nobody, new(Nobody, Nobody)), createIndex);
        // Checks that pass over the dead, such as the count of allies in PassiveSums, then leave
        // it out.
        fallen.SetDeadFlag(true);
        return fallen;
    }
}
