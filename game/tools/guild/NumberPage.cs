/*
 * Wires up samples of number controls. The number in Chooser, times PointsEach, drives the digit
 * row and is what Gain adds to points; the gauge then runs to the level reached and reports to
 * ShowLevel through LevelReached. The other controls stand alone.
 */
namespace Game.Tools;

/// <summary>Shows how numbers are chosen, counted and run down.</summary>
public sealed class NumberPage : BasePagePrefab
{
    const int PointsEach = 260;

    public ActPointNumberChanger Chooser = null!;
    public DigitRow Digits = null!;
    public LevelGauge Gauge = null!;
    public Text LevelText = null!;
    public Button GainButton = null!;
    public Countdown Time = null!;
    public CommonIcon Reward = null!;
    public Button NoticeButton = null!;
    public Button CheckButton = null!;

    int points;

    protected override void Start()
    {
        Chooser.Setup(3, min: 1, max: 99, count => Digits.Play(count * PointsEach));
        // Set directly, without running: 3 chosen gives 3 × 260 = 780.
        Digits.Value = Chooser.Num * PointsEach;
        Gauge.LevelReached.Add(ShowLevel);
        Gauge.Show(LevelsType.UnitExp, level: 1, points: 0);
        ShowLevel(1);
        GainButton.SetButtonOnClick(Gain);
        Time.RunTo(ServerSyncTime.Instance!.DateTimeNow.AddSeconds(75));
        Reward.CreateIcon(1101, (int)ItemData.ItemType.Coin, 300);
        NoticeButton.SetButtonOnClick(() => AutoDestroyWindow.Create("已儲存裝備組合。"));
        CheckButton.SetButtonOnClick(() => CheckBoxWindow.Ask("要卸下所有角色的裝備嗎？\n此操作無法復原。", "我了解，要全部卸下"));
    }

    void Gain()
    {
        points += Chooser.Num * PointsEach;
        // The level is the number of table rows whose param2 has been reached: with thresholds 0,
        // 200 and 600, 260 points would make level 2.
        Gauge.Run(Levels.GetExpTbl(LevelsType.UnitExp).Count(level => level.param2 <= points), points);
    }

    void ShowLevel(int level) => LevelText.Value = $"Lv{level}";
}
