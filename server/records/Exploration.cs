namespace Server.Records;

/// <summary>How deep the player's party has gone by itself.</summary>
sealed class Exploration : IRecord
{
    /// <summary>From when the next floor is counted.</summary>
    public string base_date_time = "";

    public int floor_no;
    public int deck_no = 1;
    public int floor_record;
    public int starting;
    public string hint = "";

    public string GetKey() => "0";
}
