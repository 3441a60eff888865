namespace Game.Data;

// The ranks, their defenders, and how far the player is with each.
public sealed partial class ArenaData
{
    public sealed class RANK_INFO(int number)
    {
        /// <summary>Empty until the server has told of it.</summary>
        public ArenaRank Rank { get; set; } = new();

        public int RankNo => number;

        public List<DEFENDER_INFO> DefenderInfos { get; } = [];

        public DEFENDER_INFO GetOrCreateDefenderInfo(int defenderNo) => FindOrAdd(
            DefenderInfos,
            info => info.Defender.no == defenderNo,
            () => new DEFENDER_INFO { Defender = new ArenaDefender { no = defenderNo, rank = number } });

        public int GetWinCount() => DefenderInfos.Count(info => info.WinFlag);
    }

    /// <summary>A defender, and what the player has earned in the three missions against them.</summary>
    public sealed class DEFENDER_INFO
    {
        public ArenaDefender Defender { get; set; } = new();

        public List<DEFENDER_CARD_INFO> DefenderCardInfos { get; } = [];

        public bool WinFlag { get; private set; }

        public bool LoseFlag { get; private set; }

        public bool WinCompleteFlag { get; private set; }

        public bool SurviveCompleteFlag { get; private set; }

        public bool TurnCountCompleteFlag { get; private set; }

        public int SumMaxPoint { get; private set; }

        /// <summary>Below 0 as long as nobody has tried.</summary>
        public int WinPoint { get; private set; } = -1;

        public int SurvivePoint { get; private set; } = -1;

        public int TurnCountPoint { get; private set; } = -1;

        public DEFENDER_CARD_INFO GetOrCreateCardInfo(int cardNo) => FindOrAdd(
            DefenderCardInfos,
            info => info.DefenderCard.no == cardNo,
            () => new DEFENDER_CARD_INFO { DefenderCard = new ArenaDefenderCard { no = cardNo } });

        /// <summary>Takes the points reached. Below 0 to win: the defender has not been fought yet.</summary>
        public void SetMissionProgress(int winPoint, int survivePoint, int turnCountPoint, ArenaRank rank)
        {
            (WinPoint, SurvivePoint, TurnCountPoint) = (winPoint, survivePoint, turnCountPoint);
            (WinFlag, LoseFlag) = (winPoint > 0, winPoint == 0);
            WinCompleteFlag = winPoint >= rank.mission_max_num1;
            SurviveCompleteFlag = survivePoint >= rank.mission_max_num2;
            TurnCountCompleteFlag = turnCountPoint >= rank.mission_max_num3;
            SumMaxPoint = rank.mission_max_num1 + rank.mission_max_num2 + rank.mission_max_num3;
        }

        public int SumPoint() => Math.Max(0, WinPoint) + Math.Max(0, SurvivePoint) + Math.Max(0, TurnCountPoint);
    }

    public sealed class DEFENDER_CARD_INFO
    {
        public ArenaDefenderCard DefenderCard { get; set; } = new();
    }
}
