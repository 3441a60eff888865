namespace Server.Records;

/// <summary>Which of a stage's three star missions are done.</summary>
sealed class StageStars : IRecord
{
    public string id = "";
    public string m_quest_stage_id = "";
    public int mission1;
    public int mission2;
    public int mission3;

    public int Count => Math.Min(mission1, 1) + Math.Min(mission2, 1) + Math.Min(mission3, 1);

    public string GetKey() => id;
}
