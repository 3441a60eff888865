namespace Game.Data.Model;

/// <summary>A story that the player has seen.</summary>
public sealed class MemberStory : IModel
{
    public string id = "";
    public int event_id;
    public int story_no;

    public string GetKey() => id;
}
