using Game.Data.Battle.Tactical;

namespace Game.Data;

/// <summary>
/// A unit as it stands in a battle. The battle save keeps its public fields; what belongs to the unit and not to the
/// battle is made anew with the unit.
/// </summary>
public sealed class Character_status
{
    public const long INVALID_MONSTER_ID = -1;

    [NotStored] public CharacterData? characterData;
    public long CharId;
    public long UserCharId;
    public int currentPosIndex, prevPosIndex;
    public long ai_id, ai_condition, next_ai_id;
    public string name = "";
    public int scale;
    public int phylon, version, rare, lv;
    public long hp, maxHp;
    public int atk, def, spd, criPer, criDmg, move = 1;
    public AttackType atktype = AttackType.SWORD;
    public int isBoss;
    public bool isAce;
    public int hitPer = 100;
    public uint actionCount;
    public List<DefStatus> defStatusList = [];
    [NotStored] public ElementAttribute? attribute;
    [NotStored] public List<EquipData> equipDataList = [];
    public int point, mana, exp, exp_evo;
    public long monster_id = INVALID_MONSTER_ID;
    public List<BattleReady.DropItem> dropDataList = [];
    public bool isFlying;
    public ESex sex = ESex.UNKNOWN;
    public FACTION faction;
    public int turn;
    public Wait wait = new();
    public CommandLevel commandLevel = new();

    public enum ESex
    {
        INVALID = 0,
        MAN = 1,
        WOMAN = 2,
        UNKNOWN = 9,
    }

    public long HP
    {
        get => hp;
        set => hp = Math.Clamp(value, 0, maxHp);
    }

