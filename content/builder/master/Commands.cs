/*
 * Turns the source of one command into a CharaCommand row. The effects are read first, because the
 * levels, the side that the range's picture shows and the icon all follow from them; the range
 * comes after. A row that lacks effects or a known range is returned to the caller without being
 * added to the tables. Several choices compare effect types as numbers between two ends, so they
 * rest on the order in which CommandEffectType declares its members.
 */
using System.Text.RegularExpressions;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Active commands, as they stand with the unit that has them.</summary>
sealed partial class Commands(Tables tables, Ranges ranges)
{
    const int Levels = 10;

    /// <summary>What a level adds, in words, by the effect that grows.</summary>
    static readonly (CommandEffectType From, CommandEffectType To, string Gain)[] Gains =
    [
        (CommandEffectType.ATTACK, CommandEffectType.ATTACK, "傷害+{0}%"),
        (CommandEffectType.POISON, CommandEffectType.STUN, "成功率+{0}%"),
        (CommandEffectType.REGENE, CommandEffectType.REGENE, "回復量+{0}%"),
        (CommandEffectType.SHIELD, CommandEffectType.SHIELD, "護盾+{0}"),
        (CommandEffectType.BUFF_ATK, CommandEffectType.BUFF_MOVE, "效果+{0}%"),
        (CommandEffectType.CURE_TARGET_BASE, CommandEffectType.CURE_EXECUTOR_BASE_PLUS_DEF, "回復量+{0}%"),
    ];

    /// <param name="index">The place among the unit's commands; 0 is the normal attack.</param>
    /// <param name="look">The number of the picture of the weapon, or of the element for a skill.</param>
    public CharaCommand Read(Node source, int id, int phylon, int index, int look)
    {
        var command = Row.Fill(new CharaCommand
        {
            id = id,
            phylon = phylon,
            index_no = index,
            distance = 1,
            lv_max = Levels,
            hit_num = 1,
        }, source, "range", "effects", "gain", "levels");

        command.effect = [.. source.List("effects").Select(Effect)];
        if (command.effect.Count == 0)
            source.Wrong("a command needs effects", 0);
        else
            AddLevels(command, source);
        command.description = Placeholder().Replace(command.description, match => Number(match, source));

        // Without a range of its own a command takes the first one in the table, so the ranges
        // must have been read before any command.
        var reach = source.Find("range") is { } name ? ranges.Find(name) : tables.All<CharaCommandRange>().First();
        if (reach == null || command.effect.Count == 0)
            return command;
        command.m_command_range_id = reach.GetKey();
        // Turning matters only for a command that reaches away from its user and covers more than
        // one square.
        command.rotetion_flg = command.distance > 0 && reach.range.Count > 1 ? 1 : 0;
        // The first effect speaks for the whole command here and in the icon, so the order of
        // effects in the source matters.
        var isForAllies = command.effect[0].Target != CommandEffectTarget.TEKI;
        command.m_command_range_ui_id = ranges.Picture(reach, command.distance, isForAllies, source);
        // An icon that is already set stays; 0 means that there is none yet.
        if (command.icon_pic_id == 0)
            command.icon_pic_id = Icon(command.effect[0].Type, index, look);
        return tables.Add(command, source);
    }

    // "ATTACK: 150" comes first; what it adds to that may follow.
    static CharaCommand.Effect Effect(Node source)
    {
        // The first entry gives both type and number, so it can't change places with target, per
        // or turn. A node without entries stands for both itself.
        var (name, value) = source.Entries.FirstOrDefault((source, source));
        source.AllowOnly("an effect", name.Text, "target", "per", "turn");
        var type = Row.Code<CommandEffectType>(name);
        var target = source.Find("target") is { } side ? Row.Code<CommandEffectTarget>(side) : Side(type);
        return CharaCommand.Effect.Create(type, target, source.Get("per", 100), source.Get("turn", DefaultTurns(type)), value.Number);
    }

    /// <summary>
    /// Whom an effect is for when the source names no target: help goes to MIKATA, and whatever
    /// isn't listed goes to TEKI. A new helping effect needs an arm here, or it lands on the other
    /// side.
    /// </summary>
    static CommandEffectTarget Side(CommandEffectType type) => type switch
    {
        CommandEffectType.STATE_RESET or CommandEffectType.DEBUFF_RESET => CommandEffectTarget.MIKATA,
        CommandEffectType.REGENE or CommandEffectType.SHIELD or CommandEffectType.BARRIER
            or CommandEffectType.IMMUNITY => CommandEffectTarget.MIKATA,
        >= CommandEffectType.BUFF_ATK and <= CommandEffectType.BUFF_MOVE => CommandEffectTarget.MIKATA,
        >= CommandEffectType.CURE_TARGET_BASE and <= CommandEffectType.CURE_TARGET_COOLTIME => CommandEffectTarget.MIKATA,
        _ => CommandEffectTarget.TEKI,
    };

