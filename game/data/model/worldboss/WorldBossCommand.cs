namespace Game.Data.Model;

/// <summary>A command of the world boss, as the screens show it.</summary>
public sealed class WorldBossCommand : IModel
{
    public int m_command_id;
    public int icon_pic_id;
    public string name = "";
    public string description = "";
    public int[] range_ui = [];

    public string GetKey() => m_command_id.ToString();
}
