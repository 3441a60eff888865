namespace Game.Data.Model;

/// <summary>One of the ten who defend a rank of the arena.</summary>
public sealed class ArenaDefender : IModel
{
    public int id;
    public int rank;
    public int no;
    public string name = "";
    public int lv;
    public int ace_defender_card_id;

    public string GetKey() => id.ToString();
}
