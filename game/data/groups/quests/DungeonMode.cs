namespace Game.Data;

/// <summary>The two pages of event dungeons.</summary>
public enum DungeonMode
{
    Enhancement = 0,
    SPQuest = 1,
}
