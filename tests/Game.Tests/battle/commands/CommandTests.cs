/*
 * Checks how a unit's commands wait, prepare, level up, turn and survive a save. Some tests teach
 * the hero commands through Learn and read them back through its controller; others build a
 * Character_command alone. EndTurn stands for the end of the unit's turn and moves both counters,
 * so tests about waiting go through it. Range tests must first register a range in the account
 * data, because a command names its range only by id.
 */
using Game.Battle;
using Game.Production;
using static Game.Data.Direction;
using static Game.Data.Model.CommandEffectType;
using static Tests.Battles.SkillField;

namespace Tests.Battles;

public sealed class CommandTests : IDisposable
{
    readonly SkillField field = new();

    CharaCommandController Commands => this.field.Hero.Commands;

    public void Dispose() => field.Dispose();

    /// <summary>
    /// The first turn end still reads 2, so the turn in which the command was used does not count
    /// towards its cool time of 2.
    /// </summary>
    [Fact]
    public void A_used_command_is_ready_again_after_its_cool_time()
    {
        Learn(new CharaCommand { cool_time = 2 });
        Commands.resetCommand(0);

        // The query is lazy: turns end only while Assert.Equal walks it, so the readiness check
        // has to come after.
        Assert.Equal([2, 1, 0], Enumerable.Range(0, 3).Select(_ => { EndTurn(); return Commands.getCommand(0)!.getCoolTime(); }));
        Assert.True(Commands.IsCommandOK(0));
    }

    /// <summary>
    /// The name holds two parts around a '#': the second shows while the command prepares, the
    /// first once its one turn has passed.
    /// </summary>
    [Fact]
    public void A_unit_stays_with_the_command_that_it_prepares()
    {
        Learn(new CharaCommand(), new CharaCommand { name = "beam#charge", need_turn = 1 });
        Commands.setCommandIndex(1);
        Commands.getCommand(1)!.setPreparation(true);
        Assert.Equal("charge", Commands.getCurrentCommandName());

        EndTurn();
        // This choice is ignored, because the unit is still bound to command 1. After the next
        // turn end the same call succeeds, and the needed turns are back at 1.
        Commands.setCommandIndex(0);
        Assert.Equal((1, "beam"), (Commands.getCommandIndex(), Commands.getCurrentCommandName()));

        EndTurn();
        Commands.setCommandIndex(0);
        Assert.Equal((0, 1), (Commands.getCommandIndex(), Commands.getCommand(1)!.getNeedTurn()));
    }

    [Fact]
    public void A_sealed_command_is_not_ready()
    {
        Learn(new CharaCommand(), new CharaCommand());
        // The seal's value counts commands from one, so 2 closes index 1 and leaves index 0 ready.
        field.Use(field.Enemy, [field.Hero], Effect(SEAL, 2));

        Assert.Equal((true, false), (Commands.IsCommandOK(0), Commands.IsCommandOK(1)));
    }

    /// <summary>
    /// Level 4 gives cool time 1 only if level steps apply in ascending order with a floor of zero
    /// each time: 2 - 3 stops at 0, then 0 + 1 = 1. In list order it would be 2 + 1 - 3 = 0. The
    /// step for level 5 is out of reach in each case.
    /// </summary>
    [Theory]
    [InlineData(1, 15, 2)]
    [InlineData(2, 18, 0)]
    [InlineData(4, 18, 1)]
    public void Levels_add_up(int level, int value, int coolTime)
    {
        var command = new Character_command(new CharaCommand
        {
            cool_time = 2,
            effect = [Effect(ATTACK, 15)],
            effect_lv = [new() { lv = 4, Type = POISON, cool_time = 1 }, new() { lv = 2, Type = ATTACK, value = 3, cool_time = -3 }, new() { lv = 5, Type = ATTACK, value = 50 }],
        });

        command.ApplyLevel(level);

        Assert.Equal((value, coolTime), (command.GetEnhancedEffectList()[0].value, command.GetInitCoolTime()));
        Assert.Equal(level == 4, command.GetEnhancedEffectList().Exists(effect => effect.Type == POISON));
    }

    /// <summary>
    /// Cells are stored facing left, so Left keeps (2, 1). Up maps (x, y) to (-y, x), Right negates
    /// both, and Down gives (y, -x).
    /// </summary>
    [Theory]
    [InlineData(Left, 2, 1)]
    [InlineData(Up, -1, 2)]
    [InlineData(Right, -2, -1)]
    [InlineData(Down, 1, -2)]
    public void A_range_turns_with_its_command(Direction direction, int x, int y)
    {
        DatabaseUser.CreateAsMyAccount().Register([new CharaCommandRange { id = 7, m_command_range_id = 7, range = [new() { x = 2, y = 1 }] }]);
        var command = new Character_command(new CharaCommand { m_command_range_id = "7" });

        command.setDirection(direction);

        Assert.Equal([new Point(x, y)], command.GetCalcRangeList());
    }

    [Fact]
    public void A_command_that_never_turned_is_shown_on_its_squares()
    {
        DatabaseUser.CreateAsMyAccount().Register([new CharaCommandRange { id = 7, m_command_range_id = 7, range = [new() { x = 2, y = 1 }] }]);
        var command = new Character_command(new CharaCommand { m_command_range_id = "7" });

        var shown = WorldData.Create(null, field.Hero, field.Hero.GetPosIndex(), field.Hero.Battle.GetMapManager(), command);

        Assert.Equal([new Point(2, 1)], shown.Range);
    }

    [Fact]
    public void A_saved_battle_gives_a_command_back()
    {
        Learn(new CharaCommand { id = 5, cool_time = 4, need_turn = 2, m_command_range_id = "7", effect = [Effect(ATTACK, 15)] });
        var command = Commands.getCommand(0)!;
        // These values differ from the model's 4 and 2, so the restored ones can only come from
        // the saved record.
        command.setCoolTime(3);
        command.setNeedTurn(1);
        command.setPreparation(true);

        var saved = RecordJson.Read<BattleLocalSaveData.CharaInfo>(RecordJson.Write(new BattleLocalSaveData.CharaInfo { commandInfoList = [command.GetCommandInfo()] }));
        var restored = new Character_command(command.initModel);
        restored.SetCommandInfo(saved.commandInfoList[0]);

        Assert.Equal((3, 1, true, 4), (restored.getCoolTime(), restored.getNeedTurn(), restored.isPreparation(), restored.GetInitCoolTime()));
    }

    /// <summary>
    /// Commands take their index from the order given here.
    /// </summary>
    void Learn(params CharaCommand[] commands)
    {
        foreach (var command in commands)
            Commands.addCommand(new Character_command(command));
    }

    void EndTurn()
    {
        Commands.updateCoolTimeAll();
        Commands.updateNeedTurnAll();
    }
}
