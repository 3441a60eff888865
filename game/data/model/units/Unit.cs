namespace Game.Data.Model;

/// <summary>A kind of unit: what all cards of it have in common.</summary>
public sealed class Unit : IModel
{
    public int id;
    public int expi_id_dev;
    public int expi_id;
    public int sort;
    public int ai_id;
    public string nickname = "";
    public string name = "";
    public string name_en = "";
    public int is_monster;
    public int phylon;
    public int version;
    public int sex;
    public int age;
    public int piece_num;           // summon stones that one summoning takes
    public string description = "";
    public int rare;
    public int attribute;
    public int scale;
    public int fly_flg;
    public string m_eq_id = "";     // its own soul equipment, "0" for none
    public int atk_type;
    public int move;
    public int range;
    public int sell;
    public int lv_max;
    public int hp_def, atk_def, def_def;    // at level 1
    public int hp_max, atk_max, def_max;    // at lv_max
    public int spd;
    public int cri_per, cri_damage;
    public int m_acommand_id1, m_acommand_id2, m_acommand_id3, m_acommand_id4, m_acommand_id5;
    public int m_pcommand_id1, m_pcommand_id2, m_pcommand_id3;

    // The bonuses of the ten awakening steps.
    public string lb_status1 = "";
    public int lb_value1;
    public string lb_status2 = "";
    public int lb_value2;
    public string lb_status3 = "";
    public int lb_value3;
    public string lb_status4 = "";
    public int lb_value4;
    public string lb_status5 = "";
    public int lb_value5;
    public string lb_status6 = "";
    public int lb_value6;
    public string lb_status7 = "";
    public int lb_value7;
    public string lb_status8 = "";
    public int lb_value8;
    public string lb_status9 = "";
    public int lb_value9;
    public string lb_status10 = "";
    public int lb_value10;

    public int hide_flg;            // the detail screen shows no way to the catalogue
    public int m_release_id;
    public int del_flg;

    public AttackType AtkType
    {
        get => (AttackType)atk_type;
        set => atk_type = (int)value;
    }

    public int Attribute
    {
        get => attribute;
        set => attribute = value;
    }

    public string GetKey() => id.ToString();

    public Unit Clone() => (Unit)MemberwiseClone();

    public static List<AttackType> GetNearRangeAttackType() =>
        [AttackType.SWORD, AttackType.SPEAR, AttackType.FIST, AttackType.AX, AttackType.BOOK];

    public static List<AttackType> GetLongRangeAttackType() => [AttackType.BOW, AttackType.GUN, AttackType.WAND];

    public static bool IsNearRangeAttack(AttackType type) => GetNearRangeAttackType().Contains(type);

    public static bool IsLongRangeAttack(AttackType type) => GetLongRangeAttackType().Contains(type);

    /// <summary>The active commands that the unit has; empty slots are left out.</summary>
    public List<int> GetActiveCommandIdList()
    {
        int[] slots = [m_acommand_id1, m_acommand_id2, m_acommand_id3, m_acommand_id4, m_acommand_id5];
        return slots.Where(command => command != 0).ToList();
    }

    /// <summary>One entry a passive slot, 0 where it is empty.</summary>
    public List<int> GetPassiveSkillIDList() => [m_pcommand_id1, m_pcommand_id2, m_pcommand_id3];

    /// <summary>The active command in a slot, from 0, for reading and changing.</summary>
    public ref int CommandAt(int slot)
    {
        switch (slot)
        {
            case 0: return ref m_acommand_id1;
            case 1: return ref m_acommand_id2;
            case 2: return ref m_acommand_id3;
            case 3: return ref m_acommand_id4;
            default: return ref m_acommand_id5;
        }
    }

    /// <summary>The same for the passive skills.</summary>
    public ref int PassiveAt(int slot)
    {
        switch (slot)
        {
            case 0: return ref m_pcommand_id1;
            case 1: return ref m_pcommand_id2;
            default: return ref m_pcommand_id3;
        }
    }

    /// <summary>The bonus of each awakening step; nothing for a step without one.</summary>
    public List<(string Status, int Value)?> GetAwakeStatusList() => Enumerable.Range(1, 10).Select(GetAwakeStatus).ToList();

    /// <summary>The bonus of one step, from 1.</summary>
    public (string Status, int Value)? GetAwakeStatus(int step) => step switch
    {
        1 => Awake(lb_status1, lb_value1),
        2 => Awake(lb_status2, lb_value2),
        3 => Awake(lb_status3, lb_value3),
        4 => Awake(lb_status4, lb_value4),
        5 => Awake(lb_status5, lb_value5),
        6 => Awake(lb_status6, lb_value6),
        7 => Awake(lb_status7, lb_value7),
        8 => Awake(lb_status8, lb_value8),
        9 => Awake(lb_status9, lb_value9),
        10 => Awake(lb_status10, lb_value10),
        _ => null,
    };

    static (string, int)? Awake(string status, int value) => string.IsNullOrEmpty(status) ? null : (status, value);
}
