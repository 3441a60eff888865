using Game.Data.Battle.Tactical;
using static Game.Battle.PassiveEffect;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>What stands between a hit and its target. It is used up as soon as it has acted.</summary>
static class Protection
{
    /// <summary>A hit wakes its target and brings it to its senses, whatever the damage.</summary>
    public static void Rouse(Character? executor, Result.CharaStatus status)
    {
        var target = status.Character!;
        if (!Has(executor, Sum.KeepSleep, target))
            StateChanges.Release(status, Group.Id.Sleep);
        if (!Has(executor, Sum.KeepConfusion, target))
            StateChanges.Release(status, Group.Id.Confusion);
    }

    /// <summary>A barrier takes so many hits, strong or not.</summary>
    public static bool UseBarrier(Result.CharaStatus status)
    {
        if (status.Character!.State.GetController().SelectByGroupId(Group.Id.Barrier) is not { } barrier || barrier.GetRemainingTimes() == 0)
            return false;
        barrier.UsedOnce();
        if (barrier.GetRemainingTimes() == 0)
            StateChanges.Release(status, Group.Id.Barrier);
        return true;
    }

    /// <summary>What is left of the damage behind the target's shield.</summary>
    public static long UseShield(Character? executor, Character target, long damage)
    {
        var states = target.State.GetController();
        if (damage <= 0 || Has(executor, Sum.IgnoreShield, target) || states.SelectByGroupId(Group.Id.Shield) is not { } shield)
            return damage;
        var strength = states.GetValue(shield, Effect.Id.Shield);
        states.SetValueWithState(shield, Effect.Id.Shield, Math.Max(0, strength - damage));
        if (strength <= damage)
            states.RemoveOnlyOne(shield, isForceRemove: true);
        return Math.Max(0, damage - strength);
    }

    /// <summary>A passive effect lets one hit do no damage.</summary>
    public static bool UseInvalidation(Character target)
    {
        if (!target.PassiveEffect.InvalidDamage)
            return false;
        target.SpendPassive(EEffectType.RECEIVE_DAMAGE_INVALID, isAnnounced: false);
        return true;
    }

    static bool Has(Character? executor, Sum sum, Character target) => executor?.SumPassive(sum, target) > 0;
}
