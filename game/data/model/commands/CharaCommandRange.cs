namespace Game.Data.Model;

/// <summary>The squares that a command reaches, relative to where it is aimed.</summary>
public sealed class CharaCommandRange : IModel
{
    public int id;
    public int m_command_range_id;      // what commands name; the row id is never asked for
    public string name = "";
    public List<Position> range = [];

    public string GetKey() => m_command_range_id.ToString();

    public sealed class Position
    {
        public int x, y;
    }
}
