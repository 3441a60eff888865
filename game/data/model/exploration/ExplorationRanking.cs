namespace Game.Data.Model;

/// <summary>A player in the ranking of explorers.</summary>
public sealed class ExplorationRanking : IModel
{
    public int rank;
    public int floor_no;
    public int t_member_id;
    public string name = "";
    public int lv;
    public int m_card_id;

    // Not under the leader unit: players with the same one would push each other out.
    public string GetKey() => rank.ToString();
}
