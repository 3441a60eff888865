namespace Server.Records;

/// <summary>How the player stood when an arena ended.</summary>
sealed class PastArena : IRecord
{
    public int m_arena_id;
    public ArenaResult result = new();

    /// <summary>Whether the player has seen it.</summary>
    public bool was_told;

    public string GetKey() => m_arena_id.ToString();
}
