namespace Game.Data.Model;

/// <summary>A new player on the way through the tutorial.</summary>
public sealed class PreMember : IModel
{
    public string id = "";
    public string t_member_id = "";
    public int state;
    public string unit_id = "";             // whoever has answered to the first draw, joined by ","

    public string GetKey() => id;

    public List<int> MakeUnitIdList() => [.. unit_id.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
