namespace Game.Data.Model;

/// <summary>The world boss of the current run.</summary>
public sealed class WorldBossData : IModel
{
    public string m_world_boss_id = "";
    public int battle_count;
    public string name = "";
    public int lv;
    public int card_id;
    public int[] commandIds = [];

    public string GetKey() => m_world_boss_id;
}
