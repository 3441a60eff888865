namespace Server.Records;

/// <summary>What a deed has brought, until the player has seen it.</summary>
sealed class UnseenResult : IRecord
{
    public int id;

    /// <summary>Who has answered to a draw, and what came on top, as they stood in the answer.</summary>
    public string results = "[]";
    public string bonus = "[]";

    /// <summary>What came without a draw.</summary>
    public string things = "[]";

    public string GetKey() => id.ToString();
}
