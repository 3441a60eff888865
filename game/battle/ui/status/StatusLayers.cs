/*
 * Breaks a unit's battle values down by source and gives the result as tables of text. Of is an
 * iterator, so nothing is read before the caller enumerates it, and later tables are worked out
 * only when asked for. It gathers values in Row records, separates the layers by adding and
 * subtracting whole rows, and lets Table put them as text below a header. The helpers each read
 * one source and fall back to zeros where the unit has nothing from it.
 */
using Game.Data.Battle.Tactical;
using StateEffect = Game.Data.Battle.Tactical.Effect.Id;

namespace Game.Battle.UI;

/// <summary>Where a unit's values come from, layer by layer, in tables for developers. The first row of each names its columns.</summary>
public static class StatusLayers
{
    /// <summary>
    /// The cells must keep the order of Row.Texts, as headers and values are matched by place
    /// alone. The same holds for the percent headers below.
    /// </summary>
    static readonly string[] Columns = ["", "Hp", "Atk", "Def", "Spd", "CriP", "CriD", "Move"];
    static readonly string[] Shares = ["", "Hp%", "Atk%", "Def%", "Spd%", "CriP", "CriD", "Move"];

    /// <summary>
    /// Read by indexer, so an equipment position without an entry here throws when the tables are
    /// built.
    /// </summary>
    static readonly Dictionary<EquipPosition, string> Positions = new()
    {
        [EquipPosition.Weapon] = "武器",
        [EquipPosition.Armor] = "防具",
        [EquipPosition.Accessory] = "飾品",
        [EquipPosition.ManaStone1] = "魔石1",
        [EquipPosition.ManaStone2] = "魔石2",
        [EquipPosition.ManaStone3] = "魔石3",
        [EquipPosition.SoulEquip] = "魔裝備",
    };

    /// <summary>
    /// With 100 as each base value, an enhancement worked out from it reads as a percentage. The
    /// object is shared by all calls and must stay unchanged.
    /// </summary>
    static readonly CharaStatus Hundred = new() { maxHp = 100, atk = 100, def = 100, spd = 100 };

    public static IEnumerable<string[][]> Of(Character unit)
    {
        var (status, final, passive) = (unit.Status, unit.Enhanced, unit.PassiveEffect);
        var naked = Naked(status.characterData);
        var basic = new Row("基本", status.maxHp, status.atk, status.def, status.spd, status.criPer, status.criDmg, status.move);
        // Subtracting layers shows what each one adds. With attack 100 for the unit alone, 130
        // basic, 20 from equipment and 165 at last, this row holds 30, and the effects row further
        // down holds 165 - 130 - 20 = 15.
        var bonus = (basic - naked) with { Name = "加算值" };
        var equipment = EquipmentOf(status.characterData).ToList();
        // The sum starts from a named row of zeros, and since adding keeps the left name, the
        // total keeps its own. Without equipment it stays at zero.
        var worn = equipment.Aggregate(new Row("總計"), static (sum, piece) => sum + piece);
        var last = new Row("最終", status.maxHp, (int)final.TotalAttack(unit), (int)final.TotalDefense(unit), (int)final.TotalSpeed(unit),
            (int)final.TotalCriticalPercentage(unit), (int)final.TotalCriticalDamage(unit), final.TotalMove(unit));

        yield return
        [
            ["Range", "CT回復", "Turn", "Wait"],
            [$"{status.characterData?.status.range}", $"{CoolTimeBonus(status.characterData)}", $"{status.turn}", $"{status.wait.Get():0.0}"],
        ];
        yield return Table(Columns, naked, bonus with { Name = "+加成" }, basic, worn with { Name = "+裝備" }, (last - basic - worn) with { Name = "+效果增減" }, last);
        yield return Table(Shares, Formation(unit), Items(unit), SetBonus(status.characterData), Ace(unit), OpponentRank(unit), bonus);
        yield return Table(Columns, [.. equipment, worn]);
        yield return Table(Columns, [.. StateSums(unit, "增益", Group.BuffList), .. StateSums(unit, "減益", Group.DebuffList)]);
        // The ratios count 100 as unchanged, so 100 is taken off to show the change alone: 120
        // becomes 20 and 90 becomes -10.
        yield return Table(Columns,
            new Row("效果", 0, passive.Atk, passive.Def, passive.Spd, passive.CriPer, passive.CriDamage, passive.Move),
            new Row("效果 %", 0, passive.AtkRatio - 100, passive.DefRatio - 100, passive.SpdRatio - 100, 0, passive.CriDamageRatio - 100));
        yield return Table(Columns, new Row("效果", 0, Ground(unit, GimmickType.GEO_PANEL_ATK), Ground(unit, GimmickType.GEO_PANEL_DEF),
            Ground(unit, GimmickType.GEO_PANEL_SPD), 0, Ground(unit, GimmickType.GEO_PANEL_CRID)));
    }

