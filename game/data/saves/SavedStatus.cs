/*
 * Holds the values of a unit that go into a battle save, and copies them one by one in Set. The
 * caller decides the direction: the object that Set is called on is overwritten, the other is only
 * read. Each field declared here has its line in Set; a new one needs its own, or the target would
 * silently keep its old value. Fields that a subclass adds are not copied.
 */
namespace Game.Data;

/// <summary>The part of a unit's status that a battle save keeps. The rest is made anew with the unit.</summary>
public class SavedStatus
{
    public long CharId;
    public long UserCharId;
    public int currentPosIndex, prevPosIndex;
    public long ai_id, ai_condition, next_ai_id;
    public string name = "";
    public int phylon, version, rare, lv;
    public long hp, maxHp;
    public int atk, def, spd, criPer, criDmg, move = 1;
    public AttackType atktype = AttackType.SWORD;
    public int hitPer = 100;
    public long monster_id = Character_status.INVALID_MONSTER_ID;
    public bool isFlying;
    public Character_status.ESex sex = Character_status.ESex.UNKNOWN;
    public FACTION faction;
    public int turn;
    public Wait wait = new();

    /// <summary>Copies another one, into a save or out of it.</summary>
    public void Set(SavedStatus other)
    {
        CharId = other.CharId;
        UserCharId = other.UserCharId;
        currentPosIndex = other.currentPosIndex;
        prevPosIndex = other.prevPosIndex;
        ai_id = other.ai_id;
        ai_condition = other.ai_condition;
        next_ai_id = other.next_ai_id;
        name = other.name;
        phylon = other.phylon;
        version = other.version;
        rare = other.rare;
        lv = other.lv;
        maxHp = other.maxHp;
        hp = other.hp;
        atk = other.atk;
        def = other.def;
        spd = other.spd;
        criPer = other.criPer;
        criDmg = other.criDmg;
        move = other.move;
        atktype = other.atktype;
        hitPer = other.hitPer;
        monster_id = other.monster_id;
        isFlying = other.isFlying;
        sex = other.sex;
        faction = other.faction;
        turn = other.turn;
        // Hands over what Get returns instead of assigning the field, so that this status keeps
        // its own Wait.
        wait.Set(other.wait.Get());
    }
}
