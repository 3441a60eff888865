/*
 * Writes one past arena result into a row, setting all its texts anew on each call and leaving
 * place and points to ArenaRankingIcon.
 */
namespace Game.UI.Screens.Arena;

/// <summary>What an arena has left: place and points, battles and missions.</summary>
public sealed class ArenaAchievementItem : Component
{
    public Text ArenaName = null!;
    public Text PercentWinlose = null!;
    public Text StarNum = null!;
    public ArenaRankingIcon RankingIcon = null!;

    public void UpdatePanel(MemberArenaResult result)
    {
        ArenaName.Value = result.arena_name;
        // A negative rank comes out as a dash, one above 10000 as the text for out of range.
        RankingIcon.SetRanking(result.rank, result.pic_id);
        RankingIcon.SetPoint(result.point);
        PercentWinlose.Value = TextManager.GetFormat(TextId.ARENA_ACHIEVEMENT_WIN_RATIO, result.win, result.all_battle_num, result.num_win, result.num_lose);
        StarNum.Value = $"{result.mission_num}/{result.mission_total}";
    }
}
