namespace Server.Records;

/// <summary>A story that the player has seen.</summary>
public sealed class StoryRead : IRecord
{
    public string id = "";
    public int event_id;
    public int story_no;

    public string GetKey() => id;
}
