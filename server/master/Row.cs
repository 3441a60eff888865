namespace Server.Master;

/// <summary>A row of which the server needs no more than its number: the rest is for the client.</summary>
sealed class Row : IRecord
{
    public int id;

    public string GetKey() => id.ToString();
}
