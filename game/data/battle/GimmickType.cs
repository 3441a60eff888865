/*
 * Gives names to the numbers in a gimmick master's gimmick_type, which CreateGimmickInfo casts
 * unchecked, so renumbering a member would change what existing data means.
 */
namespace Game.Data;

/// <summary>What a thing on the field is.</summary>
public enum GimmickType
{
    INVALID = -1,
    BLOCK = 1,
    BOMB = 2,
    OUTSIDE_PEBBET = 3,
    DAMAGE = 4,
    DAMAGE_WITH_WARNING = 5,
    POISON = 6,
    HEAL = 7,
    BREAKABLE_PLAYER_BLOCK = 12,
    BREAKABLE_ENEMY_BLOCK = 13,
    BREAKABLE_BLOCK = 14,
    TRASURE = 15,
    GEO_PANEL_ATK = 18,
    GEO_PANEL_DEF = 19,
    GEO_PANEL_SPD = 20,
    GEO_PANEL_CRID = 21,
    MAX = 22,
}
