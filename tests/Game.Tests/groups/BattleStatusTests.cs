/*
 * Follows a unit's battle values from master data, card and equipment to the totals used in a
 * fight. The constructor registers one unit with its equipment in the player's tables, and Fill
 * lets StatusBuilder make a status from them. Tests then put a wave's values or a saved state over
 * that status, or wrap it in EnhancedStatus together with a Fighter whose passives, panel and
 * states they choose. The expected numbers all build on the values registered here, so a change to
 * those moves many results.
 */
using Game.Data.Battle.Tactical;

namespace Tests;

public sealed class BattleStatusTests : IDisposable
{
    readonly PlayerStage stage = new();
    /// <summary>
    /// Lowest and highest hp and attack are equal, so the level has no influence on the sums below.
    /// </summary>
    readonly Unit master = new() { id = 1, lv_max = 140, hp_def = 1000, hp_max = 1000, atk_def = 150, atk_max = 150, spd = 100, cri_per = 10, move = 3, m_acommand_id1 = 10, m_pcommand_id1 = 20 };
    readonly MemberCard card = new() { id = 7, m_card_id = 1, lv = 1, acommands = [4], pcommands = [3] };

    public BattleStatusTests()
    {
        stage.Mine.Register(master);
        stage.Mine.Register(new CharaCommand { id = 10, lv_max = 5 });
        stage.Mine.Register([new PassiveSkill { id = 20, lv_max = 7 }, new PassiveSkill { id = 21, lv_max = 7 }]);
        // The first piece gives 120 hp, 30 attack and 1 move; the second gives 80 hp and the
        // passive skill 21.
        stage.Mine.Register([new Equipment { id = "1", eq_category = 1, hp_def = 120, atk_def = 30, move = 1 }, new Equipment { id = "9", eq_category = 5, hp_def = 80, m_pcommand_id = 21 }]);
        stage.Mine.Register(new MemberEquip { id = "1", m_eq_id = "1", t_member_card_id = "7", position = 1 });
        // The level of the skill that the soul equipment brings is kept here, not on the card.
        stage.Mine.Register(new MemberSoulEquip { id = "1", m_eq_id = "9", t_member_card_id = "7", set_command_no = 2, command_lv = 6 });
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_unit_enters_with_the_hp_of_its_equipment()
    {
        var status = Fill(FACTION.PLAYER);

        // Hp is 1000 + 120 + 80. Attack stays at 150, since the weapon's 30 are added only by
        // EnhancedStatus.
        Assert.Equal((1200, 1200, 150), (status.maxHp, status.HP, status.atk));
        // 4 and 3 come from the card, 6 from the soul equipment.
        Assert.Equal((4, 3, 6), (status.commandLevel.CommandLevelList[0], status.commandLevel.PassiveLevelList[0], status.commandLevel.PassiveLevelList[1]));
        // Hp is held between 0 and the maximum, whatever is assigned.
        status.HP = 9999;
        Assert.Equal(1200, status.HP);
        status.HP = -5;
        Assert.Equal(0, status.HP);
    }

    [Fact]
    public void An_ace_has_its_bonus_and_every_skill_at_its_highest_level()
    {
        var status = Fill(FACTION.PLAYER, new ArenaAceBonus { atk_bonus = 50, cri_per_bonus = -3 });

        // The bonus of 50 is a percentage for attack, 150 * 1.5 = 225, but a plain number for the
        // critical rate, 10 - 3 = 7. Speed has no bonus and stays.
        Assert.Equal((225, 7, 100), (status.atk, status.criPer, status.spd));
        // The highest levels of the master data replace the card's 4 and 3.
        Assert.Equal((5, 7), (status.commandLevel.CommandLevelList[0], status.commandLevel.PassiveLevelList[0]));
    }

    [Fact]
    public void An_opponent_wears_only_what_the_battle_brings()
    {
        // The player's tables hold equipment for this very card id, but an enemy must not get it.
        Assert.Equal(1000, Fill(FACTION.ENEMY).maxHp);

        // Only the weapon is brought along, so 120 hp are added and the 80 of the soul equipment
        // are not.
        var wave = new ReferToDatabase([new MemberEquip { id = "5", m_eq_id = "1", t_member_card_id = "7", position = 1 }], []);
        Assert.Equal(1120, Fill(FACTION.ENEMY, opponent: wave).maxHp);
    }

    [Fact]
    public void A_wave_overrides_what_it_names()
    {
        var status = new Character_status();
        // The master's values have to be there first, because the wave replaces only part of them.
        StatusBuilder.Set(status, FACTION.ENEMY, master, null, null, 3, null);
        StatusBuilder.Set(status, new BattleReady.Monster
        {
            id = "71", hp = "3000000000", atk = 0, def = 9, ai_id = 5, def_status = "10&50#x#11&30", m_pcommand_id = [21], m_pcommand_lv = [2],
        });

        // An attack of 0 counts as not given and leaves the master's 150. The hp don't fit into an
        // int, which is why they come as text.
        Assert.Equal((71, 3_000_000_000, 150, 9, 5), (status.monster_id, status.HP, status.atk, status.def, status.next_ai_id));
        // "#" parts the entries and "&" parts type from value. The entry "x" has no such pair and
        // is passed over.
        Assert.Equal([(CommandEffectType.POISON, 50), (CommandEffectType.PALSY, 30)], status.defStatusList.Select(one => (one.effectType, one.value)));
        // The passive skill named by the wave takes the place of the master's 20, while the active
        // skill, which isn't named, remains.
        Assert.Equal([21], status.characterData!.PassiveSkillList.Keys);
        Assert.Equal([10], status.characterData!.ActiveSkillList.Keys);
    }

    [Fact]
    public void A_saved_battle_gives_a_unit_its_state_back()
    {
        var status = Fill(FACTION.PLAYER);
        status.HP = 50;
        status.wait.Set(12.5f);
        var save = BattleLocalSaveData.Instance;
        save.charaInfoList = [new() { status = status }];
        BattleLocalSaveData.Save();
        // The character data is left out of the save, so it has to be built again on resuming.
        Assert.DoesNotContain("characterData", RecordJson.Write(save));

        // Fill comes before Set: it supplies the character data that the save lacks, and Set then
        // lays the saved hp and waiting time over it.
        var resumed = Fill(FACTION.PLAYER);
        resumed.Set(BattleLocalSaveData.Load()!.charaInfoList[0].status);

        Assert.Equal((50, 12.5f, FACTION.PLAYER), (resumed.HP, resumed.wait.Get(), resumed.faction));
        Assert.NotNull(resumed.characterData);
    }

    [Fact]
    public void Nothing_at_work_leaves_the_values_of_unit_and_equipment()
    {
        var unit = new Fighter();
        var total = new EnhancedStatus(Fill(FACTION.PLAYER), unit);

        // The weapon makes 150 + 30 attack and 3 + 1 move.
        Assert.Equal((180, 100, 10, 4), (total.TotalAttack(unit), total.TotalSpeed(unit), total.TotalCriticalPercentage(unit), total.TotalMove(unit)));
        Assert.Equal((1200, 100), (total.TotalHpMax(), total.TotalHpPercentage()));
    }

    [Fact]
    public void A_unit_fights_with_the_values_that_its_card_shows()
    {
        var (status, unit) = (Fill(FACTION.PLAYER), new Fighter());
        var total = new EnhancedStatus(status, unit);

        // The card's values are computed on a path of their own, without StatusBuilder. The two
        // paths have to agree, or the player sees other numbers than those that count in battle.
        var shown = new CharacterData(card, null, ReferToDatabase.CreateUseOtherDB(card.t_member_id)).statusInEquip;
        Assert.Equal(
            (shown.hp, shown.atk, shown.def, shown.spd, shown.criPer, shown.move),
            (total.TotalHpMax(), total.TotalAttack(unit), total.TotalDefense(unit), total.TotalSpeed(unit), total.TotalCriticalPercentage(unit), total.TotalMove(unit)));
    }

    [Fact]
    public void Passives_equipment_square_and_states_count_in_this_order()
    {
        var status = Fill(FACTION.PLAYER);
        // Own counts without a target, and Against once there is one. The states mix percentages
        // with plain numbers to show which is applied first.
        var unit = new Fighter
        {
            Own = { AtkRatio = 100, Atk = 50 }, Against = { AtkRatio = 120, CriPerFixed = 0 }, Panel = 1.5f,
            States = { [Category.Attack] = [Percent(20), Number(-30)], [Category.Speed] = [Percent(-80)], [Category.Move] = [Percent(-40)], [Category.CriPer] = [Percent(50)] },
        };
        var total = new EnhancedStatus(status, unit);

        // Passives make 150 + 50 = 200, equipment adds 30, the panel multiplies by 1.5, then the
        // state's -30 is added and its 20 percent come last: 378.
        Assert.Equal(((200 + 30) * 1.5f - 30) * 1.2f, total.TotalAttack(unit), 0.001f);
        // Against a target its ratio works on the same 200, giving 240. The unit's own 50 are
        // therefore still included.
        Assert.Equal(((240 + 30) * 1.5f - 30) * 1.2f, total.TotalAttack(unit, new Fighter()), 0.001f);
        // Minus 80 percent would leave 20, but speed doesn't fall below half.
        Assert.Equal(50, total.TotalSpeed(unit));
        // 4 less 40 percent is 2.4, which is cut to 2.
        Assert.Equal(2, total.TotalMove(unit));
        // The rate of 10 grows by half to 15. Against the target the fixed rate of 0 replaces the
        // whole sum.
        Assert.Equal((15, 0), (total.TotalCriticalPercentage(unit), total.TotalCriticalPercentage(unit, new Fighter())));
        status.HP = 1199;
        // 1199 of 1200 is 99.9 percent and is rounded down, so 100 means unhurt.
        Assert.Equal(99, total.TotalHpPercentage());
    }

    [Fact]
    public void A_wave_places_its_gimmicks()
    {
        stage.Mine.Register(new Gimmick { id = 7003001, gimmick_type = 18, m_card_id = 1000001 });

        // Only the first entry is placed: 404 has no master data, and the last entry lacks its x.
        // The phylon 7003 is the id without its last three digits.
        var placed = new WaveMap { meta_area = "#x=2&y=3&id=7003001#x=0&y=4&id=404#y=1&id=7003001" }.GetGimmckInfoList();

        Assert.Equal([(2, 3, GimmickType.GEO_PANEL_ATK, 7003, true)], placed.Select(one => (one.m_x, one.m_y, one.m_type, one.m_phylon, one.HasCharacter)));
    }

    static EnhancementEffect Percent(long value) => new(value, EnhancementEffect.Unit.Percentage);

    static EnhancementEffect Number(long value) => new(value, EnhancementEffect.Unit.Number);

    Character_status Fill(FACTION side, ArenaAceBonus? ace = null, IRequiredDataAcquisition? opponent = null)
    {
        // Without an ace or an opponent's equipment, both stay null and the status comes from the
        // registered tables alone.
        var status = new Character_status();
        StatusBuilder.Set(status, side, master, card, null, 0, ace, opponent);
        return status;
    }

    /// <summary>
    /// A combatant that is its own source of states, so that a test sets each influence by itself.
    /// What isn't set changes nothing.
    /// </summary>
    sealed class Fighter : ICombatant, IStatusEnhancer
    {
        public Passives Own { get; } = new();

        public Passives Against { get; } = new();

        public float Panel { get; init; } = 1;

        public Dictionary<Category, List<EnhancementEffect>> States { get; } = [];

        public IPassiveEffect GetPassiveEffect(ICombatant? target) => target == null ? Own : Against;

        /// <summary>
        /// 1 is a factor without effect, used for panels other than the attack panel.
        /// </summary>
        public float GetBonusFromGimmick(GimmickType panel) => panel == GimmickType.GEO_PANEL_ATK ? Panel : 1;

        public void UpdateAll()
        {
        }

        public List<EnhancementEffect> SelectEffect(Category category) => States.GetValueOrDefault(category, []);
    }

    /// <summary>
    /// The defaults are neutral: 0 for what is added and 100 for what is a percentage.
    /// </summary>
    sealed class Passives : IPassiveEffect
    {
        public int Atk { get; set; }

        public int Def => 0;

        public int Spd => 0;

        public int AtkRatio { get; set; } = 100;

        public int DefRatio => 100;

        public int SpdRatio => 100;

        public int CriPer => 0;

        /// <summary>
        /// A negative number means that no rate is fixed. 0 can't be the default, since it is a
        /// valid fixed rate.
        /// </summary>
        public int CriPerFixed { get; set; } = -1;

        public int CriDamage => 0;

        public int CriDamageRatio => 100;

        public int Move => 0;
    }
}
