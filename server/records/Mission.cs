namespace Server.Records;

/// <summary>A task with a reward, and how far the player is.</summary>
sealed class Mission : IRecord
{
    public int id;
    public int mission_type;
    public int no;
    public string name = "";
    public int item_id;
    public int item_type;
    public int item_num;
    public int num;
    public int cnt;
    public int received;
    public string limit_date = "";

    public string GetKey() => id.ToString();
}
