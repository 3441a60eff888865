namespace Game.Framework;

/// <summary>Values that many screens and the battle share.</summary>
public static class Define
{
    /// <summary>Gap between the tiles of the battle map.</summary>
    public const float GROUND_TILE_MARGIN = 0.06f;

    public const int COMMAND_LEVEL_ARRAY_NUM = 10;
    public const int PASSIVE_LEVEL_ARRAY_NUM = 10;

    /// <summary>Stage mission: clear without continuing.</summary>
    public const int MISSION_TYPE_NONE_CONTINUE = 1;

    /// <summary>Stage mission: no unit of the player falls.</summary>
    public const int MISSION_TYPE_DEAD_PLAYER = 2;

    /// <summary>Stage mission: clear within a number of moves.</summary>
    public const int MISSION_TYPE_LIMIT_MOVE_COUNT = 3;
}
