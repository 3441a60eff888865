using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>Says how the wave is won, and lets act what its beginning has roused.</summary>
sealed class WaveStartState : BattleState
{
    protected override IEnumerator Run()
    {
        Stage.Announce(Notice.Wave);
        yield return null;

        // A resumed battle is in the middle of its wave: all that was done then.
        if (Param.IsLoadBattleSaveDataJustNow)
        {
            Request(STATE.TURN_START);
            yield break;
        }
        Battle.GetBehaviourCountController().BackupCount();
        Passives.Execute(EEffectTypeListAtTurnStart);
        UpdateUnits();
        GoOn(STATE.TURN_START);
    }
}
