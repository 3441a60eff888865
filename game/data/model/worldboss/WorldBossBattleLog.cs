namespace Game.Data.Model;

/// <summary>How the units of an attack on a world boss have fared, as the server words and colours it.</summary>
public sealed class WorldBossBattleLog
{
    public string empty_msg = "";       // for when there is nothing to show
    public List<Log> log = [];
    public Config? config;              // without it there is no log at all

    public bool IsAvailable() => config != null;

    /// <summary>The attack on one boss.</summary>
    public sealed class Log
    {
        public string m_world_boss_id = "";
        public string boss_card_id = "";
        public string score = "";
        public List<CharaLog> chara_log = [];
    }

    /// <summary>One of the attackers.</summary>
    public sealed class CharaLog
    {
        public int ranking;
        public string ranking_name = "";
        public string m_card_id = "";
        public int rare;
        public int left_alive;
        public string left_alive_text = "";
        public string contribution_color = "";
        public float contribution_per;
        public string contribution_text = "";
        public float relative_per;      // to the best attacker
    }

    /// <summary>Colours, two of them joined by "-" for a gradient, and whether the log may be shown again later.</summary>
    public sealed class Config
    {
        public string ranking_grd_1 = "", ranking_grd_2 = "", ranking_grd_3 = "", ranking_grd_n = "";
        public string gauge_bg_color = "";
        public int cacheable;
    }
}

/// <summary>The log that was last asked for.</summary>
public sealed class WorldBossBattleLogCache : IModel
{
    public WorldBossBattleLog log = new();

    public string GetKey() => "worldboss_battle_log_cache";
}

/// <summary>The log that came with the last attack.</summary>
public sealed class WorldBossBattleLogInstant : IModel
{
    public WorldBossBattleLog log = new();

    public string GetKey() => "worldboss_battle_log_instant";
}
