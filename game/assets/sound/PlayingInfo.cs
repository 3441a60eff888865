namespace Game.Assets;

/// <summary>Which piece of music plays, and whether it begins again.</summary>
public readonly record struct PlayingInfo(int Id, bool IsLoop)
{
    public static readonly PlayingInfo None = new(-1, false);

    public bool IsNone => Id == None.Id;
}
