/*
 * Reads the game's own passive skills from the built content and checks them as data. One test
 * plays each effect in a row of moments until it acts in one of them, and reports those that never
 * do; the other looks only at release timings. Acts does the playing: it builds a battlefield,
 * teaches the hero the effect, prepares and executes the queues, and compares the text that
 * Describe makes before and after.
 */
using Game.Battle;
using static Game.Data.Model.PassiveSkill;
using Item = Game.Data.Model.PassiveSkill.Item;

namespace Tests.Battles;

/// <summary>The passive skills that units and equipment of this game have.</summary>
public sealed class PassiveDataTests
{
    /// <summary>
    /// Read once and shared by both tests. Each test calls Expand itself before it looks at the
    /// effects, as it can't count on the other having run first.
    /// </summary>
    static readonly List<PassiveSkill> Skills =
        RecordJson.Read<MasterRows<PassiveSkill>>(File.ReadAllText(Path.Combine(BuiltContent.Folder, "master/data5.json"))).master;

    /// <summary>
    /// Moments in which skills act: who stands where, the owner's HP, and the enemy's element. On a special day it is a slow boss in the air,
    /// with blessings and all kinds of ills, and the owner has ills, too.
    /// </summary>
    static readonly (string Field, long Hp, ElementAttribute.Type Element, bool IsSpecial)[] Moments =
    [
        ("A H e", 1000, ElementAttribute.Type.Darkness, false),
        ("A H e", 400, ElementAttribute.Type.Darkness, false),
        ("A H e", 10, ElementAttribute.Type.Darkness, false),
        ("A H e", 1000, ElementAttribute.Type.Fire, true),
        ("A H e\n. f .", 1000, ElementAttribute.Type.Water, false),
        ("A H . . e", 1000, ElementAttribute.Type.Tree, false),
        ("A H e", 1000, ElementAttribute.Type.Light, false),
    ];

    [Fact]
    public void Every_skill_of_the_game_does_something()
    {
        Skills.ForEach(skill => skill.Expand());

        // An effect is idle only if it acts in none of the moments. All idle ones are gathered
        // first, so that a failure names every one of them with its skill, type and timing.
        var idle = Skills.SelectMany(skill => skill.effects.Select(effect => (skill.name, effect)))
            .Where(one => !Moments.Any(moment => Acts(one.effect, moment)))
            .Select(one => $"{one.name}: {one.effect.effectType} at {one.effect.executeTiming}");

        Assert.True(!idle.Any(), string.Join('\n', idle));
    }

    /// <summary>What counts its turns goes on, whatever has become of its condition.</summary>
    [Fact]
    public void What_holds_under_a_condition_ends_with_it()
    {
        Skills.ForEach(skill => skill.Expand());

        // The tuples differ as soon as one of the two release timings isn't DEFAULT, so an ALWAYS
        // effect may have neither.
        Assert.DoesNotContain(Skills, skill => skill.effects.Exists(effect =>
            effect.executeTiming == EExecuteTiming.ALWAYS && (effect.releaseTiming1, effect.releaseTiming2) != (EReleaseTiming.DEFAULT, EReleaseTiming.DEFAULT)));
    }

