using static Game.Data.ElementAttribute;

namespace Game.Battle;

/// <summary>How the elements of two units meet.</summary>
static class Elements
{
    /// <summary>Percent that an attack gains or loses. Passive effects can give either side the better element; things have none.</summary>
    public static float Advantage(Character? executor, Character target)
    {
        if (target.IsGimmick)
            return EffectNothing;
        return (executor?.PassiveEffect.HasElementAdvantageAll ?? false, target.PassiveEffect.HasElementAdvantageAll) switch
        {
            (true, true) => EffectNothing,
            (true, false) => EffectStronger,
            (false, true) => EffectWeak,
            _ when executor?.Status.attribute is { } own && target.Status.attribute is { } other => own.GetEffect(other),
            _ => EffectNothing,
        };
    }
}
