/*
 * Copies the lists of a server answer into the shared ArenaData. Follow works from the outside in:
 * the season, the ranks, the defenders with their cards, the player's own result and last the
 * progress, which is laid over the ranks and defenders already there. Each kind is touched only
 * when the answer brings something for it.
 */
namespace Game.UI.Screens.Arena;

/// <summary>Brings what the pages know of the arena in line with the server's answer. What it leaves out stays as it was.</summary>
static class ArenaAnswer
{
    public static void Follow(this ArenaData arena, ApiResponse answer)
    {
        if (answer.Get(ApiResponse.Arenas).FirstOrDefault() is { } season && season.IsValid())
            arena.SetArenaInfo(season);
        TakeRanks(arena, answer.Get(ApiResponse.ArenaRanks));
        TakeDefenders(arena, answer.Get(ApiResponse.ArenaDefenders), answer.Get(ApiResponse.ArenaDefenderCards));
        if (answer.Get(ApiResponse.ArenaResults).Find(result => result.m_arena_id == arena.ArenaID) is { } mine)
            arena.SetMemberArenaData(mine);
        if (answer.Get(ApiResponse.ArenaProgress) is { Count: > 0 } progress)
            TakeProgress(arena, progress);
    }

    static void TakeRanks(ArenaData arena, List<ArenaRank> ranks)
    {
        // Clearing the ranks also drops the defenders that hang from them, so an answer with ranks
        // has to bring the defenders too.
        if (ranks.Count > 0)
            arena.RankInfos.Clear();
        foreach (var rank in ranks)
            arena.GetOrCreateRankInfo(rank.id).Rank = rank;
    }

    /// <summary>Cards of somebody unknown are left out.</summary>
    static void TakeDefenders(ArenaData arena, List<ArenaDefender> defenders, List<ArenaDefenderCard> cards)
    {
        if (defenders.Count > 0)
            arena.RankInfos.ForEach(rank => rank.DefenderInfos.Clear());
        foreach (var defender in defenders)
            arena.GetOrCreateRankInfo(defender.rank).GetOrCreateDefenderInfo(defender.no).Defender = defender;

        // Built after the new defenders are in place, because a card names its defender by id and
        // not by rank and number. Two defenders with the same id would make ToDictionary throw.
        var known = arena.RankInfos.SelectMany(rank => rank.DefenderInfos).ToDictionary(info => info.Defender.id);
        if (cards.Count > 0)
            foreach (var info in known.Values)
                info.DefenderCardInfos.Clear();
        foreach (var card in cards)
            if (known.TryGetValue(card.t_arena_defender_id, out var info))
                info.GetOrCreateCardInfo(card.no).DefenderCard = card;
    }

    static void TakeProgress(ArenaData arena, List<MemberArenaProgress> progress)
    {
        foreach (var rank in arena.RankInfos)
        {
            var reached = progress.Find(row => Ids.Number(row.rank) == rank.RankNo);
            foreach (var info in rank.DefenderInfos)
            {
                // Without a row for this rank all three values are -1, which keeps "nothing known"
                // apart from zero points.
                var (win, survive, turnCount) = reached?.PointsAgainst(info.Defender.no) ?? (-1, -1, -1);
                info.SetMissionProgress(win, survive, turnCount, rank.Rank);
            }
        }
    }
}
