namespace Game.Data.Model;

/// <summary>Whether a world boss can be fought now, and which.</summary>
public sealed class WorldBossInSession : IModel
{
    public bool world_boss_in_session;
    public string m_world_boss_id = "";

    public string GetKey() => "0";
}
