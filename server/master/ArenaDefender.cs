/*
 * Holds one arena opponent as a flat record, keyed by its id as text.
 */
namespace Server.Master;

/// <summary>An opponent in the arena.</summary>
sealed class ArenaDefender : IRecord
{
    public int id;
    public int rank;
    public int no;
    public string name = "";
    public int lv;
    public int ace_defender_card_id;

    public string GetKey() => id.ToString();
}
