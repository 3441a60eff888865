namespace Game.Data.Model;

/// <summary>What a battle has brought. A piece of equipment has its number; one that was sold at once has none.</summary>
public sealed class RewardItem : MemberItem
{
    public int id;
    public string item_name = "";
    public int rank;
}
