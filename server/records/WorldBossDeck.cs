namespace Server.Records;

/// <summary>Everybody whom the player sends against a world boss, by their 25 places.</summary>
sealed class WorldBossDeck : IRecord
{
    public const int Places = 25;

    public string m_world_boss_id = "";
    public string t_member_id = "0";

    /// <summary>"0" for an empty place.</summary>
    public List<string> deck_card_ids = [.. Enumerable.Repeat("0", Places)];

    public string GetKey() => m_world_boss_id;
}
