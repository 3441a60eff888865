/*
 * Fills a Character_status in one of three ways: from a unit and its card, from a wave's enemy, or
 * from a thing on the field. The first builds a CharacterData, settles the ace bonus, and copies
 * the resulting values by way of EnteringStatus. The wave's version only overrides, so the status
 * must already hold a unit's values for its zeros to fall back on. Values copied here hold the HP
 * of equipment, while EnhancedStatus adds the pieces' other values later from equipDataList.
 */
using Game.Data.Battle.Tactical;

namespace Game.Data;

/// <summary>Gives a status the values that somebody enters a battle with.</summary>
public static class StatusBuilder
{
    /// <summary>
    /// Takes a unit into the battle, as the ace of its deck if there is a bonus for that. Only opponents in the arena are
    /// equipped among the enemies, and the battle knows with what.
    /// </summary>
    public static void Set(
        Character_status status, FACTION side, Unit master, MemberCard? card, MemberCardRebirth? rebirth, int posIndex, ArenaAceBonus? aceBonus,
        IRequiredDataAcquisition? opponentEquipment = null)
    {
        // Without a card only the master data counts. With one, an enemy's equipment comes from
        // opponentEquipment if given, any other side's from the records of the card's owner.
        var unit = card == null
            ? new CharacterData(master, ReferToDatabase.None)
            : new CharacterData(card, rebirth, side == FACTION.ENEMY
                ? opponentEquipment ?? ReferToDatabase.None
                : ReferToDatabase.CreateUseOtherDB(card.t_member_id));
        // Must come before EnteringStatus, which copies unit.status and also computes the
        // equipment's HP from it.
        if (aceBonus != null)
        {
            unit.SetAceBonus(aceBonus);
            unit.SkillLvMax();
        }
        (status.characterData, status.isAce) = (unit, aceBonus != null);
        Set(status, EnteringStatus(unit));
        (status.faction, status.currentPosIndex) = (side, posIndex);
        (status.scale, status.sex, status.isFlying) = (master.scale, (Character_status.ESex)master.sex, master.fly_flg > 0);
        (status.isBoss, status.actionCount, status.turn, status.ai_condition, status.monster_id) = (0, 0, 0, 0, Character_status.INVALID_MONSTER_ID);
        status.attribute = ElementAttribute.Create((ElementAttribute.Type)master.attribute);
        status.defStatusList = ResistAll(unit.GetStateResistanceByEquip());
        status.dropDataList = [];
        // Set before the levels below, since LevelsOf searches this list for the soul equipment.
        status.equipDataList = unit.EquipItemList.Values.OfType<EquipData>().ToList();
        // Without a card all levels are 0; a card brings its saved levels, an ace the highest
        // ones.
        status.commandLevel = card == null ? new CommandLevel() : aceBonus == null ? LevelsOf(card, status.equipDataList) : HighestLevels(unit);
    }

    /// <summary>Makes the unit the enemy that a wave describes. Where it says 0, the unit keeps its own value.</summary>
    public static void Set(Character_status status, BattleReady.Monster monster)
    {
        status.monster_id = Ids.Number(monster.id);
        status.name = monster.name;
        // A wave's 0 keeps what is there: with lv 0 and a status at 12, it stays 12.
        status.lv = Or(monster.lv, status.lv);
        status.ai_id = Or(monster.ai_id, status.ai_id);
        status.ai_condition = monster.ai_condition;
        status.next_ai_id = Or(monster.next_ai_id, monster.ai_id);
        // Sets both, so the enemy enters with full HP even when the wave gives none.
        status.hp = status.maxHp = Or(Ids.Number(monster.hp), status.maxHp);
        status.atk = Or(monster.atk, status.atk);
        status.def = Or(monster.def, status.def);
        status.spd = Or(monster.spd, status.spd);
        status.criPer = Or(monster.cri_per, status.criPer);
        status.move = Or(monster.move, status.move);
        status.scale = Or(monster.scale, status.scale);
        status.isBoss = monster.is_boss;
        (status.point, status.mana, status.exp, status.exp_evo) = (monster.point, monster.mana, monster.exp, monster.exp_evo);
        status.defStatusList = DefStatus.Read(monster.def_status);
        // A new list, not a cleared one: EnhancedStatus computes its equipment values again only
        // when it meets a different list object.
        status.equipDataList = [];
        status.dropDataList = monster.drops is { item_id: not 0 } drop ? [drop] : [];
        status.commandLevel = new CommandLevel(monster.m_acommand_lv, monster.m_pcommand_lv);
        // The first id decides: an empty list or a leading 0 leaves the unit's own skills in
        // place.
        if (monster.m_acommand_id is [not 0, ..])
            status.characterData?.SetActiveSkills(monster.m_acommand_id);
        if (monster.m_pcommand_id is [not 0, ..])
            status.characterData?.SetPassiveSkills(monster.m_pcommand_id);
    }

