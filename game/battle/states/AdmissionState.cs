using static Game.Data.Model.PassiveSkill;

namespace Game.Battle.StateMachine;

/// <summary>Lets everybody enter, and rouses the skills that they bring into a wave.</summary>
sealed class AdmissionState : BattleState
{
    protected override IEnumerator Run()
    {
        Battle.Seed(BattleController.SeedFor.Admission);
        var isFirstWave = Param.CurrentWaveNum == 0;
        var party = Units.GetPlayerFaction();
        if (isFirstWave)
            Passives.BattleStartAllyCount = party.Count;
        Enter(party, isFirstWave ? Entrance.FirstParty : Entrance.Party);
        yield return null;

        Enter(Units.GetNormalMonster(), Entrance.Enemies);
        yield return null;

        if (Units.GetBossMonster() is { Count: > 0 } bosses)
        {
            Stage.Announce(Notice.Boss);
            yield return null;
            Enter(bosses, Entrance.Bosses);
            yield return null;
        }

        Passives.Accumulate();
        Battle.GetWaitManager().Setup();
        Passives.WaveStartEnemyCount = Units.GetByFaction(FACTION.ENEMY).Count;
        Request(STATE.WAVE_START);
    }

    void Enter(List<Character> units, Entrance entrance)
    {
        Stage.Enter(units, entrance);
        foreach (var unit in units)
        {
            Passives.Prepare(unit, EExecuteTiming.ALWAYS);
            Passives.Prepare(unit, EExecuteTiming.WAVE_START);
        }

        // What holds from the battle's start on needn't be said again when the party goes on.
        if (entrance == Entrance.Party)
            Passives.Hush(ECutinTiming.BATTLE_START);
        Passives.Say(ECutinTiming.BATTLE_START, ECutinTiming.WAVE_START);
    }
}