    /// <summary>
    /// How long an effect lasts when the source gives no turn. The arms are tried from the top, so
    /// an effect named singly keeps its number even if a range below takes it in. What isn't
    /// listed, such as ATTACK, gets 0.
    /// </summary>
    static int DefaultTurns(CommandEffectType type) => type switch
    {
        CommandEffectType.PALSY or CommandEffectType.STUN => 1,
        CommandEffectType.POISON or CommandEffectType.REGENE => 3,
        >= CommandEffectType.SLEEP and <= CommandEffectType.IMMUNITY => 2,
        >= CommandEffectType.BUFF_ATK and <= CommandEffectType.DEBUFF_MOVE => 3,
        _ => 0,
    };

    /// <summary>The first effect with a number that can grow does so. Without one there is nothing to learn.</summary>
    static void AddLevels(CharaCommand command, Node source)
    {
        // A chance of 100 percent can't grow, so it is passed over: after POISON with per 100, a
        // later ATTACK is the one that grows.
        var grown = command.effect.Find(effect => WordsFor(effect) != null && NumberOf(effect) > 0 && !(IsChance(effect) && effect.per >= 100));
        if (grown == null)
        {
            command.lv_max = 1;
            return;
        }
        // Unless the source says otherwise, a level adds a twelfth of the number, but at least 1:
        // 150 gives 12, a chance of 40 gives 3, and 5 gives 1.
        var gain = source.Get("gain", Math.Max(NumberOf(grown) / 12, 1));
        // Level 1 is the command as it stands, so the entries begin at 2.
        for (var level = 2; level <= command.lv_max; level++)
        {
            // Every fifth level of a skill also makes it ready a turn sooner.
            var sooner = command.cool_time > 1 && level % 5 == 0;
            // The gain goes into the field that NumberOf reads for this effect, and the other one
            // stays 0; otherwise a poison would grow in value and not in chance.
            command.effect_lv.Add(new CharaCommand.EffectLv
            {
                lv = level,
                Type = grown.Type,
                Target = grown.Target,
                per = IsChance(grown) ? gain : 0,
                value = IsChance(grown) ? 0 : gain,
                cool_time = sooner ? -1 : 0,
            });
            // The effect was chosen for having words, so WordsFor isn't null here. An attack with
            // a gain of 12 reads "傷害+12%", with the cooldown's part behind it at levels 5 and 10.
            var text = string.Format(WordsFor(grown)!, gain) + (sooner ? "、冷卻-1" : "");
            command.effect_lv_str.Add(new EffectText { lv = level.ToString(), str = text });
        }
    }

    /// <summary>
    /// Null if no row of Gains covers the type, since the default row has no text; AddLevels takes
    /// that as "can't grow".
    /// </summary>
    static string? WordsFor(CharaCommand.Effect effect) => Gains.FirstOrDefault(row => effect.Type >= row.From && effect.Type <= row.To).Gain;

    static int NumberOf(CharaCommand.Effect effect) => IsChance(effect) ? effect.per : effect.value;

    /// <summary>
    /// For these effects per is what counts and grows; for all others it is value.
    /// </summary>
    static bool IsChance(CharaCommand.Effect effect) => effect.Type is >= CommandEffectType.POISON and <= CommandEffectType.STUN;

    /// <summary>Pictures for commands that have none of their own: 1 to 8 weapons, 11 to 15 elements, from 21 on help and harm.</summary>
    static int Icon(CommandEffectType type, int index, int look) => type switch
    {
        CommandEffectType.ATTACK => index == 0 ? look : 10 + look,
        >= CommandEffectType.CURE_TARGET_BASE and <= CommandEffectType.CURE_TARGET_COOLTIME or CommandEffectType.REGENE => 21,
        CommandEffectType.SHIELD or CommandEffectType.BARRIER or CommandEffectType.IMMUNITY => 23,
        >= CommandEffectType.BUFF_ATK and <= CommandEffectType.BUFF_MOVE => 24,
        CommandEffectType.POISON => 26,
        CommandEffectType.SLEEP => 27,
        CommandEffectType.PALSY or CommandEffectType.STUN => 28,
        _ => 29,
    };

    // The game knows the numbers in a description by the effect's code: [value:ATTACK] is [value0] there.
    static string Number(Match placeholder, Node source) =>
        Enum.TryParse<CommandEffectType>(placeholder.Groups[2].Value, out var type)
            ? $"[{placeholder.Groups[1].Value}{(int)type}]"
            : source.Wrong($"{placeholder.Value}: there is no such effect", "");

    /// <summary>
    /// The first group is kept as it stands; the second must be the exact name of an effect,
    /// capitals included. Brackets with another word before the colon aren't matched and stay in
    /// the text.
    /// </summary>
    [GeneratedRegex(@"\[(value|per|turn):(\w+)\]")]
    private static partial Regex Placeholder();
}
