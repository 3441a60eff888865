namespace Game.Data;

/// <summary>The side that a unit fights on; several together say whom something concerns.</summary>
[Flags]
public enum FACTION
{
    INVALID = 0,
    GROUP_01 = 1,
    GROUP_02 = 2,
    GROUP_03 = 4,
    GROUP_04 = 8,
    PLAYER = GROUP_01,
    ENEMY = GROUP_02,
    GIMMICK = GROUP_03,
}
