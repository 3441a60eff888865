namespace Server.Records;

/// <summary>The last draw, until the player has seen what it brought.</summary>
sealed class UnseenDraw : IRecord
{
    /// <summary>As they stood in the answer.</summary>
    public string results = "[]";
    public string bonus = "[]";

    public string GetKey() => "0";
}
