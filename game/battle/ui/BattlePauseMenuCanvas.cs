/*
 * Pauses the battle while this window exists and shows what is read from it once, on opening:
 * goals, wave, moves and missions. Start pauses, fills the texts and wires the buttons;
 * OnDestroyed resumes, whichever way the window was closed. Giving up and retrying first ask in a
 * window of their own, and a refusal there leaves this one open.
 */
using Game.Battle.Scene;
using Game.Production;
using Game.UI.Screens.Account;

namespace Game.Battle.UI;

/// <summary>The battle rests: what it is about, how far the missions are, and the ways out.</summary>
public sealed class BattlePauseMenuCanvas : GameWindow
{
    public HeaderButtons Buttons = null!;
    public Text stage_name_text = null!, wave_text = null!, win_detail_text = null!, lose_detail_text = null!, current_move_count_num = null!, stage_mission_title = null!;
    public List<Text> Missions = [];
    public List<Image> Stars = [];
    public Sprite quest_mission_base = null!, quest_mission_mark = null!;
    public Button option_button = null!, giveup_button = null!, close_button = null!;
    public BattleRetryButtonOnMenu retry_button = null!;

    static BattleController Battle => BattleScene.Instance!.Battle!;

    public static BattlePauseMenuCanvas Open() => Open<BattlePauseMenuCanvas>("UI/Battle/Prefabs/BattlePauseMenuCanvas");

    protected override void Start()
    {
        Pauser.Instance?.Pause();
        var (param, data) = (Battle.Param, Battle.Data);
        var goals = Battle.GetMissionController().GetData(param.CurrentWaveNum);
        stage_name_text.Value = goals.title;
        // Waves count from 0, so wave 0 of 3 reads "WAVE 1/3".
        wave_text.Value = $"WAVE {param.CurrentWaveNum + 1}/{data.WaveNum}";
        win_detail_text.Value = TextManager.Get(goals.ClearConditionText);
        lose_detail_text.Value = BattleWords.WhenLost(Battle);
        current_move_count_num.Value = Battle.GetBehaviourCountController().GetTotalCount().ToString();
        stage_mission_title.Value = TextManager.Get(data.IsArena ? TextId.ARENA_MISSION_TITLE : TextId.BATTLE_MISSION_TITLE);
        ShowMissions(data);
        Buttons.Menu = Close;
        close_button.SetButtonOnClick(Close);
        option_button.SetButtonOnClick(() => StartRoutine(ChangeOptions()));
        // Accepted is raised before the keeper is told to retry, so this window is asked to close
        // first.
        retry_button.Accepted += Close;
        giveup_button.Interactable = !data.IsTutorialBattle;
        giveup_button.SetButtonOnClick(() => StartRoutine(GiveUp()));
    }

    protected override void OnDestroyed()
    {
        Pauser.Instance?.Resume();
        // The header's buttons can change the speed during the pause, so the time scale is set
        // again after resuming.
        BattleHelper.UpdateTimeScale();
        base.OnDestroyed();
    }

    static IEnumerator ChangeOptions()
    {
        yield return OptionCanvas.Open(SortingOrderList.UI_005);
        // Waits until the option window is done; reloading earlier would miss what is changed
        // there.
        StoredSettings.Reload(Battle.GetBattleSettings());
    }

    /// <summary>
    /// The text slots set the number of rows, so Stars needs at least as many entries, and missions
    /// beyond the slots aren't shown. With 3 slots and 2 missions, the third row is blank and its
    /// star disabled.
    /// </summary>
    void ShowMissions(BattleData data)
    {
        var (missions, arena) = (data.Stage?.missionInfoList ?? [], data.Replace.missionData.arena_mission_strList);
        for (var i = 0; i < Missions.Count; i++)
        {
            var mission = missions.ElementAtOrDefault(i);
            // An arena mission takes its text from the arena's list by position; past that list's
            // end it falls back to number and condition.
            Missions[i].Value = mission == null ? "" : data.IsArena && i < arena.Count ? arena[i] : mission.number + TextManager.Get(mission.condition);
            Stars[i].Sprite = mission?.isComplete == true ? quest_mission_mark : quest_mission_base;
            Stars[i].Enabled = mission != null;
        }
        // Has to follow the loop, which would blank the first row again.
        if (missions.Count == 0)
            Missions[0].Value = TextManager.Get(TextId.NONE);
    }

    IEnumerator GiveUp()
    {
        var question = BattleGiveupCanvas.Open();
        yield return question;
        if (question.IsAccepted)
            Close();
    }
}
