using Game.Data.Battle.Tactical;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>Lets a unit feel its states before its turn, one after another.</summary>
sealed class CharaStateEffectState : BattleState
{
    protected override IEnumerator Run()
    {
        var unit = Unit!;
        foreach (var state in unit.State.ActingAtTurnStart())
        {
            Battle.GetTacticalStateManager().Execute(state, unit);
            state.UsedOnce();
            yield return null;
            if (unit.IsDead)
                break;
        }

        // Death takes all states away: what kept the unit from acting no longer counts.
        unit.UpdateFinalStatus();
        Stage.Refresh(Shown.Units);
        if (unit.IsDead)
        {
            Passives.Prepare(unit, EExecuteTiming.DAMAGE_AFTER, option: EExecuteTimingOption.DAMAGE_AFTER_WITH_DEAD);
            Passives.Say(ECutinTiming.DAMAGE_AFTER);
            Request(STATE.TURN_END);
        }
        else if (!unit.State.CanAction())
            Request(STATE.TURN_END);
        else
            Request(unit.AI.IsActive || unit.State.HasState(Group.Id.Confusion) ? STATE.AI_THINKING : STATE.MOVE);
    }
}
