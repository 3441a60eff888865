/*
 * Opens a turn: Entry saves the battle, clears what the last turn left in Param and on the map,
 * and has ChooseActor find a unit or, failing that, a gimmick. Turn-start passives run once the
 * actor is known, and Run then picks the next state by the kind of actor.
 */
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>Saves the battle, and gives the turn to whoever is first in the order.</summary>
sealed class TurnStartState : BattleState
{
    public override void Entry()
    {
        // After a resume it has just been read.
        if (!Param.IsLoadBattleSaveDataJustNow)
            Battle.SaveBattle();
        // WaveStartState reads this flag on a resume but leaves it set; if it stayed set, later
        // turns would go unsaved.
        Param.IsLoadBattleSaveDataJustNow = false;
        Battle.Seed(BattleController.SeedFor.Turn);

        Param.Reset();
        Param.CharacterStack.Clear();
        Param.SpecialCommandTypeStack.Clear();
        Map.ClearAllState();
        Map.UpdateCharaPosition();
        ChooseActor();
        Stage.Turn(Unit, Param.ControlGimmick);
        Stage.Refresh(Shown.Order | Shown.Ranges);

        foreach (var unit in Units.GetAll().Where(unit => !unit.IsOutside))
        {
            unit.Enhanced.UpdateState();
            unit.JudgedStates.Clear();
        }
        if (Unit != null)
        {
            Passives.Prepare(Unit, EExecuteTiming.TURN_START);
            Passives.Execute(EEffectTypeListAtTurnStart);
            Battle.SaySquare(Unit);
            Passives.Say(ECutinTiming.TURN_START);
        }
        UpdateUnits();
    }

    protected override IEnumerator Run()
    {
        // A null Unit fails the pattern too, so a turn without an actor also goes to
        // GIMMICK_UPDATE.
        GoOn(Unit is { IsGimmick: false } ? STATE.CHARA_STATE_EFFECT : STATE.GIMMICK_UPDATE);
        yield break;
    }

    void ChooseActor()
    {
        Param.ControlChara = Battle.getControlChara();
        if (Unit is { IsGimmick: false } unit)
        {
            unit.OnTurnStart();
            unit.AI.IsActive = unit.IsEnemy || Battle.GetBattleSettings().IsAuto;
            Param.MoveStartGround = unit.GetPosIndex();
            return;
        }
        Param.ControlGimmick = Battle.getControlGimmick();
        // Null when there is no gimmick either, which is why Entry checks Unit before running
        // passives.
        Param.ControlChara = Param.ControlGimmick?.GetCharacter();
    }
}
