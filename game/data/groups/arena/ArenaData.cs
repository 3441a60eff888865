namespace Game.Data;

/// <summary>The running arena: how the player stands, and who defends each rank.</summary>
public sealed partial class ArenaData
{
    // Shown while no arena runs.
    static readonly DateTime NoLimit = new(1999, 12, 31, 23, 59, 59);

    Arena? arena;
    MemberArenaResult? mine;

    public enum ArenaRankID
    {
        RANK_BEGINNER = 1,
        RANK_BRONZE = 2,
        RANK_SILVER = 3,
        RANK_GOLD = 4,
        RANK_PLATINUM = 5,
        RANK_MASTER = 6,
        RANK_LEGEND = 7,
        RANK_UMBRA = 8,
        RANK_MAX = 9,
    }

    public List<RANK_INFO> RankInfos { get; } = [];

    /// <summary>The rank that the player is looking at. What names no rank speaks of this one.</summary>
    public ArenaRankID CurrentSelectingRank { get; set; } = ArenaRankID.RANK_BEGINNER;

    /// <summary>Who is to be fought next.</summary>
    public DEFENDER_INFO? SelectedDefender { get; set; }

    public string EventUrl { get; set; } = "";

    /// <summary>What a repeated battle takes over from the first try; only set for one.</summary>
    public BattleSetup.StageMissionData? RetryInfo { get; init; }

    public int ArenaID => (int)Ids.Number(arena?.id ?? "");

    public string ArenaTitle => arena?.name ?? "";

    /// <summary>Decks have an ace in this arena.</summary>
    public bool ArenaAceFlg => arena?.ace_flg == 1;

    public DateTime ArenaStart => arena?.GetStartDate() ?? NoLimit;

    public DateTime ArenaLimit => arena?.GetEndDate() ?? NoLimit;

    public int MyPoint => mine?.point ?? 0;

    public int MyWin => mine?.num_win ?? 0;

    public int MyLose => mine?.num_lose ?? 0;

    public int MyRanking => mine?.rank ?? 1;

    public int MyRankingPicId => mine?.pic_id ?? -1;

    public int StarCount => mine?.mission_num ?? 0;

    public int StarMax => mine?.mission_total ?? 0;

    /// <summary>The highest rank that the player may challenge.</summary>
    public int OpenRank => mine?.open_rank ?? 0;

    int Viewed => (int)CurrentSelectingRank;

    public void SetArenaInfo(Arena value) => arena = value;

    public void SetMemberArenaData(MemberArenaResult value) => mine = value;

    public RANK_INFO? GetRankInfo(int rank) => RankInfos.Find(info => info.RankNo == rank);

    public RANK_INFO? GetRankInfo() => GetRankInfo(Viewed);

    public RANK_INFO GetOrCreateRankInfo(int rank) => FindOrAdd(RankInfos, info => info.RankNo == rank, () => new RANK_INFO(rank));

    public int GetDefenderCountAllRank() => RankInfos.Sum(info => info.DefenderInfos.Count);

    public int GetWinCountAllRank() => RankInfos.Sum(info => info.GetWinCount());

    /// <summary>The numbers of the missions that the chosen defender has been beaten in.</summary>
    public List<int> GetMissionState()
    {
        (int Mission, bool? Complete)[] missions =
        [
            (Define.MISSION_TYPE_NONE_CONTINUE, SelectedDefender?.WinCompleteFlag),
            (Define.MISSION_TYPE_DEAD_PLAYER, SelectedDefender?.SurviveCompleteFlag),
            (Define.MISSION_TYPE_LIMIT_MOVE_COUNT, SelectedDefender?.TurnCountCompleteFlag),
        ];
        return missions.Where(mission => mission.Complete == true).Select(mission => mission.Mission).ToList();
    }

    static T FindOrAdd<T>(List<T> list, Predicate<T> match, Func<T> create) where T : class
    {
        if (list.Find(match) is { } known)
            return known;
        list.Add(create());
        return list[^1];
    }
}
