using Game.Data.Battle.Tactical;
using static Game.Battle.PassiveEffect;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>One blow of a command against one target.</summary>
/// <remarks>Single and double precision alternate where they do for a reason: half a point decides between two amounts.</remarks>
sealed class Blow(Character? executor, Result.CharaStatus status, CharaCommand.Effect effect, int correction)
{
    // What a gimmick without a body strikes with.
    const float BodilessAttack = 100;

    readonly Character target = status.Character!;

    /// <param name="damage">What it does whatever the two are like; none for an ordinary blow.</param>
    public static void StrikeAll(Result.Command result, CharaCommand.Effect effect, Func<Character, long>? damage)
    {
        for (var i = 0; i < result.Targets.Count; i++)
        {
            var correction = result.Options.ElementAtOrDefault(i)?.damage_correction ?? 100;
            new Blow(result.Actor, result.Targets[i], effect, correction).Strike(damage);
        }
    }

    void Strike(Func<Character, long>? fixedDamage)
    {
        (status.IsJudgeMiss, status.IsJudgeCritical) = (!Hits(), false);
        status.AddDamage(status.IsJudgeMiss ? 0 : AfterProtection(fixedDamage?.Invoke(target) ?? ComputeDamage()));
    }

    // Things on the field never miss.
    bool Hits() => executor is null or { IsGimmick: true }
        || (!target.PassiveEffect.Avoid && target.Battle.Dice.Judge(executor.Enhanced.TotalHitRate()));

    long AfterProtection(long damage)
    {
        Protection.Rouse(executor, status);
        if (Protection.UseBarrier(status))
            damage = 0;
        damage = Protection.UseShield(executor, target, damage);
        if (damage > 0 && Protection.UseInvalidation(target))
            damage = 0;

        if (damage >= target.Status.hp && target.PassiveEffect.InvalidFatalDamage)
        {
            target.SpendPassive(EEffectType.INVALID_FATAL_DAMAGE);
            damage = 0;
        }
        if (damage >= target.Status.hp && target.PassiveEffect.Endure)
        {
            target.SpendPassive(EEffectType.ENDURE, isAnnounced: executor is not { IsExplosion: true });
            damage = target.Status.hp - 1;
        }
        return damage;
    }

    long ComputeDamage()
    {
        var attack = executor?.Enhanced.TotalAttack(executor, target) ?? BodilessAttack;
        var defense = target.Enhanced.TotalDefense(target) * (100 - Against(Sum.DefRatioThrough)) / 100;
        var basic = Math.Max(0, ((double)attack * 0.125 + (double)attack * attack * 0.000041f) + ((attack + 100.0) - defense * (1 / 3.0)) * 0.8f);

        status.IsJudgeCritical = JudgeCritical();
        var effective = (basic + CriticalBonus(basic) + ElementBonus(basic)) * (effect.value * 0.01f);

        var rate = Math.Max(0, 100 + Against(Sum.SendDamage) + target.PassiveEffect[Sum.ReceiveDamage]
            + (status.IsJudgeCritical ? target.PassiveEffect[Sum.CriticalReceiveDamage] : 0));
        var damage = effective * (rate / 100f) * Toughness(attack, defense) * (correction * 0.01f);
        return Math.Max(rate > 0 ? 1 : 0, (long)damage);
    }

    // The draw is made even when the target's state decides: the draws after it are the same then.
    bool JudgeCritical() =>
        target.Battle.Dice.Judge(executor?.Enhanced.TotalCriticalPercentage(executor, target) ?? 0)
        || target.State.HasState(Group.Id.OverHeat)
        || target.State.HasState(Group.Id.Sleep);

    double CriticalBonus(double basic) =>
        status.IsJudgeCritical && executor != null ? executor.Enhanced.TotalCriticalDamage(executor, target) * 0.01f * basic : 0;

    double ElementBonus(double basic) => Elements.Advantage(executor, target) * 0.01f * basic;

    // A defence above the attack takes something off besides.
    static float Toughness(float attack, float defense) => defense > attack
        ? Math.Max(0, 1 - ((defense - attack) / (attack + attack) * 0.6f + (attack + defense) / 32000 * (1 - attack / defense)))
        : 1;

    int Against(Sum sum) => executor?.SumPassive(sum, target) ?? 0;
}
