/*
 * Checks what equipment is worth to a unit and how lists of it are compared, filtered and sorted.
 * Piece and Stone build equipment from a master and a member record, and EquipDataComputer turns
 * it into a VariableParameter that is compared by value. Percentages depend on the wearer, so
 * those tests pass a CharaStatus with chosen numbers. Mana stones and soul equipment also read
 * registered tables, which must be filled before the piece is made or computed.
 */
using Game.UI.Screens.Equipment;
using static Game.Data.Equip;

namespace Tests;

public sealed class EquipmentTests : IDisposable
{
    readonly PlayerStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Of a growth of 100, the rows fit 5 for each level and 5 more for every fifth: level 4 gives
    /// 20, level 5 gives 30, level 14 gives 70 + 10. Level 15 brings the whole growth, and higher
    /// ones add nothing. In the last row 5 percent of 7 is under 1 and is cut to 0.
    /// </summary>
    [Theory]
    [InlineData(-1, 10, 110, 0)]
    [InlineData(0, 10, 110, 0)]
    [InlineData(4, 10, 110, 20)]
    [InlineData(5, 10, 110, 30)]
    [InlineData(14, 10, 110, 80)]
    [InlineData(15, 10, 110, 100)]
    [InlineData(20, 10, 110, 100)]
    [InlineData(1, 0, 7, 0)]
    public void A_build_up_brings_its_part_of_the_growth(int level, int min, int max, int expected) =>
        Assert.Equal(expected, EquipDataComputer.CalcEnhancedValueByBuild(level, min, max));

    [Fact]
    public void A_piece_adds_its_own_values_and_its_enchantments()
    {
        var unit = new CharaStatus { maxHp = 1500, atk = 333, criPer = 10 };
        var piece = Equip.Create(new Equipment { id = "1", eq_category = 1, eq_type = 2, atk_def = 10, atk_max = 110, move = 1 }, new MemberEquip
        {
            id = "5", enh_num = 5, enchant_types = [4, 3, 8, 12], enchant_values = [15, 15, 2, 99], enchant_enh_nums = [7],
        });

        // The piece has 10 + 30 = 40 at level 5. One enchantment of 15 is a percentage of the
        // unit's 333, cut from 49.95 to 49, and the other is a plain 15. The fourth entry adds
        // nothing to the sum.
        Assert.Equal(new VariableParameter(Atk: 40 + 49 + 15, CriPer: 2, Move: 1), EquipDataComputer.MakeStatusOfTotalEnhancement(piece, unit));
        Assert.Equal((TYPE.Spear, 7, 3), (piece.Type, piece.EnchantBuildUpAllCnt, piece.EnchantList[0].GetReleaseLevel()));
    }

    [Theory]
    [InlineData(1, 10)]
    [InlineData(2, 33)]     // percent of the wearer's
    public void A_mana_stone_adds_its_value_at_its_level(int unitType, int expected)
    {
        // Level 2 reads lv2, so the value is 10: a plain number for unit type 1, and 10 percent of
        // 333, cut to 33, for type 2.
        stage.Mine.Register(new MasekiBase { id = "1", m_enchant_type = 4, unit_type = unitType, rare = 3, lv0 = 1, lv2 = 10 });
        var stone = Stone("1", TYPE.StoneOrangeAtk, level: 2);

        Assert.Equal(new VariableParameter(Atk: expected), EquipDataComputer.MakeStatusOfTotalEnhancement(stone, new CharaStatus { atk = 333 }));
        Assert.Equal(nameof(TextId.MANASTONE_ATK_RATIO), stone.parameter.Name);
    }

    /// <summary>
    /// With an attack of 1000, two orange stones bring 20 percent and three bring 50. The purple
    /// pair is a set as well, though it adds nothing to a unit without such a value. Three
    /// different types make no set.
    /// </summary>
    [Theory]
    [InlineData(new[] { TYPE.StoneOrangeAtk, TYPE.StoneOrangeAtk }, 200, 0)]
    [InlineData(new[] { TYPE.StoneOrangeAtk, TYPE.StoneOrangeAtk, TYPE.StoneOrangeAtk }, 500, 0)]
    [InlineData(new[] { TYPE.StonePinkHp, TYPE.StoneRedCriPer, TYPE.StoneRedCriPer }, 0, 10)]
    [InlineData(new[] { TYPE.StonePurpleRes, TYPE.StonePurpleRes }, 0, 0)]
    [InlineData(new[] { TYPE.StonePinkHp, TYPE.StoneOrangeAtk, TYPE.StoneBlueSpd }, 0, 0)]
    public void Stones_of_one_type_make_a_set(TYPE[] types, int attack, int criticalRate)
    {
        // The stones fill the places from the first one on. Values are nullable because a place
        // may be empty.
        var worn = types.Select((type, i) => (EquipPosition.ManaStone1 + i, Stone($"{i}", type))).ToDictionary(pair => pair.Item1, pair => (EquipData?)pair.Item2);

        var bonus = EquipDataComputer.MakeSetBonus(worn);

        Assert.Equal(
            new VariableParameter(Atk: attack, CriPer: criticalRate),
            EquipDataComputer.MakeStatusOfEnhancedCharaStatusWithSetBonus(bonus, new CharaStatus { atk = 1000, criPer = 50 }));
        // Checked apart from the values, since a set can exist without changing this unit.
        Assert.Equal(types.Distinct().Count() == 3, bonus.IsNoneEffect());
    }

