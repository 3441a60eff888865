namespace Server.Master;

/// <summary>Gifts for consecutive days.</summary>
sealed class LoginSheet : IRecord
{
    public int id;
    public string name = "";
    public string message = "";
    public List<Prize> days = [];

    public string GetKey() => id.ToString();
}