    static string[][] Table(string[] header, params Row[] rows) => [header, .. rows.Select(static row => row.Texts)];

    /// <summary>What the unit is by itself, at its level.</summary>
    static Row Naked(CharacterData? data) => data == null
        ? new Row("白")
        : new Row("白", Equip.VariableParameter.Convert((data.charaMember is { } card
            ? new CharacterData(card, data.charaMemberRebirth, ReferToDatabase.None)
            : new CharacterData(data.charaMaster, ReferToDatabase.None)).status));

    /// <summary>
    /// The count is turned into an index: 1 reads the first entry. A count of 0 asks for index -1,
    /// for which ElementAtOrDefault gives null, and so the bonus is 0, as it is for a count past
    /// the end or missing data.
    /// </summary>
    static int CoolTimeBonus(CharacterData? data) =>
        DatabaseUser.CreateAsMyAccount().GetOrNull<RebirthConfig>("0")?.RebirthParamList.GetValueOrDefault(RebirthConfig.TypeCT)?.ElementAtOrDefault((data?.GetEnhCTCnt() ?? 0) - 1)?.enh_value ?? 0;

    static IEnumerable<Row> EquipmentOf(CharacterData? data) => data?.EquipItemList.Select(worn =>
        new Row(Positions[worn.Key], worn.Value == null ? default : EquipDataComputer.MakeStatusOfTotalEnhancement(worn.Value, data.status))) ?? [];

    /// <summary>
    /// The line is judged by the square where the unit started, not by where it stands now. Gains
    /// are stored in hundredths of a percent, and the integer division drops the rest: 1250 shows
    /// as 12.
    /// </summary>
    static Row Formation(Character unit)
    {
        var formations = unit.Battle.GetFormationController();
        var isFront = formations.GetFormationFrontFlag(unit.Faction, unit.Battle.GetMapManager().GetCalcPointFromIndex(unit.InitPosIndex));
        var gain = formations.FindFormationEffect(unit.Faction, isFront).GetStatusParam();
        return new Row("陣形", gain.hp / 100, gain.atk / 100, gain.def / 100, gain.spd / 100);
    }

    static Row Items(Character unit)
    {
        var gain = unit.Status.attribute is { } element && DataOf(unit).getKraftData(unit.Faction) is { } items ? items.GetDataByAttribute(element.GetElementAttributeType()) : default;
        return new Row("geo&flag", gain.Hp, gain.Atk, gain.Def, gain.Spd, 0, gain.CriDmg);
    }

    static Row SetBonus(CharacterData? data) => data?.EquipSetBonus is { } bonus
        ? new Row("魔石配置", EquipDataComputer.MakeStatusOfEnhancedCharaStatusWithSetBonus(bonus, Hundred))
        : new Row("魔石配置");

    /// <summary>
    /// Without a bonus this passes null to the Row constructor for arena bonuses, which turns it
    /// into zeros, so the row is listed either way.
    /// </summary>
    static Row Ace(Character unit) => new("ACE", unit.Status is { isAce: true, characterData: { } data } ? DataOf(unit).GetArenaAceBonus(data.charaMaster.rare) : null);