    /// <summary>The owner, a woman beside a man, and the enemy strike each other.</summary>
    static bool Acts(Item effect, (string Field, long Hp, ElementAttribute.Type Element, bool IsSpecial) moment)
    {
        // Each moment gets its own battlefield, so nothing that one effect leaves behind can make
        // another seem to act.
        using var field = new SkillField(moment.Field);
        var (hero, enemy, queues) = (field.Hero, field.Enemy, field.Battle.Passives);
        if (moment.IsSpecial)
            MakeSpecial(field);
        else
            field.Use(SkillField.Effect(CommandEffectType.POISON, 5));
        (hero.Status.sex, field['A'].Status.sex) = (Character_status.ESex.WOMAN, Character_status.ESex.MAN);
        // The enemy gets at most 400 HP: 1000 in the moment becomes 400, and 10 stays 10. The
        // comrade has 400 in every moment.
        enemy.Status.attribute = ElementAttribute.Create(moment.Element);
        (hero.Status.hp, enemy.Status.hp, field['A'].Status.hp) = (moment.Hp, Math.Min(moment.Hp, 400), 400);
        // Three commands with a cool time of 3 are set to 2 below, so that a change of cool time
        // shows in Describe whether it goes up or down.
        foreach (var _ in Enumerable.Range(0, 3))
            hero.Commands.addCommand(new Character_command(new CharaCommand { cool_time = 3, effect = [SkillField.Effect(CommandEffectType.ATTACK, 100), SkillField.Effect(CommandEffectType.POISON, 5)] }));
        hero.Commands.getCommandList().ForEach(command => command.setCoolTime(2));
        // Every level gets 100 percent, so chance doesn't decide whether the effect fires. The
        // copies made by "with" and ConvertAll leave the shared skills as they are.
        hero.Teach(effect with { levelDependParams = effect.levelDependParams.ConvertAll(level => level with { m_percent = 100 }) });
        // Taken after the teaching, so that only what the queues do later counts as a change.
        var before = Describe(field);

        // For timings on the receiving side the enemy strikes the hero; for all others the hero
        // would strike the enemy.
        var isAnswer = IsReceiveTypeTbl[effect.executeTiming];
        var strike = Request.Create(isAnswer ? enemy : hero, [isAnswer ? hero : enemy], hero.Commands.getCommand()!);
        var isAttack = isAnswer || effect.executeTiming is EExecuteTiming.ATTACK_BEFORE or EExecuteTiming.ATTACK_AFTER;
        // ATTACK_BEFORE and DAMAGE_BEFORE come before the blow, so for them the strike isn't
        // simulated and its result is passed on as Request.Create left it.
        if (isAttack && effect.executeTiming is not (EExecuteTiming.ATTACK_BEFORE or EExecuteTiming.DAMAGE_BEFORE))
            Simulator.Run([strike]);
        queues.Prepare(hero, effect.executeTiming, isAttack || effect.executeTiming == EExecuteTiming.KILL_ENEMY ? enemy : null, isAttack ? strike.Result : null);
        // An effect that the queues don't carry out themselves changes nothing in Describe, so
        // having been queued is enough to count as acting.
        if (Enum.GetValues<EEffectType>().Any(type => queues.Count(type) > 0 && !IsCarriedOutByTheQueues(type)))
            return true;
        // Lasting effects go into the sums here; the call of Execute below deals with the types
        // listed for the moment.
        queues.Accumulate();

        // An effect that the list of its moment doesn't name would act in somebody else's turn.
        queues.Execute(effect.executeTiming switch
        {
            EExecuteTiming.WAVE_START or EExecuteTiming.TURN_START => EEffectTypeListAtTurnStart,
            EExecuteTiming.TURN_END or EExecuteTiming.KILL_ENEMY => EEffectTypeListAtTurnEnd,
            _ => EEffectTypeListAtCommandEnd,
        });
        return Describe(field) != before;
    }

    static void MakeSpecial(SkillField field)
    {
        (field.Enemy.Status.isBoss, field.Enemy.Status.isFlying, field.Enemy.Status.spd) = (1, true, 50);
        field.Use(field.Enemy, [field.Enemy], SkillField.Effect(CommandEffectType.BUFF_ATK, 20, CommandEffectTarget.MIKATA));
        field.Use(field.Enemy, [field.Hero], SkillField.Effect(CommandEffectType.SLOW, 99));
        // The hero lays these on the enemy one by one, which gives effects that ask for a certain
        // ill something to find.
        foreach (var ill in (CommandEffectType[])[CommandEffectType.SLEEP, CommandEffectType.CONFUSION, CommandEffectType.SLOW, CommandEffectType.BURN, CommandEffectType.DEBUFF_SPD])
            field.Use(SkillField.Effect(ill, 20));
    }

    // The others are taken by whoever lets units strike back, rise again or burst.
    static bool IsCarriedOutByTheQueues(EEffectType type) => EEffectTypeArrayAccumulation.Contains(type)
        || EEffectTypeListAtTurnStart.Contains(type) || EEffectTypeListAtCommandEnd.Contains(type);

    /// <summary>
    /// One line for each unit, with its HP, wait, cool times, states and passive sums, those
    /// against the enemy included. A change that isn't written here goes unnoticed by Acts, so a
    /// new kind of effect may need a new entry.
    /// </summary>
    static string Describe(SkillField field) => string.Join('\n', field.Battle.GetCharaManager().GetAll().Select(unit => string.Join(' ',
        [
            unit.Status.hp, unit.Status.wait.Get(), unit.EffectDamages.Count, field.Battle.Passives.ContinueTurnFlag,
            .. unit.Commands.getCommandList().Select(command => command.getCoolTime()),
            .. unit.State.GetController().SelectAll().Select(state => state.GetGroup()),
            .. Enum.GetValues<PassiveEffect.Sum>().Select(sum => unit.PassiveEffect[sum] + (unit.GetPassiveEffect(field.Enemy)?[sum] ?? 0)),
        ])));
}
