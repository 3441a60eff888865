namespace Game.Data.Model;

/// <summary>The units that the player sends against a world boss.</summary>
public sealed class MemberDeckWorldBoss : IModel
{
    public string m_world_boss_id = "";
    public string t_member_id = "0";
    public string[] deck_card_ids = Enumerable.Repeat("", 25).ToArray();

    public string GetKey() => m_world_boss_id;

    public string[] GetDeckCardIds() => deck_card_ids;
}
