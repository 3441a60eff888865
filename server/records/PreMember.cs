namespace Server.Records;

/// <summary>How far a new player has come in the tutorial, and the units drawn there.</summary>
sealed class PreMember : IRecord
{
    public string id = "";
    public string t_member_id = "";
    public int state;
    public string unit_id = "";
    public bool knows_the_game;     // comes home right after signing up

    public string GetKey() => id;
}
