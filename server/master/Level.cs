namespace Server.Master;

/// <summary>A point of a curve: what a level takes, or what it gives.</summary>
sealed class Level : IRecord
{
    public int id;
    public int type;
    public int param1;
    public int param2;

    public string GetKey() => id.ToString();
}
