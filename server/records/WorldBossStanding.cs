namespace Server.Records;

/// <summary>How the player has fared against a world boss.</summary>
sealed class WorldBossStanding : IRecord
{
    public string m_world_boss_id = "";
    public int battle_count;
    public string t_member_id = "0";
    public int left_attack_num;
    public int attack_need_ap;
    public int score;

    public string GetKey() => $"{m_world_boss_id}_{battle_count}";
}
