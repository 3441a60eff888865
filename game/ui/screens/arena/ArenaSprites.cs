namespace Game.UI.Screens.Arena;

/// <summary>The emblems of the arena's ranks, and the rosettes of places in its ranking.</summary>
static class ArenaSprites
{
    const string Atlas = "UI/Arena/Atlas/ArenaAtlas";
    const int Ranks = 8, Places = 9;

    static readonly SpriteTable Emblems = new(Atlas, [.. Enumerable.Range(1, Ranks).Select(rank => $"pvp_rank{rank}")]);

    static readonly SpriteTable Rosettes = new(Atlas, [.. Enumerable.Range(1, Places).Select(place => $"place-{place}")]);

    public static Sprite? OfRank(int rank) => Emblems[rank - 1];

    /// <summary>Who has no place gets the last one.</summary>
    public static Sprite? OfPlace(int pictureId) => Rosettes[pictureId > 0 ? pictureId - 1 : Places - 1];
}
