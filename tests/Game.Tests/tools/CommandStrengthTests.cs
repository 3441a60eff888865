using Battles;
using Game.Tools;
using static Game.Data.Model.CommandEffectType;

namespace Tests;

public sealed class CommandStrengthTests
{
    const int One = 1, Cross = 3;

    [Theory]
    [InlineData(ATTACK, 100, One, 0, 0, 0)]      // an ordinary blow adds nothing to itself
    [InlineData(ATTACK, 160, Cross, 4, 0, 37.6)] // four squares more, and every fifth turn
    [InlineData(ATTACK, 160, Cross, 4, 1, 14.7)] // the turn of its preparation is lost
    [InlineData(STUN, 0, One, 1, 0, -25)]        // half the time nothing happens
    [InlineData(BARRIER, 3, One, 1, 0, 100)]     // it counts blows, not turns
    public void A_command_adds_what_it_does_beyond_an_ordinary_blow(CommandEffectType type, int value, int range, int rest, int preparation, float expected)
    {
        using var world = new BattleWorld(BuiltContent.Folder);
        var command = new CharaCommand
        {
            m_command_range_id = $"{range}", cool_time = rest, need_turn = preparation,
            effect = [CharaCommand.Effect.Create(type, CommandEffectTarget.TEKI, per: type == STUN ? 50 : 100, turn: 1, value)],
        };

        Assert.Equal(expected, new CommandStrength(command, level: 1).ATurn, tolerance: 0.1f);
    }
}
