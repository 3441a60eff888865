namespace Game.Data.Model;

/// <summary>So many of an item: what a player owns, or what is given.</summary>
public class MemberItem : IModel
{
    public int item_id;
    public int item_type;
    public int item_num;
    public string created = "";

    public string GetKey() => item_id.ToString();

    public MemberItem Clone() => (MemberItem)MemberwiseClone();
}
