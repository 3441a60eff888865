namespace Server.Records;

/// <summary>Whether the player has set a password to take the game to another device.</summary>
sealed class MemberAccount : IRecord
{
    public string t_member_id = "";
    public int linked;

    public string GetKey() => t_member_id;
}
