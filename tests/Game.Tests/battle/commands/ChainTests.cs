/*
 * Checks which chains a strike sets off, given where comrades stand around the enemy. The patterns
 * come from the built master data and not from the test. Aim draws the field, gives the striker an
 * attack, sets up bows and sleep, marks the enemy's square as the target and then lets the chain
 * manager update. Only after that do the tests ask for complete chains, chain types or the moves
 * that follow.
 */
using Game.Battle;
using static Game.Battle.ChainStatus.ChainType;

namespace Tests.Battles;

/// <summary>H strikes e, or Z in its place; other capitals are comrades, and those from X on carry bows. The enemy looks to the right.</summary>
public sealed class ChainTests
{
    /// <summary>
    /// A pattern's place in this list is read as its ChainType, so the rows of the master data must
    /// keep the order of the enum.
    /// </summary>
    static readonly List<Chain> Patterns = RecordJson.Read<MasterRows<Chain>>(
        File.ReadAllText(Path.Combine(BuiltContent.Folder, "builtin/TextData/Dummy/chain_master.json"))).master;

    /// <summary>
    /// The sequences are compared in order, so a field with two chains must name them as the
    /// manager lists them. "H e ." is an attack from behind because the enemy looks to the right,
    /// and ". e H" is none.
    /// </summary>
    public static TheoryData<string, ChainStatus.ChainType[]> Fields => new()
    {
        { "A e H", [PINCER_ATTACK] },
        { "H e A", [PINCER_ATTACK, BACK_ATTACK] },
        { "H e .", [BACK_ATTACK] },
        { ". e H", [] },
        {
            """
            . A .
            B e H
            . C .
            """, [SIEGE_EXTERMINATION]
        },
        {
            """
            . H .
            . e .
            A . B
            """, [TRIANGLE]
        },
        {
            """
            . A .
            e H B
            . C .
            """, [ENTIRE_CHARGE]
        },
        {
            """
            . A
            . B
            . C
            e H
            """, [FRONTAL_BREAKTHROUGH]
        },
        {
            """
            . A
            e H
            . B
            """, [PHALANX]
        },
        { "e H . X", [COVERING_FIRE] },
        { "e H . A", [] },
        {
            """
            e . Z
            . . .
            X . .
            """, [CROSS_FIRE]
        },
        {
            """
            . . X
            e . Z
            . . Y
            """, [SALVO]
        },
        {
            """
            . . A
            B e H
            . . C
            """, [PHALANX]
        },
    };

    [Theory, MemberData(nameof(Fields))]
    public void Patterns_are_found_in_every_direction(string drawn, ChainStatus.ChainType[] expected)
    {
        using var field = Aim(drawn);

        // Z strikes wherever one is drawn. A chain that is not among the patterns would have index
        // -1 and match no expected type.
        Assert.Equal(expected, field.Battle.GetChainManager().GetCompleteChainList(field.Has('Z') ? field['Z'] : field.Hero).Select(chain => (ChainStatus.ChainType)Patterns.IndexOf(chain)));
    }

    /// <summary>
    /// A cool time or a sleeping comrade costs only the pincer, as the attack from behind needs
    /// nobody else. A command that must be prepared loses both.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true, "PINCER_ATTACK BACK_ATTACK")]
    [InlineData(0, 0, false, "BACK_ATTACK")]
    [InlineData(3, 0, true, "BACK_ATTACK")]
    [InlineData(3, 1, true, "")]
    public void Nobody_joins_a_special_command_or_in_its_sleep(int coolTime, int preparation, bool isAwake, string expected)
    {
        using var field = Aim("H e A", new CharaCommand { cool_time = coolTime, need_turn = preparation }, isAwake);

        Assert.Equal(expected, string.Join(' ', Enum.GetValues<ChainStatus.ChainType>().Where(field.Hero.Chain.IsType)));
        // An attack from behind alone does not count as a complete chain; in these cases only the
        // pincer does.
        Assert.Equal(expected.Contains("PINCER"), field.Battle.GetChainManager().IsChainComplete(field.Hero));
    }

    [Theory]
    [InlineData(". A e H", "")]                             // its comrade stands in the way
    [InlineData(". . e H\n. . . A\n. . . B\n. . . C", "H 1 0")]
    [InlineData(". . A\n. e H\n. . B", "e 0 1")]
    public void Chains_push_or_lead_through_where_there_is_room(string drawn, string expected)
    {
        using var field = Aim(drawn);

        var moves = field.Battle.GetChainManager().GetMoves(field.Hero, [field.Enemy]);

        // Targets are numbered over 6 columns, however narrow the drawing. "H 1 0" is square 1: H
        // passes from column 3 through the enemy in column 2 to the free square behind.
        Assert.Equal(expected, string.Join(' ', moves.Select(move => $"{(move.Key == field.Hero ? 'H' : 'e')} {move.Value % 6} {move.Value / 6}")));
    }

    static SkillField Aim(string drawn, CharaCommand? command = null, bool isAwake = true)
    {
        var field = new SkillField(drawn);
        var executor = field.Has('Z') ? field['Z'] : field.Hero;
        field.Battle.Data.Chains = Patterns;
        command ??= new CharaCommand();
        // Replaces whatever effect the given command had, so a case varies only its cool time and
        // preparation.
        command.effect = [SkillField.Effect(CommandEffectType.ATTACK, 100)];
        executor.Commands.addCommand(new Character_command(command));
        foreach (var archer in "XYZ".Where(field.Has))
            field[archer].Status.atktype = AttackType.BOW;
        if (!isAwake)
            field.Use(field.Enemy, [field['A']], SkillField.Effect(CommandEffectType.SLEEP));
        field.Battle.GetMapManager().UpdateCharaPosition();
        field.Battle.GetMapManager().SetState(field.Enemy.GetPosIndex(), MapStatusData.State.CommandEffectRangeTarget);
        // Has to come last, since the command, bows, sleep, positions and target mark must all be
        // in place when chains are looked for.
        field.Battle.GetChainManager().Update(executor);
        return field;
    }
}
