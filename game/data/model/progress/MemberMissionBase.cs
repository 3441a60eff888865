namespace Game.Data.Model;

/// <summary>A mission: how far the player is, and what it brings.</summary>
public abstract class MemberMissionBase : IModel
{
    public int id;
    public int mission_type;
    public int no;
    public string name = "";
    public int item_id, item_type, item_num;
    public int num;             // needed
    public int cnt;             // reached
    public int received;
    public string limit_date = "";

    public string GetKey() => id.ToString();

    public bool isCanGet() => received == 0 && cnt >= num;
}

/// <summary>A mission of the day.</summary>
public sealed class MemberMissionDailies : MemberMissionBase;

/// <summary>A mission for the whole of a player's life.</summary>
public sealed class MemberMissionTotals : MemberMissionBase;
