namespace Server.Records;

/// <summary>The log of the player's last attack on a world boss, as it stood in the answer.</summary>
sealed class LastFight : IRecord
{
    public string log = "{}";

    public string GetKey() => "0";
}
