/*
 * Empties the units' lists of effect damage and plays each entry as a small command of its own:
 * prepare, simulate, apply, show. PrepareTargets rouses skills before and after the hit, and
 * CanPreparePassive filters which of them may answer. Entries run one by one, because each applied
 * outcome changes the units that the next is reckoned on. At the end control passes to
 * StateIdAfterFinish.
 */
using static Game.Data.Model.PassiveSkill;
using SimulationRequest = Game.Battle.Request;

namespace Game.Battle;

/// <summary>Deals the damage that passive skills deal by themselves, one effect after another, and goes on as it was to go on.</summary>
sealed class EffectDamageProductionState : BattleState
{
    // Such damage rouses only what helps whoever is hit; nothing answers it.
    static readonly EExecuteTiming[] AvailableExecuteTiming = [EExecuteTiming.DAMAGE_AFTER, EExecuteTiming.DAMAGE_BEFORE];

    static readonly EEffectGroup[] AvailableEffectGroup =
    [
        EEffectGroup.SELF, EEffectGroup.ALLY_OTHER, EEffectGroup.ALLY, EEffectGroup.ONE_ALLY_OTHER_SELF,
        EEffectGroup.ONE_ALLY_OTHER_SELF_MIN_HP_RATE, EEffectGroup.ALLY_ANOTHER_SEX,
    ];

    /// <summary>
    /// A type in this list is refused even if its timing and group fit. The three EFFECT_DAMAGE
    /// types are among them, so a hit dealt here can't rouse more of its kind through this filter.
    /// </summary>
    static readonly EEffectType[] DisabledEffectType =
    [
        EEffectType.DEFAULT, EEffectType.SEND_DAMAGE_DOWN, EEffectType.SEND_DAMAGE_UP, EEffectType.SEND_DAMAGE_UP_DEPEND_ENEMY_BADSTATE_COUNT,
        EEffectType.RECEIVE_DAMAGE_DOWN, EEffectType.RECEIVE_DAMAGE_UP, EEffectType.SEND_SELF_ABNORMAL, EEffectType.DAMAGE_DEPEND_SELF_HP_NO_KILL,
        EEffectType.GET_NEXT_TURN, EEffectType.GET_NEXT_TURN_PER_KEEP, EEffectType.GET_NEXT_TURN_PER_HALF, EEffectType.COUNTER_ATTACK,
        EEffectType.DAMAGE_DEPEND_RECEIVE_DAMAGE, EEffectType.EFFECT_DAMAGE_FIXED, EEffectType.EFFECT_DAMAGE_HP_RATIO, EEffectType.EFFECT_DAMAGE_MHP_RATIO,
    ];

    protected override IEnumerator Run()
    {
        var waiting = new List<EffectDamageData>();
        // Everything is gathered and the lists are cleared before the first hit, so damage that is
        // added during the loop below isn't dealt in this pass.
        foreach (var unit in Units.GetAll())
        {
            waiting.AddRange(EffectDamageData.Convert(unit.EffectDamages));
            unit.EffectDamages.Clear();
        }
        foreach (var damage in waiting)
        {
            var request = SimulationRequest.Create(damage.Executor, damage.TargetList, damage.Command);
            // The targets are read from the Result before the simulator has run, so they must be
            // there as soon as the request is created.
            PrepareTargets(request, EExecuteTiming.DAMAGE_BEFORE);
            Passives.Update();
            Passives.Accumulate();
            Passives.Say(ECutinTiming.DAMAGE_BEFORE);
            Simulator.Run([request]);
            PrepareTargets(request, EExecuteTiming.DAMAGE_AFTER);

            damage.Executor.PassiveProductionType = EEffectType.EFFECT_DAMAGE_FIXED;
            if (damage.Plate != null)
                Stage.Say(PlateKind.Passive, [damage.Plate]);
            Stage.Play(Outcomes.Apply(Battle, [[request]]));
            yield return null;

            Passives.Say(ECutinTiming.DAMAGE_AFTER, ECutinTiming.DAMAGE_HIT, ECutinTiming.ATTACK_HIT);
            Passives.Execute(EEffectTypeListAtCommandEnd);
            UpdateUnits();
        }
        Request(StateIdAfterFinish);
    }

    /// <summary>
    /// All four tests must hold: a DAMAGE_AFTER effect on SELF with the default command passes,
    /// unless its type is refused.
    /// </summary>
    static bool CanPreparePassive(PassiveSkill.Item effect) => AvailableExecuteTiming.Contains(effect.executeTiming)
        && AvailableEffectGroup.Contains(effect.targetFaction)
        && effect.command == ECommand.DEFAULT
        && !DisabledEffectType.Contains(effect.effectType);

    void PrepareTargets(SimulationRequest request, EExecuteTiming timing)
    {
        foreach (var status in request.Result.Targets)
            Passives.Prepare(status.Character!, timing, request.Executor, request.Result, totalDamage: status.Damage, accepts: CanPreparePassive);
    }
}
