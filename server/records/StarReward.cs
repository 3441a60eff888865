namespace Server.Records;

/// <summary>A reward for stars that the player has taken.</summary>
sealed class StarReward : IRecord
{
    public string id = "";
    public string m_quest_stage_mission_id = "";

    public string GetKey() => id;
}
