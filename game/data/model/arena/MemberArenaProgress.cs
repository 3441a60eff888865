namespace Game.Data.Model;

/// <summary>The player's progress in the missions of one rank, against each of its ten defenders.</summary>
public sealed class MemberArenaProgress : IModel
{
    public string id = "";
    public string t_member_id = "";
    public string m_arena_id = "";
    public string rank = "";
    public string win = "";
    public string e1 = "", e2 = "", e3 = "", e4 = "", e5 = "", e6 = "", e7 = "", e8 = "", e9 = "", e10 = "";    // to win
    public string cnt1 = "", cnt2 = "", cnt3 = "", cnt4 = "", cnt5 = "",
        cnt6 = "", cnt7 = "", cnt8 = "", cnt9 = "", cnt10 = "";                                                 // in few turns
    public string survive1 = "", survive2 = "", survive3 = "", survive4 = "", survive5 = "",
        survive6 = "", survive7 = "", survive8 = "", survive9 = "", survive10 = "";                             // without losses

    public string GetKey() => id;

    /// <summary>What was reached in each mission against one of the ten; -1 for nothing yet.</summary>
    public (int Win, int Survive, int TurnCount) PointsAgainst(int defenderNo)
    {
        string[] wins = [e1, e2, e3, e4, e5, e6, e7, e8, e9, e10];
        string[] survivals = [survive1, survive2, survive3, survive4, survive5, survive6, survive7, survive8, survive9, survive10];
        string[] counts = [cnt1, cnt2, cnt3, cnt4, cnt5, cnt6, cnt7, cnt8, cnt9, cnt10];
        return (Read(wins), Read(survivals), Read(counts));

        int Read(string[] points) => int.TryParse(points.ElementAtOrDefault(defenderNo - 1), out var number) ? number : -1;
    }
}
