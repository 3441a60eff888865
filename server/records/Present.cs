namespace Server.Records;

/// <summary>A gift that waits in the present box.</summary>
sealed class Present : IRecord
{
    /// <summary>Likes that others have given, gathered for a day.</summary>
    public const int Thanks = 2;

    public int id;
    public int type;
    public int state;
    public string limit_date = "";
    public int item_type;
    public int item_id;
    public int item_num;
    public int text_id;
    public string message = "";
    public int param1;
    public string created = "";
    public string modified = "";

    public string GetKey() => id.ToString();
}
