namespace Game.Data.Model;

/// <summary>Tells the player that they were chosen as a defender.</summary>
public sealed class ArenaDefenderChosen : IModel
{
    public string name = "";
    public string message = "";
    public int item_id, item_type, item_num;

    public string GetKey() => name;
}
