namespace Server.Records;

/// <summary>So many of one thing.</summary>
sealed class Item : IRecord
{
    public int item_id;
    public int item_type;
    public int item_num;
    public string created = "";

    public string GetKey() => item_id.ToString();
}
