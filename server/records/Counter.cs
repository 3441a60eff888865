namespace Server.Records;

/// <summary>How often the player has done something: ever, and in the day and the week when it was last counted.</summary>
sealed class Counter : IRecord
{
    public string id = "";
    public int total;
    public int today;
    public string day = "";
    public int this_week;
    public string week = "";

    public string GetKey() => id;
}
