namespace Game.Data.Model;

/// <summary>How the player ended in a finished run, and what it brings.</summary>
public sealed class WorldBossRankingResult : IModel
{
    public string m_world_boss_id = "";
    public string name = "";
    public int lv;
    public int card_id;
    public int ranking, score, score_rank;
    public string from_datetime = "";
    public string to_datetime = "";
    public RewardItem[] rewards = [];

    public string GetKey() => m_world_boss_id;

    public sealed class RewardItem
    {
        public int item_id, item_type, item_num;
    }
}
