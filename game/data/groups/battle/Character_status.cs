/*
 * Holds the state of one unit during a battle on top of the saved fields it inherits;
 * StatusBuilder fills it, and EnhancedStatus works out current values from it.
 */
namespace Game.Data;

/// <summary>A unit as it stands in a battle.</summary>
public sealed class Character_status : SavedStatus
{
    public const long INVALID_MONSTER_ID = -1;

    public CharacterData? characterData;
    public int scale;
    public int isBoss;
    public bool isAce;
    public uint actionCount;
    public List<DefStatus> defStatusList = [];
    public ElementAttribute? attribute;
    public List<EquipData> equipDataList = [];
    public int point, mana, exp, exp_evo;
    public List<BattleReady.DropItem> dropDataList = [];
    public CommandLevel commandLevel = new();

    public enum ESex
    {
        INVALID = 0,
        MAN = 1,
        WOMAN = 2,
        UNKNOWN = 9,
    }

    /// <summary>
    /// Needs maxHp set first: at 100, 130 becomes 100 and -5 becomes 0.
    /// </summary>
    public long HP
    {
        get => hp;
        set => hp = Math.Clamp(value, 0, maxHp);
    }
}
