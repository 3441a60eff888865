namespace Server.Master;

/// <summary>A boss that all players fight together.</summary>
sealed class WorldBoss : IRecord
{
    public string m_world_boss_id = "";
    public string name = "";
    public int lv;
    public int card_id;
    public List<int> commandIds = [];

    public string GetKey() => m_world_boss_id;
}
