/*
 * Holds stored player records together with the values their units are expected to have, for
 * TestCharacterDataLogics to write and read. Make builds a unit from these records, taking the
 * first card with the wanted m_card_id and the rebirth record of the same id as that card.
 * Result.Of takes the values of a unit, and Result.List turns them into named texts, so that fresh
 * and stored results can be compared line by line.
 */
namespace Game.Tools;

/// <summary>A player's records, and what every unit of theirs must come to.</summary>
public sealed class CharacterTestData
{
    /// <summary>
    /// RecordJson carries these fields to and from the stored file, so a rename must be made there
    /// too.
    /// </summary>
    public List<MemberCard> t_member_cards = [];
    public List<MemberCardRebirth> t_member_card_rebirth = [];
    public List<MemberEquip> t_member_eqs = [];
    public List<MemberSoulEquip> t_member_soul_eqs = [];
    public List<Result> test_results = [];

    /// <summary>The unit as these records make it; null without its card.</summary>
    public UICharacter? Make(int unitId) =>
        t_member_cards.Find(card => card.m_card_id == unitId) is { } card && DataBaseManagerUtility.GetData<Unit>(unitId) is { } master
            ? new UICharacter(master, card, t_member_card_rebirth.Find(rebirth => rebirth.id == card.id), equipment: new ReferToDatabase(t_member_eqs, t_member_soul_eqs))
            : null;

    public sealed class Result
    {
        public int m_card_id;
        public int rare, attribute, lv, limit_break_num, rebirth;
        public int hp, atk, def, spd, crip, crid, move, range, ct;
        public List<Ranked> active = [], passive = [];

        /// <summary>By their places, an empty one with id 0.</summary>
        public List<Ranked> eqs = [];

        /// <summary>
        /// Stats come from StatusDataInEquip, so worn pieces count. Skills follow the order of the
        /// master's id lists, and one missing from the unit's skill list gets level 0. For eqs each
        /// EquipPosition gives one entry, empty or not; List names entry 0 after position 1, so the
        /// enum must run from 1 without gaps.
        /// </summary>
        public static Result Of(UICharacter unit)
        {
            var (status, data) = (unit.StatusDataInEquip, unit.charaData);
            return new Result
            {
                m_card_id = data.charaMaster.id,
                rare = status.rare, attribute = status.attribute, lv = status.lv, limit_break_num = data.charaMember?.limit_break_num ?? 0, rebirth = unit.GetRebirthCnt,
                hp = status.hp, atk = status.atk, def = status.def, spd = status.spd, crip = status.criPer, crid = status.criDmg, move = status.move, range = status.range,
                ct = FindCoolTimeBonus(data.GetEnhCTCnt()),
                active = [.. data.charaMaster.GetActiveCommandIdList().Select(id => new Ranked { id = id, lv = data.ActiveSkillList.GetValueOrDefault(id)?.ActiveParam.lv ?? 0 })],
                passive = [.. data.charaMaster.GetPassiveSkillIDList().Select(id => new Ranked { id = id, lv = data.PassiveSkillList.GetValueOrDefault(id)?.ActiveParam.lv ?? 0 })],
                eqs = [.. Enum.GetValues<EquipPosition>().Select(place => data.EquipItemList.GetValueOrDefault(place) is { } piece
                    ? new Ranked { id = (int)Ids.Number(piece.MasterId), lv = piece.BuildUpNum }
                    : new Ranked())],
            };
        }

        /// <summary>Every value under its name. A unit may have gained or lost skills since.</summary>
        public Dictionary<string, string> List() => new(
        [
            new("Lv", $"{lv}"), new("Rare", $"{rare}"), new("Attribute", $"{attribute}"), new("Limit Break", $"{limit_break_num}"), new("Rebirth", $"{rebirth}"),
            new("HP", $"{hp}"), new("Atk", $"{atk}"), new("Def", $"{def}"), new("Spd", $"{spd}"), new("CriP", $"{crip}"), new("CriD", $"{crid}"), new("Move", $"{move}"), new("Range", $"{range}"), new("CT", $"{ct}"),
            .. active.Select((skill, slot) => KeyValuePair.Create($"Active Slot{slot + 1}", $"{skill}")),
            .. passive.Select((skill, slot) => KeyValuePair.Create($"Passive Slot{slot + 1}", $"{skill}")),
            .. eqs.Select((piece, place) => KeyValuePair.Create($"{(EquipPosition)(place + 1)}", $"{piece}")),
        ]);

        /// <summary>
        /// The number of enhancements picks the step: 1 takes the first entry, 2 the second. With 0
        /// the index is -1, which finds nothing and gives 0, as does a count beyond the list or a
        /// missing config.
        /// </summary>
        static int FindCoolTimeBonus(int times) =>
            DatabaseUser.CreateAsMyAccount().GetOrNull<RebirthConfig>("0")?.RebirthParamList.GetValueOrDefault(RebirthConfig.TypeCT)?.ElementAtOrDefault(times - 1) is { } step
                ? (int)Ids.Number(step.enh_str)
                : 0;
    }

    public sealed class Ranked
    {
        public int id, lv;

        /// <summary>
        /// List stores this text, so two entries count as equal when both id and level agree.
        /// </summary>
        public override string ToString() => $"ID {id} Lv {lv}";
    }
}
