/*
 * Fills three choices, of stages, event stages and arena opponents, and turns the one picked into
 * a battle scene. StartSteps presets the switches from the last battle's settings if there are
 * any, else from the local options. Stages go through Play, which writes the battle's settings
 * itself, opponents through Fight, which has to wait for a setup process first.
 */
using Game.Battle;
using Game.Battle.Scene;

namespace Game.Tools;

/// <summary>
/// Starts a battle on any stage at once, without its cost, its rewards, or a server that knows of it. An opponent of the
/// arena is fought in earnest.
/// </summary>
public sealed class DebugBattlePreviewPage : BaseBehaviour
{
    public StageChoice StageObj = null!;
    public StageChoice EventStageObj = null!;
    public StageChoice ArenaObj = null!;
    public Toggle Auto = null!;
    public Toggle Skip = null!;
    public DropDown Speed = null!;

    static MainLocalSaveData Options => MainLocalSaveData.Instance;

    protected override IEnumerator? StartSteps()
    {
        DebugController.CleanUp();
        // Whoever comes out of a trial often wants the same once more.
        var last = BattleSetupInfo.GetData();
        StageObj.Fill(DataBaseManagerUtility.GetDBUser().GetAll<Stage>().Values.Select(stage => (long.Parse(stage.id), stage.name)),
            id => Play(BattleSetupInfo.Create(id, BattleSetupInfo.INVALID_ID)), last?.quest_stage_id);
        EventStageObj.Fill(DataBaseManagerUtility.GetDBUser().GetAll<EventStage>().Values.Select(stage => (long.Parse(stage.id), stage.name)),
            id => Play(BattleSetupInfo.Create(BattleSetupInfo.INVALID_ID, id)), last?.event_stage_id);
        Speed.Options = ["× 1", "× 2", "× 4"];
        // The setting is one more than the index of the choice, not the factor: × 4 is index 2 and
        // is kept as 3. Play and Fight add the one again.
        Speed.Value = (last?.settings?.BatleSpeed ?? Options.option_battle_speed) - 1;
        Auto.IsOn = last?.settings?.IsAuto ?? Options.option_battle_auto;
        Skip.IsOn = last?.settings?.ChosenSkipProduction ?? Options.option_battle_production_skip;

        // The arena's list is filled only after this request has ended; both lists of stages are
        // filled before it.
        yield return Connection.Ask<Net.Api.Arenaj.Index.Response>(
            answer => Net.Api.Arenaj.Index.Request.Fetch(answer, "0", again: true),
            out var arena);
        ArenaObj.Fill(DataBaseManagerUtility.GetDBUser().GetAll<ArenaDefender>().Values.Select(defender => ((long)defender.id, $"Lv{defender.lv} {defender.name}")),
            defender => StartRoutine(Fight((int)defender)));
    }

    /// <summary>
    /// The choices go into the shared options here, not into a battle's own settings as in Play.
    /// The first deck and formation are taken, and First throws for an account without any.
    /// </summary>
    IEnumerator Fight(int defender)
    {
        (Options.option_battle_speed, Options.option_battle_auto, Options.option_battle_production_skip) = (Speed.Value + 1, Auto.IsOn, Skip.IsOn);
        var player = DatabaseUser.CreateAsMyAccount();
        var battle = new ArenaSetupProcessToBattle(defender, player.GetAll<MemberDeck>().Values.First().deck_no, player.GetAll<MemberFormation>().Values.First().id);
        yield return battle.Run();
        if (battle.IsSuccess)
            SceneLoader.Instance!.ChangeScene(SceneList.BATTLESCENE);
    }

    void Play(BattleSetupInfo battle)
    {
        BattleLocalSaveData.Delete();
        battle.settings = new() { IsDebugable = true, BatleSpeed = Speed.Value + 1, IsAuto = Auto.IsOn, IsSkipProduction = Skip.IsOn };
        // Has to be read before the change of scene below, while this scene is still the active
        // one.
        battle.leadsTo = Live.Scenes.ActiveName;
        ShareObjectManager.Instance!.SetData(battle);
        SceneLoader.Instance!.ChangeScene(SceneList.BATTLESCENE);
    }
}
