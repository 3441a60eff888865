using Battles;
using Game.Battle;

namespace Tests.Battles;

/// <summary>Whole turns of units that lead themselves, by the minds that the game gives them.</summary>
public sealed class ThinkingTests
{
    /// <summary>F waits. A wolf goes four squares and strikes what stands beside it.</summary>
    [Theory]
    [InlineData("""
        . # . .
        w # F .
        . . . .
        """, "w 4 to 10, w hits F")]        // around the rocks
    [InlineData("""
        . . . . . . .
        w . . . . . F
        . . . . . . .
        """, "w 7 to 11")]                  // too far to strike
    [InlineData("""
        . # .
        w # F
        . # .
        """, "")]                           // no way is shorter
    [InlineData("""
        w F
        . A
        """, "w 0 to 2, w hits A")]         // the weaker one
    [InlineData("""
        d . F
        """, "")]                           // asleep until somebody is in reach
    [InlineData("""
        . . . . .
        g . F . .
        . . . . .
        """, "g hits ")]                    // raises its shield where it stands
    [InlineData("""
        . . . . . . .
        w o . . . . F
        . . . . . . .
        """, "w 7 to 3")]                   // leaves the bomb alone
    [InlineData("""
        . # . . . . .
        w o . . . . F
        . # . . . . .
        """, "w hits o, o hits w")]         // has no other way
    public void An_enemy_does_what_its_field_allows(string field, string expected)
    {
        using var battle = TestBattle.Draw(field, ('F', 5001011), ('A', 3015013), ('w', 9002013), ('d', 9001012), ('g', 9003014), ('#', 7001001), ('o', 7003001));

        for (var turn = 0; turn < 3 && battle.Seen.Count == 0; turn++)
            battle.Give(new Order.Wait());

        // The dice may give it a second blow.
        Assert.Equal(expected, string.Join(", ", battle.Seen.Distinct()));
    }

    [Fact]
    public void The_first_lesson_is_won_in_its_six_turns()
    {
        using var world = new BattleWorld(BuiltContent.Folder);

        var lesson = SilentBattle.Play(BattleData.Make(stage: 1), seed: 1);

        Assert.Equal((true, 6), (lesson.IsWon, lesson.Turns));
    }

    /// <summary>Healers and mages, the least warlike who may answer to the first draw, and nobody wears anything yet.</summary>
    [Theory]
    [InlineData(10110111)]
    [InlineData(10110113)]
    public void A_new_players_five_win_the_first_stages_by_themselves(long stage)
    {
        using var world = new BattleWorld(BuiltContent.Folder);

        Assert.True(SilentBattle.Play(BattleData.Make(stage, party: [1001011, 3002012, 3003013, 4001012, 5005012]), seed: 1).IsWon);
    }
}
