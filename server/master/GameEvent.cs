namespace Server.Master;

/// <summary>A time-limited adventure.</summary>
sealed class GameEvent : IRecord
{
    public string id = "";
    public string name = "";
    public string message = "";
    public string m_event_dungeon_id = "";

    /// <summary>Where it is shown.</summary>
    public int tab;

    public string date_from = "";
    public string date_to = "";

    /// <summary>How often a day each of its stages may be played; 0 for as often as one likes.</summary>
    public int num;

    /// <summary>How many more times a key opens it.</summary>
    public int num_recovery;

    public string GetKey() => id;
}
