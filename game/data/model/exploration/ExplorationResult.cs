namespace Game.Data.Model;

/// <summary>What the explorers met on a floor, and what they brought back.</summary>
public sealed class ExplorationResult : IModel
{
    public int exp;
    public int exp_evo;
    public int is_win;
    public int is_new;
    public int floor_no;
    public int floor_type;
    public int enemy_id;
    public int bg_no;
    public string message = "";
    public int record;
    public List<MemberItem> items = [];

    public string GetKey() => "ExplorationResult";
}
