/*
 * Carries out passive effects at the moment they fire. Execute first asks whether the type
 * accumulates: such an effect is laid on its target through Enchant, while any other is looked up
 * in Actions and run at once. The entries pass states, changes, shields and releases on to
 * PassiveStates, and work out cures, waits and cool times here before handing them to the target.
 * Effect damage is not dealt here but only added to the owner's EffectDamages. Nothing is kept in
 * this class; the results land in the target, the owner or the battle's Passives.
 */
using Game.Data.Battle.Tactical;
using static Game.Data.Model.PassiveSkill.EEffectType;

namespace Game.Battle;

/// <summary>What effects do that act once. Those that last stand in <see cref="PassiveSums"/>.</summary>
static class PassiveActions
{
    /// <summary>
    /// Skills are counted from 0, so the second one is 1. Seal and addCoolTime are given these
    /// numbers.
    /// </summary>
    const int Skill2 = 1;
    /// <summary>
    /// Must stay directly after Skill2, because DrawSkill draws from the range that the two
    /// enclose.
    /// </summary>
    const int Skill3 = 2;

    /// <summary>
    /// Percentages are multiplied out before the division by 100, which drops the fraction: 15
    /// percent of 1234 max HP is 18510 / 100 = 185. Dividing first would lose far more. Shields by
    /// max HP go by the owner's, cures by the target's. An accumulating type never gets this far,
    /// since Execute sends it to Enchant, so an entry for one would have no effect. Entries are set
    /// by index, so a type listed twice would silently keep the later action.
    /// </summary>
    static readonly Dictionary<PassiveSkill.EEffectType, Action<ExecutePassiveData>> Actions = new()
    {
        [POISON] = Bring(CommandEffectType.POISON),
        [PALSY] = Bring(CommandEffectType.PALSY),
        [SLEEP] = Bring(CommandEffectType.SLEEP),
        [CONFUSION] = Bring(CommandEffectType.CONFUSION),
        [BLIND] = Bring(CommandEffectType.BLIND),
        [SLOW] = Bring(CommandEffectType.SLOW),
        [BURN] = Bring(CommandEffectType.BURN),
        [STUN] = Bring(CommandEffectType.STUN),
        [OVER_HEAT] = Bring(CommandEffectType.OVER_HEAT),
        [CURE_DISTURB] = Bring(CommandEffectType.CURE_INHIBITION),
        [BADSTATE_IMMUNITY] = Bring(CommandEffectType.IMMUNITY),
        [BARRIER] = effect => PassiveStates.Add(effect, CommandEffectType.BARRIER, turns: effect.Value, value: 0),
        [SEAL] = effect => PassiveStates.Seal(effect, Skill2, Skill3),
        [SEAL_2] = effect => PassiveStates.Seal(effect, Skill2),
        [SEAL_3] = effect => PassiveStates.Seal(effect, Skill3),

        [BUFF_ATK] = Change(CommandEffectType.BUFF_ATK),
        [BUFF_DEF] = Change(CommandEffectType.BUFF_DEF),
        [BUFF_SPD] = Change(CommandEffectType.BUFF_SPD),
        [BUFF_NUM_CRIPER] = Change(CommandEffectType.BUFF_NUM_CRIPER),
        [BUFF_PER_CRIPER] = Change(CommandEffectType.BUFF_PER_CRIPER),
        [BUFF_NUM_CRIDMG] = Change(CommandEffectType.BUFF_NUM_CRIDMG),
        [BUFF_PER_CRIDMG] = Change(CommandEffectType.BUFF_PER_CRIDMG),
        [BUFF_MOVE] = Change(CommandEffectType.BUFF_MOVE),
        [DEBUFF_ATK] = Change(CommandEffectType.DEBUFF_ATK),
        [DEBUFF_DEF] = Change(CommandEffectType.DEBUFF_DEF),
        [DEBUFF_SPD] = Change(CommandEffectType.DEBUFF_SPD),
        [DEBUFF_NUM_CRIPER] = Change(CommandEffectType.DEBUFF_NUM_CRIPER),
        [DEBUFF_PER_CRIPER] = Change(CommandEffectType.DEBUFF_PER_CRIPER),
        [DEBUFF_NUM_CRIDMG] = Change(CommandEffectType.DEBUFF_NUM_CRIDMG),
        [DEBUFF_PER_CRIDMG] = Change(CommandEffectType.DEBUFF_PER_CRIDMG),
        [DEBUFF_MOVE] = Change(CommandEffectType.DEBUFF_MOVE),
        [AUTO_HEAL] = Change(CommandEffectType.REGENE),

        [SEND_SELF_ABNORMAL] = PassiveStates.SendBack,
        [DEBUFF_TURN_UP] = PassiveStates.DelayDebuffs,
        [SHIELD_DEPEND_MHP] = effect => PassiveStates.Shield(effect.Target, effect.Owner.Status.maxHp * effect.Value / 100),
        [SHIELD_DEPEND_SEND_DAMAGE] = effect => PassiveStates.Shield(effect.Target, effect.Option * effect.Value / 100),

        [RELEASE_POSITIVE_RANDOM_ONE] = effect => PassiveStates.ReleaseOne(effect, Group.BuffList),
        [RELEASE_BUFF_ALL] = effect => PassiveStates.ReleaseAll(effect, Group.BuffList),
        [RELEASE_BADSTATE_RANDOM_ONE] = effect => PassiveStates.ReleaseOne(effect, Group.BadStateList),
        [RELEASE_BADSTATE_ALL] = effect => PassiveStates.ReleaseAll(effect, Group.BadStateList),
        [RELEASE_DEBUFF_AND_BADSTATE_RANDOM_ONE] = effect => PassiveStates.ReleaseOne(effect, [.. Group.BadStateList, .. Group.DebuffList]),
        [RELEASE_DEBUFF_AND_BADSTATE_ALL] = effect => PassiveStates.ReleaseAll(effect, [.. Group.BadStateList, .. Group.DebuffList]),
        [STEAL_BUFF_RANDOM_ONE] = PassiveStates.StealOne,
        [STEAL_BUFF_ALL] = PassiveStates.StealAll,

        [CURE] = effect => effect.Target.CurePassiveAccumulate(Strengthened(effect, effect.Target.Status.maxHp * effect.Value / 100)),
        [CURE_SINGLE] = effect => effect.Target.CurePassiveNoAccumulate(Strengthened(effect, effect.Target.Status.maxHp * effect.Value / 100)),
        [CURE_DEPEND_SEND_DAMAGE] = effect => effect.Target.CurePassive(Strengthened(effect, effect.Option * effect.Value / 100)),
        [CURE_DEPEND_ALLY_COUNT] = CureByAllies,
        [CURE_DEPEND_ALLY_COUNT_MUL] = effect => effect.Target.CurePassive(Strengthened(effect, CountSide(effect.Target) * effect.Value * effect.Target.Status.maxHp / 100)),

        [WAIT_DOWN] = effect => HastenTurn(effect.Target, effect.Value),
        [WAIT_UP] = effect => HastenTurn(effect.Target, -effect.Value),
        [GET_NEXT_TURN] = WinTurn,
        [GET_NEXT_TURN_PER_KEEP] = WinTurn,
        [GET_NEXT_TURN_PER_HALF] = WinTurn,

        [COOLTIME_DEC_FOR_SKILL2] = effect => AddCoolTime(effect, -1, Skill2),
        [COOLTIME_INC_FOR_SKILL2] = effect => AddCoolTime(effect, 1, Skill2),
        [COOLTIME_DEC_FOR_SKILL3] = effect => AddCoolTime(effect, -1, Skill3),
        [COOLTIME_INC_FOR_SKILL3] = effect => AddCoolTime(effect, 1, Skill3),
        [COOLTIME_DEC_FOR_SKILL2_AND_SKILL3] = effect => AddCoolTime(effect, -1, Skill2, Skill3),
        [COOLTIME_INC_FOR_SKILL2_AND_SKILL3] = effect => AddCoolTime(effect, 1, Skill2, Skill3),
        [COOLTIME_DEC_FOR_SKILL2_OR_SKILL3] = effect => AddCoolTime(effect, -1, DrawSkill(effect)),
        [COOLTIME_INC_FOR_SKILL2_OR_SKILL3] = effect => AddCoolTime(effect, 1, DrawSkill(effect)),

        [EFFECT_DAMAGE_FIXED] = effect => effect.Owner.EffectDamages.Add(effect),
        [EFFECT_DAMAGE_HP_RATIO] = effect => effect.Owner.EffectDamages.Add(effect),
        [EFFECT_DAMAGE_MHP_RATIO] = effect => effect.Owner.EffectDamages.Add(effect),
    };

