/*
 * Lists an opponent's three missions with the points won and the most that can be won, and a star
 * for each one completed. Open hands over the opponent, who carries the points and flags; Start
 * looks up the opponent's rank in the shared arena data for the mission texts and their highest
 * points.
 */
using static Game.Data.ArenaData;

namespace Game.UI.Screens.Arena;

/// <summary>What an opponent can be beaten in, and how far the player is with it.</summary>
public sealed class ArenaMissionPopupController : GameWindow
{
    const string TemplatePath = "UI/Arena/Prefabs/ArenaMissionPopup";

    DEFENDER_INFO opponent = null!;

    public Text WinText = null!;
    public Text SurviveText = null!;
    public Text TurnCountText = null!;
    public Text TotalScoreText = null!;
    public ArenaStarFillIconController WinStar = null!;
    public ArenaStarFillIconController SurviveStar = null!;
    public ArenaStarFillIconController TurnCountStar = null!;
    public Button CloseButton = null!;

    public static ArenaMissionPopupController Open(DEFENDER_INFO opponent)
    {
        var window = Open<ArenaMissionPopupController>(TemplatePath);
        window.opponent = opponent;
        return window;
    }

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        // If the rank is not found, an empty one stands in, so the window still opens, with the
        // default texts and limits of a new ArenaRank.
        var rank = DataStorageWhenChangeScenePrefab.Instance!.Arena.GetRankInfo(opponent.Defender.rank)?.Rank ?? new ArenaRank();
        WinText.Value = Write(rank.mission_str1, opponent.WinPoint, rank.mission_max_num1);
        SurviveText.Value = Write(rank.mission_str2, opponent.SurvivePoint, rank.mission_max_num2);
        TurnCountText.Value = Write(rank.mission_str3, opponent.TurnCountPoint, rank.mission_max_num3);
        TotalScoreText.Value = TextManager.GetFormat(TextId.ARENA_MISSION_TOTAL_SCORE, opponent.SumPoint(), opponent.SumMaxPoint);
        WinStar.Fill(opponent.WinCompleteFlag);
        SurviveStar.Fill(opponent.SurviveCompleteFlag);
        TurnCountStar.Fill(opponent.TurnCountCompleteFlag);
    }

    /// <summary>
    /// Points below zero are written as 0, so -1 of 3 reads 0/3.
    /// </summary>
    static string Write(string mission, int points, int most) => $"{mission}（{Math.Max(0, points)}/{most}）";
}
