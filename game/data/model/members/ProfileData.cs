namespace Game.Data.Model;

/// <summary>The units that the player's profile shows.</summary>
public sealed class ProfileData : IModel
{
    public List<string> m_card_id = [];

    public string GetKey() => "0";
}