    /// <summary>Makes the body as strong as the thing that it stands for.</summary>
    public static void Set(Character_status status, Gimmick thing)
    {
        status.hp = status.maxHp = thing.hp;
        (status.atk, status.def, status.spd, status.criPer, status.criDmg) = (thing.atk, thing.def, thing.spd, thing.cri_per, thing.crid_damage);
    }

    /// <summary>
    /// Writes hp directly, past the clamping of the HP property. Side, position, scale and the like
    /// are left to the caller.
    /// </summary>
    static void Set(Character_status status, CharaStatus values)
    {
        status.CharId = values.CharId;
        status.UserCharId = values.UserCharId;
        status.ai_id = status.next_ai_id = values.ai_id;
        status.name = values.name;
        status.phylon = values.phylon;
        status.version = values.version;
        status.rare = values.rare;
        status.lv = values.lv;
        status.maxHp = values.maxHp;
        status.hp = values.hp;
        status.atk = values.atk;
        status.def = values.def;
        status.spd = values.spd;
        status.criPer = values.criPer;
        status.criDmg = values.criDmg;
        status.move = values.move;
        status.atktype = values.atktype;
        status.hitPer = values.hitPer;
    }

    /// <summary>
    /// For numbers the default is 0, so a wave can't set a value to 0 through this.
    /// </summary>
    static T Or<T>(T value, T otherwise) where T : struct, IEquatable<T> => value.Equals(default) ? otherwise : value;

    /// <summary>
    /// Gives each bad state the same resistance; each needs its entry in the conversion table.
    /// </summary>
    static List<DefStatus> ResistAll(int value) => Group.BadStateList
        .Select(state => new DefStatus { effectType = CommandConverter.GroupIdToEffectTypeTable[state], value = value })
        .ToList();

    // Of equipment only the HP: its other values are added whenever they are asked for.
    static CharaStatus EnteringStatus(CharacterData unit)
    {
        // A clone keeps equipment out of the unit's own status. Each piece is computed from that
        // untouched status, so the order of the pieces doesn't matter.
        var status = unit.status.Clone();
        foreach (var piece in unit.EquipItemList.Values.OfType<EquipData>())
            status.AddEquipStatus(new(HP: EquipDataComputer.MakeStatusOfTotalEnhancement(piece, unit.status).HP));
        // The set bonus goes in whole, because EnhancedStatus later sums only the single pieces.
        status.AddEquipStatus(EquipDataComputer.MakeStatusOfEnhancedCharaStatusWithSetBonus(unit.EquipSetBonus, unit.status));
        return status;
    }

    static CommandLevel LevelsOf(MemberCard card, List<EquipData> equipment)
    {
        var levels = new CommandLevel(card.acommands, card.pcommands);
        // Slots count from 1, so slot 3 writes index 2. The skill's level replaces the card's
        // level there; slot 0 means no change.
        if (equipment.Find(piece => piece.IsSoulEquip) is { EquipSkillSlot: > 0 and <= CharaCommand.PASSIVE_NUM_MAX } soul && soul.GetSkill() is { } skill)
            levels.PassiveLevelList[soul.EquipSkillSlot - 1] = skill.ActiveParam.lv;
        return levels;
    }

    /// <summary>
    /// Levels land in the order in which the skill lists yield them, not by their keys.
    /// </summary>
    static CommandLevel HighestLevels(CharacterData ace) => new(
        ace.ActiveSkillList.Values.Select(skill => skill.ActiveParam.lvMax),
        ace.PassiveSkillList.Values.Select(passive => passive.ActiveParam.lvMax));
}