    /// <summary>Takes what a battle changes from another status, as a resumed battle does.</summary>
    public void Set(Character_status other)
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
        wait.Set(other.wait.Get());
    }

    /// <summary>
    /// Takes a unit into the battle, as the ace of its deck if there is a bonus for that. Only opponents in the arena are
    /// equipped among the enemies, and the battle knows with what.
    /// </summary>
    public void Set(
        FACTION side, Unit master, MemberCard? card, MemberCardRebirth? rebirth, int posIndex, ArenaAceBonus? aceBonus,
        IRequiredDataAcquisition? opponentEquipment = null)
    {
        characterData = card == null
            ? new CharacterData(master, ReferToDatabase.None)
            : new CharacterData(card, rebirth, side == FACTION.ENEMY
                ? opponentEquipment ?? ReferToDatabase.None
                : ReferToDatabase.CreateUseOtherDB(card.t_member_id));
        isAce = aceBonus != null;
        if (aceBonus != null)
        {
            characterData.SetAceBonus(aceBonus);
            characterData.SkillLvMax();
        }
        Take(EnteringStatus(characterData));
        (faction, currentPosIndex) = (side, posIndex);
        (scale, sex, isFlying) = (master.scale, (ESex)master.sex, master.fly_flg > 0);
        (isBoss, actionCount, turn, ai_condition, monster_id) = (0, 0, 0, 0, INVALID_MONSTER_ID);
        attribute = ElementAttribute.Create((ElementAttribute.Type)master.attribute);
        defStatusList = ResistAll(characterData.GetStateResistanceByEquip());
        dropDataList = [];
        equipDataList = characterData.EquipItemList.Values.OfType<EquipData>().ToList();
        commandLevel = card == null ? new CommandLevel() : LevelsOf(characterData, card);
    }

    /// <summary>Makes the unit the enemy that a wave describes. Where it says 0, the unit keeps its own value.</summary>
    public void Set(BattleReady.Monster monster)
    {
        monster_id = Ids.Number(monster.id);
        name = monster.name;
        lv = Or(monster.lv, lv);
        ai_id = Or(monster.ai_id, ai_id);
        ai_condition = monster.ai_condition;
        next_ai_id = Or(monster.next_ai_id, monster.ai_id);
        maxHp = Or(Ids.Number(monster.hp), maxHp);
        hp = maxHp;
        atk = Or(monster.atk, atk);
        def = Or(monster.def, def);
        spd = Or(monster.spd, spd);
        criPer = Or(monster.cri_per, criPer);
        move = Or(monster.move, move);
        scale = Or(monster.scale, scale);
        isBoss = monster.is_boss;
        (point, mana, exp, exp_evo) = (monster.point, monster.mana, monster.exp, monster.exp_evo);
        defStatusList = GetDefStatus(monster.def_status);
        equipDataList = [];
        dropDataList = monster.drops is { item_id: not 0 } drop ? [drop] : [];
        commandLevel = new CommandLevel(monster.m_acommand_lv, monster.m_pcommand_lv);
        if (monster.m_acommand_id is [not 0, ..])
            characterData?.SetActiveSkills(monster.m_acommand_id);
        if (monster.m_pcommand_id is [not 0, ..])
            characterData?.SetPassiveSkills(monster.m_pcommand_id);
    }

    /// <summary>Makes the body as strong as the thing that it stands for.</summary>
    public void SetThing(Gimmick thing)
    {
        hp = maxHp = thing.hp;
        (atk, def, spd, criPer, criDmg) = (thing.atk, thing.def, thing.spd, thing.cri_per, thing.crid_damage);
    }

    /// <summary>Reads resistances such as "60&amp;50#61&amp;30": 50 percent against effect 60, 30 against 61.</summary>
    internal static List<DefStatus> GetDefStatus(string text) => text.Split('#')
        .Select(part => part.Split('&'))
        .Where(part => part.Length > 1)
        .Select(part => new DefStatus { effectType = (CommandEffectType)Ids.Number(part[0]), value = (int)Ids.Number(part[1]) })
        .ToList();

    static T Or<T>(T value, T otherwise) where T : struct, IEquatable<T> => value.Equals(default) ? otherwise : value;

    static List<DefStatus> ResistAll(int value) => Group.BadStateList
        .Select(state => new DefStatus { effectType = CommandConverter.GroupIdToEffectTypeTable[state], value = value })
        .ToList();

    // Of equipment only the HP: its other values are added whenever they are asked for.
    static CharaStatus EnteringStatus(CharacterData unit)
    {
        var status = unit.status.Clone();
        foreach (var piece in unit.EquipItemList.Values.OfType<EquipData>())
            status.AddEquipStatus(new(HP: EquipDataComputer.MakeStatusOfTotalEnhancement(piece, unit.status).HP));
        status.AddEquipStatus(EquipDataComputer.MakeStatusOfEnhancedCharaStatusWithSetBonus(unit.EquipSetBonus, unit.status));
        return status;
    }

    // An ace has every skill at its highest level.
    CommandLevel LevelsOf(CharacterData unit, MemberCard card)
    {
        if (isAce)
            return new CommandLevel(
                unit.ActiveSkillList.Values.Select(skill => skill.ActiveParam.lvMax),
                unit.PassiveSkillList.Values.Select(passive => passive.ActiveParam.lvMax));
        var levels = new CommandLevel(card.acommands, card.pcommands);
        if (equipDataList.Find(piece => piece.IsSoulEquip) is { EquipSkillSlot: > 0 and <= CharaCommand.PASSIVE_NUM_MAX } soul && soul.GetSkill() is { } skill)
            levels.PassiveLevelList[soul.EquipSkillSlot - 1] = skill.ActiveParam.lv;
        return levels;
    }

    void Take(CharaStatus status)
    {
        CharId = status.CharId;
        UserCharId = status.UserCharId;
        ai_id = next_ai_id = status.ai_id;
        name = status.name;
        phylon = status.phylon;
        version = status.version;
        rare = status.rare;
        lv = status.lv;
        maxHp = status.maxHp;
        hp = status.hp;
        atk = status.atk;
        def = status.def;
        spd = status.spd;
        criPer = status.criPer;
        criDmg = status.criDmg;
        move = status.move;
        atktype = status.atktype;
        hitPer = status.hitPer;
    }

    /// <summary>How well the unit withstands one kind of effect.</summary>
    public sealed class DefStatus
    {
        public CommandEffectType effectType;
        public int value;
    }

    /// <summary>The levels of the unit's commands and passive skills, by slot.</summary>
    public sealed class CommandLevel
    {
        public int[] CommandLevelList = new int[Define.COMMAND_LEVEL_ARRAY_NUM];
        public int[] PassiveLevelList = new int[Define.PASSIVE_LEVEL_ARRAY_NUM];

        public CommandLevel()
        {
        }

        public CommandLevel(IEnumerable<int> commands, IEnumerable<int> passives)
        {
            Fill(CommandLevelList, commands);
            Fill(PassiveLevelList, passives);
        }

        static void Fill(int[] levels, IEnumerable<int> values)
        {
            var slot = 0;
            foreach (var value in values.Take(levels.Length))
                levels[slot++] = value;
        }
    }
}
