namespace Game.Data.Model;

/// <summary>Whether the player's account is linked, so that it can be taken over on another device.</summary>
public sealed class MemberAccount : IModel
{
    public string t_member_id = "";
    public int linked;

    public string GetKey() => t_member_id;
}
