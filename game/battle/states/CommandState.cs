/*
 * Applies the requests in Param.CommandRequest, plays the outcome and then runs the passive skills
 * that it has roused. It goes on to GIMMICK_UPDATE while the map reports a gimmick with an event,
 * and to AfterAction once there is none. Param.GimmickExecutor carries the acting unit across that
 * detour.
 */
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>Makes true what was decided, shows it, and lets act what it has roused.</summary>
sealed class CommandState : BattleState
{
    protected override IEnumerator Run()
    {
        var outcome = Outcomes.Apply(Battle, Param.CommandRequest);
        Stage.Play(outcome);
        yield return null;

        Outcomes.Move(Battle, outcome);
        Map.CheckDeleteGimmick();
        foreach (var unit in Units.GetAll())
            unit.RemovePassiveDataInstantReceiveDamageEffect();
        Passives.Say(
            ECutinTiming.ATTACK_AFTER, ECutinTiming.ATTACK_HIT, ECutinTiming.DAMAGE_AFTER, ECutinTiming.ABNORMAL, ECutinTiming.NEGATIVE_OR_ABNORMAL);
        Passives.Execute(EEffectTypeListAtCommandEnd);
        yield return null;

        if (Map.CheckEventGimmick() is { } gimmick)
        {
            // The first unit is kept: if it sets off one gimmick and that sets off another, the
            // turn still goes back to the unit.
            Param.GimmickExecutor ??= Unit;
            (Param.ControlChara, Param.ControlGimmick) = (gimmick.GetCharacter(), gimmick);
            GoOn(STATE.GIMMICK_UPDATE);
            yield break;
        }

        // Whoever has set it off ends the turn.
        if (Param.GimmickExecutor is { } executor)
            (Param.ControlChara, Param.ControlGimmick, Param.GimmickExecutor) = (executor, null, null);
        GoOn(AfterAction);
    }
}
