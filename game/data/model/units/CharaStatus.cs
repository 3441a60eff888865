using System.Collections.ObjectModel;

namespace Game.Data.Model;

/// <summary>The values of one unit, worked out for a screen or a battle.</summary>
public sealed class CharaStatus
{
    public string nickname = "";
    public string name = "";
    public int UserCharId;
    public int CharId;
    public int ai_id;
    public int phylon, version;
    public int rare;
    public int lv, lv_max;
    public int maxHp, hp;
    public int atk, def, spd;
    public int criPer, criDmg;
    public int luk;
    public int move, range;
    public AttackType atktype;
    public int isBoss;
    public int hitPer;
    public uint actionCount;
    public int attribute;
    public DateTime created;
    public IReadOnlyDictionary<string, int> rebirthCnts = ReadOnlyDictionary<string, int>.Empty;

    public string fullName => nickname + name;

    public CharaStatus Clone() => (CharaStatus)MemberwiseClone();

    /// <summary>Adds what a piece of equipment gives. The unit is healed by it.</summary>
    public void AddEquipStatus(Equip.VariableParameter bonus)
    {
        maxHp += bonus.HP;
        hp = maxHp;
        atk += bonus.Atk;
        def += bonus.Def;
        spd += bonus.Spd;
        criPer += bonus.CriPer;
        criDmg += bonus.CriDamage;
        move += bonus.Move;
    }
}
