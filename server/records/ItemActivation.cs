namespace Server.Records;

/// <summary>An item that is at work for a time.</summary>
sealed class ItemActivation : IRecord
{
    public int id;
    public int item_type;
    public string start_date = "";
    public string end_date = "";

    public string GetKey() => id.ToString();
}
