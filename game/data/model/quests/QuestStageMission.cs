namespace Game.Data.Model;

/// <summary>A reward for the stars that the player has earned in an episode.</summary>
public sealed class QuestStageMission : IModel
{
    public string id = "";
    public int star_num;
    public int item_type, item_id, item_num;

    bool achieved;
    bool received;

    public string GetKey() => id;

    public bool IsAcheved() => achieved;

    public void SetAcheved(int clearedStars) => achieved = clearedStars >= star_num;

    public bool IsReceived() => received;

    public void SetReceived(bool value) => received = value;

    public bool CanReceive() => achieved && !received;
}