    /// <summary>
    /// Does not ask whether the effect may act; conditions, range and side must be settled by the
    /// caller. A type that neither accumulates nor has an entry is passed over without an error.
    /// </summary>
    public static void Execute(ExecutePassiveData effect)
    {
        // This test has to come before the lookup, since accumulating effects must stay on the
        // unit to be counted rather than act once.
        if (PassiveSkill.isAccumulateType(effect.Effect.effectType))
            effect.Target.Enchant(effect);
        else if (Actions.TryGetValue(effect.Effect.effectType, out var action))
            action(effect);
    }

    /// <summary>A state of its usual strength; the level says for how long.</summary>
    static Action<ExecutePassiveData> Bring(CommandEffectType state) =>
        effect => PassiveStates.Add(effect, state, turns: effect.Value, CharaCommand.StateDefaults[state].Value);

    /// <summary>A change whose strength the level gives; it lasts as long as the effect does.</summary>
    static Action<ExecutePassiveData> Change(CommandEffectType state) => effect => PassiveStates.Change(effect, state);

    /// <summary>
    /// Scales the cure by how much of the target's side is still alive. With 2 units left of 4 at
    /// the start, 1000 max HP and a value of 20, the share is 0.5 and the cure 0.5 * 20000 / 100 =
    /// 100, before Strengthened applies the owner's bonus.
    /// </summary>
    static void CureByAllies(ExecutePassiveData effect)
    {
        // The cast to float below keeps the share from being cut to 0 by integer division whenever
        // someone has fallen, and the lower bound of 1 avoids dividing by a starting count of 0.
        // The share is not capped, so a side that has grown since the start cures more than the
        // full value.
        var target = effect.Target;
        var share = (float)CountSide(target) / Math.Max(1, target.Battle.Passives.GetBattleStartCharacterCount(target.Faction));
        target.CurePassive(Strengthened(effect, (long)(share * (target.Status.maxHp * effect.Value) / 100f)));
    }

