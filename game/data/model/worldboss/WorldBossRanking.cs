namespace Game.Data.Model;

/// <summary>The rankings of a world boss, for this run and for the best of all.</summary>
public sealed class WorldBossRanking : IModel
{
    public string m_world_boss_id = "";
    public int battle_count;
    public int boss_card_id;
    public string t_member_id = "0";
    public int my_ranking, my_score, my_score_rank;
    public int my_best_ranking, my_best_score, my_best_score_rank;
    public string from_datetime = "";
    public string to_datetime = "";
    public RankingList[] ranking_list = [];
    public RankingList[] best_ranking_list = [];

    public string GetKey() => m_world_boss_id;

    /// <summary>One place in a ranking.</summary>
    public sealed class RankingList
    {
        public int ranking;
        public int t_member_id;
        public string name = "";
        public int lv;
        public int m_card_id;
        public int score, score_rank;
    }
}