    [Fact]
    public void Two_pieces_are_compared_by_what_they_are_worth_to_the_unit()
    {
        // The result is the second piece less the first, listed by type. Type 1 loses its plain
        // 50, type 2 rises by 10 percent of 1500 hp, which is 150, and type 3 is in neither. Type
        // 0 with its 99 doesn't appear.
        var difference = EquipEnchantData.DiffByTypeAsList([new(2, 10), new(1, 50)], [new(2, 20), new(0, 99)], new VariableParameter(HP: 1500));

        Assert.Equal([-50, 150, 0], difference.Take(3).Select(enchant => enchant.GetValue()));
    }

    [Fact]
    public void Soul_equipment_grows_by_its_level_and_brings_a_skill()
    {
        stage.Mine.Register(new PassiveSkill { id = 9, name = "skill" });
        stage.Mine.Register(new UnitEquipCrossLinkData { m_eq_id = "1", piece_num = 20 });
        var soul = SoulEquipData.Create(new Equipment { id = "1", eq_category = 5, rare = 3, hp_def = 10, hp_max = 110, m_pcommand_id = 9 }, level: 5);

        // Soul equipment follows the same growth as other pieces: 10 + 30 at level 5.
        Assert.Equal(new VariableParameter(HP: 40), EquipDataComputer.MakeStatusOfTotalEnhancement(soul, new CharaStatus()));
        Assert.Equal(("skill", 20, EquipPosition.SoulEquip, false), (soul.GetSkill()!.ActiveParam.name, soul.PieceNum, soul.EquipPosition, soul.IsNew));
    }

    [Fact]
    public void Lists_are_narrowed_and_sorted()
    {
        List<EquipData> pieces =
        [
            Piece("99", TYPE.Sword, rare: 3, level: 15), Piece("100", TYPE.Sword, rare: 3, level: 15), Piece("1", TYPE.Spear, rare: 5, level: 0),
            Piece("2", TYPE.Armor, rare: 3, level: 3), Piece("3", TYPE.Sword, rare: 5, level: 0),
        ];
        EquipmentSortExtension.Sort(pieces, new(EquipmentSortExtension.Target.Rarity, EquipmentSortExtension.OrderByDesc));
        // Rarity comes first, then the build-up level. 99 and 100 are alike in both, and 100 leads
        // because ids count as numbers; as text, "99" would be the greater.
        Assert.Equal(["3", "1", "100", "99", "2"], pieces.Select(piece => piece.MasterId));

        // The 1 and 3 don't ask for those levels, since pieces at 0 and 15 pass. The armor at
        // level 3 goes because of its category.
        var filter = new EquipmentFilteringExtension.Condition { CategoryList = [CATEGORY.Weapon], BuildUpNumList = [1, 3] };
        // The filter removes from the list it is given, so a caller that needs the full list must
        // keep a copy.
        EquipmentFilteringExtension.FilterAND(pieces, filter);
        Assert.Equal(["3", "1", "100", "99"], pieces.Select(piece => piece.MasterId));
        // An empty condition restricts nothing.
        EquipmentFilteringExtension.FilterAND(pieces, new());
        Assert.Equal(4, pieces.Count);
    }

    [Fact]
    public void What_is_alike_stays_in_its_order_when_something_is_sold()
    {
        // The pieces differ only in their member ids. There are this many because List.Sort keeps
        // no order among equals in longer lists, while a short one might pass by luck.
        var pieces = Enumerable.Range(1, 40).Select(id => Piece("1", TYPE.Sword, rare: 1, level: 0, memberId: $"{id}")).ToList<EquipData>();
        pieces.RemoveAt(3);

        EquipmentSortExtension.Sort(pieces, new());

        Assert.Equal(Enumerable.Range(1, 40).Where(id => id != 4), pieces.Select(piece => int.Parse(piece.MemberId)));
    }

    [Fact]
    public void Ranks_are_left_out_of_all_categories_but_soul_equipment_and_kinds_of_one()
    {
        var conditions = new EquipDisplayConditionManager { Category = CATEGORY.Armor };
        var before = conditions.Filtering;
        // Saved while armor is the open category, with one rank and one type.
        conditions.Save(before with { RankList = [RANK.Legend], TypeList = [TYPE.Helmet] }, conditions.Sort);

        // Both sides name two ranks, so the contents have to be compared and not just the counts.
        Assert.False((before with { RankList = [RANK.Common, RANK.Unique] }).IsEqual(before with { RankList = [RANK.Rare, RANK.Legend] }));
        // The rank goes along to the weapons, but the helmet stays behind, as types belong to
        // their own category.
        conditions.Category = CATEGORY.Weapon;
        Assert.Equal([RANK.Legend], conditions.Filtering.RankList);
        Assert.Empty(conditions.Filtering.TypeList);
        // Soul equipment doesn't take over the shared ranks.
        conditions.Category = CATEGORY.SoulEquip;
        Assert.Empty(conditions.Filtering.RankList);
        // Back at armor, the saved type is still there.
        conditions.Category = CATEGORY.Armor;
        Assert.Equal([TYPE.Helmet], conditions.Filtering.TypeList);
    }

    /// <summary>
    /// Anything but armor is entered as a weapon, so this serves only for those two categories.
    /// Without a member id, the master id is used for both.
    /// </summary>
    static Equip Piece(string id, TYPE type, int rare, int level, string memberId = "") => Equip.Create(
        new Equipment { id = id, eq_category = type == TYPE.Armor ? 2 : 1, eq_type = (int)type, rare = rare },
        new MemberEquip { id = memberId == "" ? id : memberId, enh_num = level });

    /// <summary>
    /// The rarity and the base enchantment sit on the member record, matching the table row of the
    /// mana stone test.
    /// </summary>
    static Equip Stone(string id, TYPE type, int level = 0) =>
        Equip.Create(new Equipment { id = id, eq_category = 4, eq_type = (int)type }, new MemberEquip { id = id, rare = 3, enh_num = level, enchant_type_base = 4 });
}
