namespace Game.Data.Model;

/// <summary>A reward for stars that the player has taken.</summary>
public sealed class MemberStageMissionReward : IModel
{
    public string id = "";
    public string m_quest_stage_mission_id = "";

    public string GetKey() => id;

    public bool IsEqualId(string other) => id == other;
}
