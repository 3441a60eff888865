namespace Server.Records;

/// <summary>A pass that the player has bought, by the shop that sells it.</summary>
sealed class Pass : IRecord
{
    public int id;
    public string end_date = "";

    /// <summary>How many of its gifts the player has had, and on which day the last one.</summary>
    public int given;
    public string last_day = "";

    public string GetKey() => id.ToString();
}
