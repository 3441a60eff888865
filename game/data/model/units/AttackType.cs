namespace Game.Data.Model;

/// <summary>The weapon that a unit fights with.</summary>
public enum AttackType
{
    NONE = 0,
    SWORD = 1,
    SPEAR = 2,
    AX = 3,
    FIST = 4,
    BOW = 5,
    GUN = 6,
    WAND = 7,
    BOOK = 8,
    NUM = 9,
    MAX = 100,
}
