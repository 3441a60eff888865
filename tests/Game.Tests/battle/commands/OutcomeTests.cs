/*
 * Checks what an outcome does beyond damage: pushes, facing, healing the striker and commands
 * still in preparation. Most tests draw a field, run a command through SkillField.Use and look at
 * the outcome or the units. Use works out and applies the outcome but leaves pushed units where
 * they are; Outcomes.Move then puts them on their new squares. The preparation test calls the
 * Simulator directly, because it needs the request's own result.
 */
using Game.Battle;
using static Game.Data.Model.CommandEffectType;
using static Tests.Battles.SkillField;

namespace Tests.Battles;

public sealed class OutcomeTests
{
    /// <summary>H pushes all small letters and things by two squares.</summary>
    [Theory]
    [InlineData("H e . . . .", "H . . e . .")]
    [InlineData("H e . f . .", "H . . e . f")]
    [InlineData(". e H . . .", "e . H . . .")]
    [InlineData("e H . . . .", "e H . . . .")]
    [InlineData("H e A . . .", "H e A . . .")]
    [InlineData("H 1 . . . .", "H 1 . . . .")]
    [InlineData("H . . .\n. e . .\n. . . .\n. . . .", "H . . .\n. . . .\n. . . .\n. . . e")]
    public void A_push_leads_to_the_last_free_square(string drawn, string expected)
    {
        using var field = new SkillField(drawn);
        // The map's record of positions is refreshed before the push is worked out from it.
        field.Battle.GetMapManager().UpdateCharaPosition();

        // In the second case e lands on the square that f leaves, so pushed units do not block
        // each other by where they stood before. Allies, things and the edge do stop a push.
        var outcome = field.Use(field.Hero, field.Battle.GetCharaManager().GetByFaction(FACTION.ENEMY | FACTION.GIMMICK), Effect(ATTACK, 1), Effect(KNOCK_BACK, 2));
        Assert.Equal(drawn, field.ToString());      // nobody moves before it is shown
        Outcomes.Move(field.Battle, outcome);

        Assert.Equal(expected, field.ToString());
    }

    [Fact]
    public void Whoever_is_missed_stays_and_makes_nobody_else_stay()
    {
        using var field = new SkillField("H e . f . .");
        field.Battle.GetMapManager().UpdateCharaPosition();
        // The unit f avoids the blow and so gets no move, while e still does.
        field['f'].PassiveEffect[PassiveEffect.Sum.Avoid] = 1;

        var outcome = field.Use(field.Hero, [field.Enemy, field['f']], Effect(ATTACK, 1), Effect(KNOCK_BACK, 1));

        Assert.Equal([field.Enemy], outcome.Moves.Keys);
    }

    /// <summary>
    /// The side with more enemies decides. A tie, as in the last case, gives left.
    /// </summary>
    [Theory]
    [InlineData("e f H g", false)]
    [InlineData("e H f g", true)]
    [InlineData("e H f", false)]
    public void A_unit_that_acts_on_itself_turns_to_where_most_enemies_are(string drawn, bool facesRight)
    {
        using var field = new SkillField(drawn);

        field.Use(field.Hero, [field.Hero], Effect(BUFF_ATK, 1, CommandEffectTarget.JIBUN));

        Assert.Equal(facesRight, field.Hero.FacesRight);
    }

    [Fact]
    public void A_blow_can_heal_whoever_strikes()
    {
        using var field = new SkillField();
        field.Hero.Status.hp = 100;

        // The cure is 50 percent of 1000 maximum HP, so 100 becomes 600. Hero and enemy both have
        // 1000, so this does not tell whose maximum counts. Effects on JIBUN reach the hero though
        // only the enemy is in the target list.
        var outcome = field.Use(Effect(ATTACK, 100), Effect(CURE_TARGET_BASE, 50, CommandEffectTarget.JIBUN), Effect(BUFF_ATK, 10, CommandEffectTarget.JIBUN));

        Assert.Equal("Damage 156, Cure 500, ATKUp 10", field.Describe(outcome));
        Assert.Equal(600, field.Hero.Status.hp);
    }

    [Fact]
    public void What_is_being_prepared_does_nothing_yet_and_keeps_nothing_else_from_acting()
    {
        using var field = new SkillField();
        var beam = new Character_command(new CharaCommand { need_turn = 1, effect = [Effect(ATTACK, 100)] });
        field.Hero.Commands.addCommand(beam);
        field.Hero.Commands.getCommand(0)!.setPreparation(true);

        var request = Request.Create(field.Hero, [field.Enemy], beam);
        Simulator.Run([request]);

        Assert.Empty(request.Result.Targets[0].HpList);
        // This fresh command is not the one in preparation, so it strikes at once.
        Assert.Equal("Damage 156", field.Describe(field.Use(Effect(ATTACK, 100))));
    }
}
