/*
 * Notes damage in the command's result without touching HP. HitAll caps the damage for each
 * target, and Hit passes it through barrier, shield and invalidation.
 */
namespace Game.Battle;

/// <summary>Damage that a passive effect deals by itself. It always hits, is never critical and never kills.</summary>
static class EffectDamage
{
    public static void HitAll(Result.Command result, Func<Character, long> damage)
    {
        foreach (var status in result.Targets)
        {
            var target = status.Character!;
            // Damage already noted in this result counts too: with 100 HP, 70 noted and 50 to
            // deal, the cap 100 - 70 - 1 leaves 29.
            var taken = result.Targets.Where(other => other.Character == target).Sum(other => other.Damage);
            (status.IsJudgeMiss, status.IsJudgeCritical) = (target.PassiveEffect.Avoid, false);
            status.AddDamage(status.IsJudgeMiss ? 0 : Hit(result.Actor, status, Math.Min(damage(target), Math.Max(0, target.Status.hp - taken - 1))), isAppliedAttribute: false);
        }
    }

    static long Hit(Character? executor, Result.CharaStatus status, long damage)
    {
        var target = status.Character!;
        if (Protection.UseBarrier(status))
            damage = 0;
        damage = Protection.UseShield(executor, target, damage);
        if (Protection.UseInvalidation(target))
            damage = 0;
        Protection.Rouse(executor, status);
        return damage;
    }
}
