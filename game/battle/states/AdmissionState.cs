using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>Lets everybody enter, and rouses the skills that they bring into a wave.</summary>
sealed class AdmissionState : BattleState
{
    protected override IEnumerator Run()
    {
        Stage.Build(Param.CurrentWaveNum);
        Battle.Seed(BattleController.SeedFor.Admission);
        var isFirstWave = Param.CurrentWaveNum == 0;
        var party = Units.GetPlayerFaction();
        if (isFirstWave)
            Passives.BattleStartAllyCount = party.Count;
        // On the first day somebody speaks of the field before it is seen.
        if (Param.BattleData.IsTutorialBattle)
        {
            Enter(Units.GetByFaction(FACTION.PLAYER | FACTION.ENEMY), Entrance.AtOnce);
            Begin();
            yield break;
        }
        yield return null;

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

        Begin();
    }

    void Begin()
    {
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
