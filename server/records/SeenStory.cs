namespace Server.Records;

/// <summary>A scene that was told before a battle.</summary>
sealed class SeenStory : IRecord
{
    public string id = "";
    public int event_id;
    public int story_no;

    public string GetKey() => id;
}
