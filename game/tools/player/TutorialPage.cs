/*
 * Moves the player to a chosen step of the tutorial and edits which tips count as seen. GoTo sets
 * the first and the last step here and asks the server for the others, then reads the step back to
 * show the one that holds. The switches for the tips take effect only with Save.
 */
using Game.Net.Api.Tutoj;

namespace Game.Tools;

/// <summary>Goes to any step of the first day, and lets tips play again.</summary>
public sealed class TutorialPage() : ToolPage(ToolGroup.Player, "新手教學")
{
    const int Beginning = 0, Finished = 99;

    /// <summary>
    /// Position and number part after 8, as there is no step 9: position 9 holds step 10, and
    /// position 10 holds 99. The page therefore looks numbers up here in both directions.
    /// </summary>
    static readonly (int Number, string Title)[] Steps =
    [
        (0, "使用條款"), (1, "輸入名字"), (2, "新手教學 ResourceDL"), (3, "戰鬥 1 開始"), (4, "戰鬥 1 結束"), (5, "戰鬥 2 只有對話"),
        (6, "轉蛋"), (7, "戰鬥 3 開始"), (8, "結束的對話"), (10, "新手教學結束"), (Finished, "全部結束狀態"),
    ];

    Text current = null!;

    protected override void Start()
    {
        current = Form.Fact("目前的步驟", $"{MainTutorial.GetLatestStep()}");
        var step = Form.Choice("步驟", Steps.Select(step => $"{step.Number} {step.Title}"));
        // A step that isn't in the table gives -1, which Max turns into the first entry.
        step.Value = Math.Max(0, Array.FindIndex(Steps, one => one.Number == MainTutorial.GetLatestStep()));
        Form.Actions(("換到這一步", () => StartRoutine(GoTo(Steps[step.Value].Number))));
        Form.Tell("從頭開始：./play --player new --data FOLDER");
        Form.Section("看過的提示");
        var seen = Enum.GetValues<TutorialTipsCanvas.Category>()
            .ToDictionary(tips => tips, tips => Form.Switch($"{tips}", MemberAchievement.Instance.IsFinishedSubTutorial((int)tips)));
        Form.Actions(("儲存", () => Save(seen)));
    }

    /// <summary>The server knows every step but the first and the last. Whoever has finished there can't go back.</summary>
    IEnumerator GoTo(int step)
    {
        if (step is Beginning or Finished)
            MainTutorial.SetLatestStep(step);
        else
            yield return Connection.Ask<Update.Response>(answer => Update.Request.Fetch(step, answer), out _);
        current.Value = $"{MainTutorial.GetLatestStep()}";
        if (MainTutorial.GetLatestStep() != step)
            Form.Tell("伺服器上的玩家已經在別的步驟。");
    }

    void Save(Dictionary<TutorialTipsCanvas.Category, Toggle> seen)
    {
        // Switches that nobody touched are written as well, with the state they were given at the
        // start.
        foreach (var (tips, toggle) in seen)
            if (toggle.IsOn)
                MemberAchievement.Instance.FinishSubTutorial((int)tips);
            else
                MemberAchievement.Instance.ReStartSubTutorial((int)tips);
        MemberAchievement.Save();
        Form.Tell("儲存了。");
    }
}
