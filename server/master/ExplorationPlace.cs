namespace Server.Master;

/// <summary>A stretch of the long way down. It ends where the next one begins.</summary>
sealed class ExplorationPlace : IRecord
{
    public int id;
    public int floor;
    public int bg_no;
    public List<int> enemies = [];
    public List<string> hints = [];
    public List<string> won = [];
    public List<string> lost = [];
    public List<Prize> prizes = [];

    public string GetKey() => id.ToString();
}
