namespace Game.Data.Model;

/// <summary>A formation that the player owns.</summary>
public sealed class MemberFormation : IModel
{
    public int id;
    public int m_formation_id;
    public int lv;

    public string GetKey() => id.ToString();

    public MemberFormation Clone() => (MemberFormation)MemberwiseClone();
}
