using Game.Data.Battle.Tactical;
using static Game.Battle.PassiveEffect;

namespace Game.Battle;

/// <summary>How much a cure gives back: HP, or turns that a command has to wait.</summary>
static class Cures
{
    // A cure that goes by attack or defence gives this share of the highest HP on top.
    const int BasePercent = 10;

    /// <param name="ofExecutor">Everybody is given a share of the executor's highest HP, not of his own.</param>
    /// <param name="plus">The executor's value by which the cure goes; none for one that goes by HP alone.</param>
    public static void Cure(Result.Command result, CharaCommand.Effect effect, bool ofExecutor, Func<Character, float>? plus = null)
    {
        var executor = result.Actor;
        float percent = BasePercent;
        float bonus = 0;
        if (plus == null)
            percent = Math.Clamp(effect.value + (executor?.PassiveEffect[effect.IsActiveSkill ? Sum.CureActive : Sum.CurePassive] ?? 0), 0, 100);
        else if (executor != null)
            bonus = plus(executor) * 0.75f * (effect.value * 0.01f);

        foreach (var status in Receivers(result, effect))
        {
            var amount = (long)(OfMaximum(ofExecutor && executor != null ? executor : status.Character!, percent) + (double)bonus);
            status.AddCure(IsInhibited(status) ? 0 : amount);
        }
    }

    public static void CureCoolTime(Result.Command result, CharaCommand.Effect effect)
    {
        foreach (var status in Receivers(result, effect))
            status.CoolTimeList.Add(new(Result.ChangeType.Cure, effect.value));
    }

    internal static IEnumerable<Result.CharaStatus> Receivers(Result.Command result, CharaCommand.Effect effect)
    {
        if (effect.Target != CommandEffectTarget.JIBUN)
            return result.Targets;
        return result.Actor == null ? [] : [result.Executor];
    }

    static long OfMaximum(Character unit, float percent) => (long)((double)(percent * 0.01f) * unit.Enhanced.TotalHpMax());

    // The same command may have taken the inhibition away.
    static bool IsInhibited(Result.CharaStatus status) =>
        status.Character!.State.HasState(Group.Id.CureInhibition) && !status.Has(Result.OrderType.Delete, Group.Id.CureInhibition);
}
