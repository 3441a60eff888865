namespace Server.Master;

/// <summary>A kind of thing that players own.</summary>
sealed class ItemKind : IRecord
{
    public int id;
    public string name = "";
    public int item_type;
    public int value1;

    public string GetKey() => id.ToString();
}
