/*
 * Sorts effects and commands into families, partly by ranges of CommandEffectType. The static
 * tests judge a single type; the instance tests of the same name hand them the type of the first
 * effect, so later effects have no say there. IsContainsType and the methods that return lists of
 * effects go through the whole effect list instead. Ranges take another path: the id text is split
 * into numbers, and getRange looks up the squares for one of them.
 */
namespace Game.Data.Model;

// What kind of command it is: its first effect decides.
public sealed partial class CharaCommand
{
    /// <summary>What a state does unless the skill that brings it says otherwise.</summary>
    public static readonly IReadOnlyDictionary<CommandEffectType, (int Turns, int Value)> StateDefaults =
        new Dictionary<CommandEffectType, (int, int)>
        {
            // Each pair is turns, then value: POISON lasts 3 turns with a value of 5, BLIND 2
            // turns with -50.
            [CommandEffectType.POISON] = (3, 5),
            [CommandEffectType.PALSY] = (1, 0),
            [CommandEffectType.SLEEP] = (2, 0),
            [CommandEffectType.SEAL] = (2, 0),
            [CommandEffectType.CONFUSION] = (2, 0),
            [CommandEffectType.BLIND] = (2, -50),
            [CommandEffectType.SLOW] = (2, -99),
            [CommandEffectType.BURN] = (2, 5),
            [CommandEffectType.STUN] = (2, 0),
            [CommandEffectType.REGENE] = (3, 5),
            [CommandEffectType.OVER_HEAT] = (1, 0),
            [CommandEffectType.CURE_INHIBITION] = (2, 0),
            [CommandEffectType.SHIELD] = (1, 0),
            [CommandEffectType.BARRIER] = (1, 0),
            [CommandEffectType.IMMUNITY] = (1, 0),
        };

    CommandEffectType MainType => GetMainEffect().Type;

    public static bool IsAttackEffect(CommandEffectType type) => type
        is CommandEffectType.ATTACK
        or CommandEffectType.ATTACK_FIXED
        or CommandEffectType.ATTACK_HP_RATIO
        or CommandEffectType.ATTACK_MHP_RATIO;

    /// <summary>
    /// The bounds compare by enum number, so a member placed between them joins the family without
    /// a change here. CURE_TARGET_COOLTIME is the upper bound, so a command that passes
    /// IsCureCoolTimeEffect passes IsCureEffect too.
    /// </summary>
    public static bool IsCureEffect(CommandEffectType type) =>
        type is >= CommandEffectType.CURE_TARGET_BASE and <= CommandEffectType.CURE_TARGET_COOLTIME;

    public static bool IsBuffEffect(CommandEffectType type) =>
        type is >= CommandEffectType.BUFF_ATK and <= CommandEffectType.BUFF_MOVE;

    public static bool IsDeBuffEffect(CommandEffectType type) =>
        type is >= CommandEffectType.DEBUFF_ATK and <= CommandEffectType.DEBUFF_MOVE;

    public static bool IsRegeneEffect(CommandEffectType type) => type == CommandEffectType.REGENE;

    /// <summary>Whether the effect puts its target in a bad state.</summary>
    public static bool IsStatusEffect(CommandEffectType type) => type
        is (>= CommandEffectType.POISON and <= CommandEffectType.STUN)
        or CommandEffectType.OVER_HEAT
        or CommandEffectType.CURE_INHIBITION;

    public static bool IsSpecialEffect(CommandEffectType type) => type == CommandEffectType.KNOCK_BACK;

    /// <summary>
    /// Needs at least one effect. An empty list throws here, and so do the family tests without an
    /// argument, since they read MainType.
    /// </summary>
    public Effect GetMainEffect() => effect[0];

    public bool IsAttackEffect() => IsAttackEffect(MainType);

    public bool IsCureEffect() => IsCureEffect(MainType);

    public bool IsBuffEffect() => IsBuffEffect(MainType);

    public bool IsDeBuffEffect() => IsDeBuffEffect(MainType);

    public bool IsBuffDebuffEffect() => IsBuffEffect() || IsDeBuffEffect();

    public bool IsEtcEffect() => getEffectCategory() == CommandEffectTypeCategory.ETC;

    public bool IsRegeneEffect() => IsRegeneEffect(MainType);

    public bool IsStatusEffect() => IsStatusEffect(MainType);

    public bool IsSpecialEffect() => IsSpecialEffect(MainType);

    public bool IsStatusResetEffect() => MainType == CommandEffectType.STATE_RESET;

    public bool IsCureCoolTimeEffect() => MainType == CommandEffectType.CURE_TARGET_COOLTIME;

    /// <summary>
    /// The first family that fits wins, and whatever fits none becomes ETC, so INVALID and NUM
    /// never come back.
    /// </summary>
    public CommandEffectTypeCategory getEffectCategory()
    {
        if (IsAttackEffect())
            return CommandEffectTypeCategory.ATTACK;
        if (IsCureEffect())
            return CommandEffectTypeCategory.CURE;
        return IsBuffDebuffEffect() ? CommandEffectTypeCategory.BUFF_DEBUFF : CommandEffectTypeCategory.ETC;
    }

    public bool IsContainsType(CommandEffectType type) => effect.Any(one => one.Type == type);

    public List<Effect> GetSpecialEffect() => EffectsThat(IsSpecialEffect);

    public List<Effect> GetBuffEffect() => EffectsThat(IsBuffEffect);

    public List<Effect> GetDeBuffEffect() => EffectsThat(IsDeBuffEffect);

    public List<Effect> GetStateEffect() => EffectsThat(IsStatusEffect);

    /// <summary>-1 for what is no number: a range without squares.</summary>
    public List<int> getRangeIdList() => m_command_range_id.Split('#').Select(id => int.TryParse(id, out var number) ? number : -1).ToList();

    /// <summary>
    /// The index counts the parts between the "#" signs, with the main range at 0: "12#x#7" gives
    /// 12, -1 and 7. An index past the last part throws, also when getRange asks; an unknown id
    /// there only yields an empty list.
    /// </summary>
    public int getRangeId(int index) => getRangeIdList()[index];

    /// <summary>The squares of one of the command's ranges; none if the range isn't known.</summary>
    public List<CharaCommandRange.Position> getRange(int index) =>
        [.. DataBaseManagerUtility.GetData<CharaCommandRange>(getRangeId(index))?.range ?? []];

    /// <summary>
    /// The list is new, but it holds the command's own Effect objects, so changing one of them
    /// changes the command.
    /// </summary>
    List<Effect> EffectsThat(Func<CommandEffectType, bool> match) => effect.Where(one => match(one.Type)).ToList();
}
