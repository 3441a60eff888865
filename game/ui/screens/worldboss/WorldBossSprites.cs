namespace Game.UI.Screens.WorldBoss;

/// <summary>What a score is worth, and the places of a party against the world boss.</summary>
public static class WorldBossSprites
{
    const int Ranks = 28;

    /// <summary>The place of somebody in the first row, and of those behind.</summary>
    public static readonly SpriteTable Places = new("UI/Deck/Atlas/deck_list_atlas", "place-vanguard", "place-rearguard");

    static readonly SpriteTable ScoreRanks = new("UI/WorldBoss/Atlas/WorldBossAtlas", [.. Enumerable.Range(0, Ranks).Select(rank => $"worldboss_rank{rank}")]);

    /// <summary>Ranks that nobody knows look like none.</summary>
    public static Sprite? OfRank(int rank) => ScoreRanks[rank < Ranks ? rank : 0];
}
