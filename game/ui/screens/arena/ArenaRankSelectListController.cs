/*
 * Lists the ranks and keeps the chosen one both in the shared Arena and in the local save. The
 * entrance uses the same two static methods: it loads the saved choice after each successful
 * answer and saves when its arrows are used. Choosing a rank here saves it first and then goes
 * back, so the entrance already draws the new one.
 */
using static Game.Data.ArenaData;

namespace Game.UI.Screens.Arena;

/// <summary>All ranks of the arena. The one that is chosen is looked at from then on, also after the next start.</summary>
public sealed class ArenaRankSelectListController : ArenaPage
{
    public InfiniteScrollCustom infiniteScroll = null!;

    public static void LoadArenaSelectingRank() => Arena.CurrentSelectingRank = (ArenaRankID)ArenaLocalSaveData.Instance.SelectingRank;

    public static void SaveArenaSelectingRank(int rank)
    {
        Arena.CurrentSelectingRank = (ArenaRankID)rank;
        ArenaLocalSaveData.Instance.SelectingRank = rank;
        ArenaLocalSaveData.Save();
    }

    protected override IEnumerator? StartScene()
    {
        infiniteScroll.Count = Arena.RankInfos.Count;
        infiniteScroll.Reload();
        infiniteScroll.ScrollTo(Arena.RankInfos.FindIndex(info => info == Arena.GetRankInfo()));
        return null;
    }

    protected override void Start() => infiniteScroll.Bind<ArenaRankSelectPanelController>((index, panel) =>
        panel.Show(Arena.RankInfos[index], index > 0 ? Arena.RankInfos[index - 1] : null, Choose));

    void Choose(int rank)
    {
        SaveArenaSelectingRank(rank);
        OnBack();
    }
}
