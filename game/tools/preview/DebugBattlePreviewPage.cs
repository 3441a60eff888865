/*
 * Lists the normal stages and the event stages, and starts a battle as soon as one is picked.
 * Start copies the player's battle options into the controls; Play writes them back, then leaves
 * the battle in ShareObjectManager before it changes the scene.
 */
using Game.Battle;
using Game.Data.Local;
using Game.Data.Model;
using Korvid;
using Stage = Game.Data.Model.Stage;

namespace Game.Tools;

/// <summary>Starts a battle on any stage at once, without its cost, its rewards, or a server that knows of it.</summary>
public sealed class DebugBattlePreviewPage : BaseBehaviour
{
    public StageChoice StageObj = null!;
    public StageChoice EventStageObj = null!;
    public Toggle Auto = null!;
    public Toggle Skip = null!;
    public DropDown Speed = null!;

    static MainLocalSaveData Options => MainLocalSaveData.Instance;

    protected override void Start()
    {
        // Ids are text in the data, and long.Parse throws on one that isn't a number. The kind of
        // stage that isn't meant gets INVALID_ID.
        StageObj.Fill(DataBaseManagerUtility.GetDBUser().GetAll<Stage>().Values.Select(stage => (long.Parse(stage.id), stage.name)),
            id => Play(BattleSetupInfo.Create(id, BattleSetupInfo.INVALID_ID)));
        EventStageObj.Fill(DataBaseManagerUtility.GetDBUser().GetAll<EventStage>().Values.Select(stage => (long.Parse(stage.id), stage.name)),
            id => Play(BattleSetupInfo.Create(BattleSetupInfo.INVALID_ID, id)));
        Speed.Options = ["× 1", "× 2", "× 4"];
        // The option counts from 1 and the list from 0: option 3 is position 2, shown as × 4. Play
        // adds the 1 again.
        Speed.Value = Options.option_battle_speed - 1;
        (Auto.IsOn, Skip.IsOn) = (Options.option_battle_auto, Options.option_battle_production_skip);
    }

    void Play(BattleSetupInfo battle)
    {
        (Options.option_battle_speed, Options.option_battle_auto, Options.option_battle_production_skip) = (Speed.Value + 1, Auto.IsOn, Skip.IsOn);
        BattleLocalSaveData.Delete();
        battle.isDebugable = true;
        ShareObjectManager.Instance!.SetData(battle);
        SceneLoader.Instance!.ChangeScene(SceneList.BATTLESCENE);
    }
}