    static Row OpponentRank(Character unit) => new("級別", unit.IsEnemy ? DataOf(unit).Replace.battle.e_status_bonus : null);

    /// <summary>What states add as numbers, and what in percent.</summary>
    static Row[] StateSums(Character unit, string name, IReadOnlyList<Group.Id> groups)
    {
        // The key is whether an element counts in percent: false gives the plain amounts, true the
        // percentages. A lookup gives an empty sequence for a missing key, so both rows exist even
        // without any states.
        var elements = unit.State.GetController().SelectByGroup(groups).SelectMany(static state => state.GetElementAll()).ToLookup(static element => element.unit == EnhancementEffect.Unit.Percentage);
        return [Sum(name, elements[false]), Sum($"{name} %", elements[true])];
    }

    static Row Sum(string name, IEnumerable<Element> elements)
    {
        // Each value is cut to a whole number before it is added, so 1.9 and 1.9 would make 2.
        // Effects that are absent sum to 0.
        var sums = elements.ToLookup(static element => element.effect.id, static element => (int)element.GetValue());
        int Of(StateEffect effect) => sums[effect].Sum();
        return new Row(name, Of(StateEffect.HPMax), Of(StateEffect.Attack), Of(StateEffect.Defense), Of(StateEffect.Speed), Of(StateEffect.CriPer), Of(StateEffect.CriDmg), Of(StateEffect.Move));
    }

    /// <summary>
    /// The bonus is a factor: 1.2 gives 20, and 0.85 gives -15. Rounding matters, as 1.15 in
    /// floating point comes out just below 15 and a plain cast would make it 14.
    /// </summary>
    static int Ground(ICombatant unit, GimmickType panel) => (int)MathF.Round((unit.GetBonusFromGimmick(panel) - 1) * 100);

    static BattleData DataOf(Character unit) => unit.Battle.Data;

    /// <summary>Seven values with a name.</summary>
    readonly record struct Row(string Name, long Hp = 0, int Atk = 0, int Def = 0, int Spd = 0, int CriPer = 0, int CriDmg = 0, int Move = 0)
    {
        public Row(string name, Equip.VariableParameter values) : this(name, values.HP, values.Atk, values.Def, values.Spd, values.CriPer, values.CriDamage, values.Move)
        {
        }

        /// <summary>
        /// An arena bonus has no movement, so Move stays 0; a null bonus gives zeros throughout.
        /// </summary>
        public Row(string name, ArenaAceBonus? bonus) : this(
            name, bonus?.hp_bonus ?? 0, bonus?.atk_bonus ?? 0, bonus?.def_bonus ?? 0, bonus?.spd_bonus ?? 0, bonus?.cri_per_bonus ?? 0, bonus?.cri_damage_bonus ?? 0)
        {
        }

        /// <summary>
        /// The order here is the order of the columns in both headers.
        /// </summary>
        public string[] Texts => [Name, NumberText.Of(Hp), NumberText.Of(Atk), NumberText.Of(Def), NumberText.Of(Spd), $"{CriPer}", $"{CriDmg}", $"{Move}"];

        public static Row operator +(Row a, Row b) =>
            new(a.Name, a.Hp + b.Hp, a.Atk + b.Atk, a.Def + b.Def, a.Spd + b.Spd, a.CriPer + b.CriPer, a.CriDmg + b.CriDmg, a.Move + b.Move);

        /// <summary>
        /// The result keeps the name of the left row, so callers rename it where it means something
        /// else.
        /// </summary>
        public static Row operator -(Row a, Row b) =>
            new(a.Name, a.Hp - b.Hp, a.Atk - b.Atk, a.Def - b.Def, a.Spd - b.Spd, a.CriPer - b.CriPer, a.CriDmg - b.CriDmg, a.Move - b.Move);
    }
}
