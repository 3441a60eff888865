namespace Game.Data.Model;

/// <summary>What one attack on a world boss has brought.</summary>
public sealed class WorldBossAttackResult : IModel
{
    public long damage;
    public long score;
    public int new_score;
    public int new_best_score;
    public int score_rank;
    public int left_alive_num;
    public int bonus_per;
    public int log_enabled;
    public DamageRanking[] damage_ranking = [];
    public DropItem[] drop_items = [];

    public string GetKey() => "0";

    /// <summary>One of the attackers; the result screen adds the records that belong to it.</summary>
    public sealed class DamageRanking
    {
        public int m_card_id, rare, lv;
        public long damage;

        [NotStored] public Unit? masterCard;
        [NotStored] public MemberCard? memberCard;
        [NotStored] public MemberCardRebirth? memberRebirth;
    }

    public sealed class DropItem
    {
        public int item_id, item_type, item_num;
    }
}
