namespace Game.Data.Model;

/// <summary>The last arena's result, shown while the next one is prepared.</summary>
public sealed class WaitingArenaInfo : IModel
{
    public int point;
    public int num_battle, num_win, num_lose;
    public int win;
    public int all_battle_num;

    public string GetKey() => point.ToString();
}
