namespace Server.Records;

/// <summary>How the player and somebody else stand to each other.</summary>
sealed class Relation : IRecord
{
    public const int Follows = 1;
    public const int IsFollowed = 2;

    public string id = "";

    /// <summary>Both may hold at once.</summary>
    public int relation;

    /// <summary>The days on which the player began to follow, last gave a like, and last took the other's help.</summary>
    public string followed = "";
    public string liked = "";
    public string helped = "";

    /// <summary>The day of the like that was returned last.</summary>
    public string thanked = "";

    public string GetKey() => id;
}
