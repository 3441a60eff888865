namespace Server.Master;

/// <summary>Gifts for consecutive days.</summary>
sealed class LoginSheet : IRecord
{
    public int id;

    /// <summary>The shop that sells the pass it belongs to; 0 for everybody's.</summary>
    public int shop;

    public string name = "";
    public string message = "";
    public List<Prize> days = [];

    public string GetKey() => id.ToString();
}
