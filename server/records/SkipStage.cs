namespace Server.Records;

/// <summary>A stage that the player may have done by somebody else.</summary>
sealed class SkipStage : IRecord
{
    public string id = "";
    public string stage_id = "";
    public int category;

    public string GetKey() => id;
}
