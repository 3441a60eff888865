namespace Game.Data.Model;

/// <summary>What the home screen's arena button shows.</summary>
public sealed class ArenaButtonText : IModel
{
    public const int NOT_ARENA = 0;
    public const int NOT_HELD = 1;
    public const int IN_PREPARATION = 2;
    public const int IN_SESSION = 3;
    public const int DURING_AGGREGATION = 4;

    public int arena_open;
    public string arena_msg = "";
    public int arena_result;

    public bool IsOpen => arena_open > 0;

    /// <summary>Between two arenas the button shows only as long as a result waits.</summary>
    public bool IsDispButton => arena_open == NOT_HELD
        ? IsResult
        : arena_open is IN_PREPARATION or IN_SESSION or DURING_AGGREGATION;

    public bool IsResult => arena_result == 1;

    public string GetKey() => "0";
}