    /// <summary>A cure as strong as whoever gives it makes his passive skills' cures.</summary>
    static long Strengthened(ExecutePassiveData effect, long cure) =>
        cure * Math.Max(0, 100 + effect.Owner.PassiveEffect[PassiveEffect.Sum.CurePassive]) / 100;

    /// <summary>
    /// Counts the living units of the side, the unit itself among them while it lives.
    /// </summary>
    static int CountSide(Character unit) => unit.Battle.GetCharaManager().GetAll().Count(other => !other.IsDead && other.IsMyFaction(unit.Faction));

    /// <summary>
    /// A positive value raises the wait figure. WAIT_DOWN passes its value as it is and WAIT_UP
    /// passes it negated, so the sign here runs against the names of the effects.
    /// </summary>
    static void HastenTurn(Character unit, int value) => unit.Status.wait.Set(unit.Status.wait.Get() + value);

    // Whoever strikes back does so in somebody else's turn.
    static void WinTurn(ExecutePassiveData effect) =>
        effect.Target.Battle.Passives.ContinueTurnFlag |= !effect.Target.Battle.GetBattleStateProcessor().IsCounterAttack;

    /// <summary>
    /// Passes 1 and 3, the end lying outside the range, so that either skill can come up. It is
    /// drawn once per executed effect, so two targets of the same skill may have different skills
    /// changed.
    /// </summary>
    static int DrawSkill(ExecutePassiveData effect) => effect.Target.Battle.Dice.Range(Skill2, Skill3 + 1);

    /// <summary>
    /// The sign gives the direction and the level's value the amount: a value of 2 with sign -1
    /// adds -2 to each skill listed.
    /// </summary>
    static void AddCoolTime(ExecutePassiveData effect, int sign, params ReadOnlySpan<int> skills)
    {
        // No limit is applied here to the resulting cool time; the amount goes to addCoolTime as
        // it is.
        foreach (var skill in skills)
            effect.Target.Commands.addCoolTime(skill, sign * effect.Value);
    }
}
