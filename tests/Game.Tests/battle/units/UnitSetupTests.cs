/*
 * Checks how a unit's values are put together from the card, the formation, owned items, arena
 * bonuses and the wave's own data. The constructor registers the master data, a test then adjusts
 * setup, and Place reads it into a new battle and sets up one unit. Changes to setup or to the
 * registered data must therefore come before Place.
 */
using Game.Battle;
using GameStage = Game.Data.Model.Stage;

namespace Tests.Battles;

/// <summary>Units as the records of a battle describe them.</summary>
public sealed class UnitSetupTests : IDisposable
{
    readonly PlayerStage player = new();
    readonly BattleSetup setup = new()
    {
        t_member_cards = [new MemberCard { id = 5, m_card_id = 1, lv = 1 }],
        t_member_formation = new MemberFormation { m_formation_id = 1, lv = 1 },
        battle = { category = (int)BattleData.StageType.Quest, stage_id = 7, waves = [new BattleReady.Wave()] },
    };

    public UnitSetupTests()
    {
        // HP, attack and defense are the same at the lowest and the highest level, so the tests
        // see bonuses and no growth by level.
        player.Mine.Register(new Unit { id = 1, lv_max = 50, hp_def = 1000, hp_max = 1000, atk_def = 99, atk_max = 99, def_def = 200, def_max = 200, spd = 100, attribute = 1 });
        player.Mine.Register(new GameStage { id = "7" });
        player.Mine.Register(new EventStage { id = "7" });
        player.Mine.Register(new Formation { id = 1, position = "0501#0602#0503#0604#0505" });
        player.Mine.Register(new FormationLvs { id = 1, m_formation_id = 1, lv = 1, status1 = "atk", status2 = "def", status3 = "atk", status4 = "def", status5 = "atk", value1 = 500, value2 = 1000, value3 = 500, value4 = 1000, value5 = 500 });
    }

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(4, 103, 200)]       // 5 % of 99, rounded down
    [InlineData(5, 99, 220)]
    public void A_formation_strengthens_each_line_in_its_way(int column, int attack, int defense)
    {
        // Column 4 gets the attack value of 500, which is 5 %, and column 5 the defense value of
        // 1000, which is 10 %: 200 becomes 220. Each line leaves the other value alone.
        var unit = Place(FACTION.PLAYER, column);

        Assert.Equal((attack, defense, 100), (unit.Status.atk, unit.Status.def, unit.Status.wait.Get()));
    }

    [Fact]
    public void Monoliths_give_hp_in_percent_and_speed_as_it_is()
    {
        setup.t_member_items = [new MemberItem { item_id = 9001, item_type = 90, item_num = 10 }, new MemberItem { item_id = 9004, item_type = 90, item_num = 3 }];

        var unit = Place(FACTION.PLAYER, 0);

        // Ten of the first item give 10 % HP, 1000 to 1100, for current and maximum alike. Three
        // of the second add 3 points to speed 100.
        Assert.Equal((1100, 1100, 103), (unit.Status.hp, unit.Status.maxHp, unit.Status.spd));
    }

    [Fact]
    public void An_opponent_of_the_arena_stands_at_the_other_edge_and_gets_what_the_arena_gives()
    {
        setup.battle.category = (int)BattleData.StageType.Arena;
        setup.battle.e_status_bonus = new ArenaAceBonus { hp_bonus = 50, cri_per_bonus = 7 };
        setup.battle.waves[0].e_member_cards = [new MemberCard { id = 9, m_card_id = 1, lv = 1 }];

        var unit = Place(FACTION.ENEMY, 1);

        // The bonus of 50 is a percentage for HP, 1000 to 1500, while the critical 7 counts as
        // points. Attack 103 is the formation's 5 % again, now in column 1, which mirrors the
        // player's column 4.
        Assert.Equal((1500, 7, 103), (unit.Status.maxHp, unit.Status.criPer, unit.Status.atk));
        Assert.Equal([1, 0, 1, 0, 1], unit.Battle.GetFormationController().GetPositions(FACTION.ENEMY).Select(square => square.x));
    }

    [Fact]
    public void An_enemy_is_what_its_wave_says_and_owes_nothing_to_the_players_card()
    {
        // At level 50 the card would lead to the 9000 HP registered below. The enemy has to come
        // out with 1000, and with attack 12 from its wave.
        setup.t_member_cards[0].lv = 50;
        player.Mine.Register(new Unit { id = 1, lv_max = 50, hp_def = 1000, hp_max = 9000, spd = 100 });

        var unit = Place(FACTION.ENEMY, 1, new BattleReady.Monster { id = "71", atk = 12, ai_condition = 50, next_ai_id = 3 });

        Assert.Equal((1000, 12, 50, 3), (unit.Status.maxHp, unit.Status.atk, unit.Status.ai_condition, unit.Status.next_ai_id));
        Assert.True(unit.AI.IsActive && unit.FacesRight);
    }

    Character Place(FACTION side, int column, BattleReady.Monster? monster = null)
    {
        var battle = new BattleController(BattleData.Read(setup), seed: 1, new BattleSettings(), new Silence());
        return battle.SetupChara(1, CharaSetupInfo.Create(battle, side, 1, new Point(column, 0), monster));
    }

    /// <summary>
    /// An empty body is enough because the members of IBattleStage have default implementations.
    /// </summary>
    sealed class Silence : IBattleStage;
}
