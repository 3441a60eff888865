/*
 * Maps the condition codes of passive skills to tests on units, and offers the checks that look
 * them up. Table builds the dictionaries for opponents, targets and kinds by laying arrays of
 * tests over successive enum codes, so both orders must match; Ranges and Sides are written out
 * entry by entry. A code without an entry lets every unit pass, except in CheckFaction, which then
 * accepts nobody. CheckRange and AreAdjacent also serve the conditions on the owner.
 */
using static Game.Battle.UnitTraits;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>What the codes of passive skills ask of units. A code that stands in no table asks for nothing.</summary>
static partial class PassiveConditions
{
    /// <summary>
    /// Holds tests on the opponent alone. SEX_SAME needs both units, so CheckOpponentStatus handles
    /// it before looking here.
    /// </summary>
    static readonly Dictionary<EStatusOpponent, Func<Character, bool>> OpponentTests = Table<EStatusOpponent>(
        (EStatusOpponent.ANY_POSITIVE, AnyState),
        (EStatusOpponent.ELEMENT_FIRE, UnitTraits.Elements),
        (EStatusOpponent.ELEMENT_NORMAL, [unit => ElementOf(unit) == ElementAttribute.Type.Normal]),
        (EStatusOpponent.SEX_MAN, Sexes),
        (EStatusOpponent.BOSS, Boss),
        (EStatusOpponent.FLY, Flight),
        (EStatusOpponent.HP_LESS_EQUAL_5, Health),
        (EStatusOpponent.DEBUFF_POISON, States[..12]),
        (EStatusOpponent.EQUIP_SWORD, Weapons));

    /// <summary>
    /// The POISON row takes the whole of States, while the opponent's row stops after the first 12.
    /// </summary>
    static readonly Dictionary<EEffectStatus, Func<Character, bool>> TargetTests = Table<EEffectStatus>(
        (EEffectStatus.ANY_POSITIVE, AnyState),
        (EEffectStatus.HP_RATIO_LEQ_5, Health),
        (EEffectStatus.ANY_NEGATIVE_OR_ABNORMAL, DebuffOrBadState),
        (EEffectStatus.POISON, States),
        (EEffectStatus.NOT_POSITIVE, NoBuffOrDebuff));

    static readonly Dictionary<EEffectAttribute, Func<Character, bool>> KindTests = Table<EEffectAttribute>(
        (EEffectAttribute.ELEMENT_FIRE, UnitTraits.Elements),
        (EEffectAttribute.ELEMENT_VOID, [unit => ElementOf(unit) == ElementAttribute.Type.Normal]),
        (EEffectAttribute.SEX_MAN, Sexes),
        (EEffectAttribute.BOSS, Boss),
        (EEffectAttribute.FLY, Flight),
        (EEffectAttribute.EQUIP_SWORD, Weapons));

    /// <summary>
    /// The arguments are absolute distances along each axis. Squares reach diagonally and diamonds
    /// count steps: an offset of 2 and 1 is inside SQUARE_2 but outside DIAMOND_2, as 2 + 1 = 3. A
    /// unit's own place lies within all of them.
    /// </summary>
    static readonly Dictionary<EEffectRange, Func<int, int, bool>> Ranges = new()
    {
        [EEffectRange.SQUARE_1] = (x, y) => Math.Max(x, y) <= 1,
        [EEffectRange.SQUARE_2] = (x, y) => Math.Max(x, y) <= 2,
        [EEffectRange.SQUARE_3] = (x, y) => Math.Max(x, y) <= 3,
        [EEffectRange.DIAMOND_1] = (x, y) => x + y <= 1,
        [EEffectRange.DIAMOND_2] = (x, y) => x + y <= 2,
        [EEffectRange.DIAMOND_3] = (x, y) => x + y <= 3,
    };

    /// <summary>
    /// The codes for one ally only say who is eligible; picking the one, by HP rate or otherwise,
    /// is not done here. ALLY_ANOTHER_SEX needs a man and a woman, so a unit of any other sex
    /// matches nobody.
    /// </summary>
    static readonly Dictionary<EEffectGroup, Func<Character, Character, bool>> Sides = new()
    {
        [EEffectGroup.ALLY] = IsAlly,
        [EEffectGroup.ALLY_OTHER] = IsOtherAlly,
        [EEffectGroup.ONE_ALLY_OTHER_SELF] = IsOtherAlly,
        [EEffectGroup.ONE_ALLY_OTHER_SELF_MIN_HP_RATE] = IsOtherAlly,
        [EEffectGroup.ALLY_ANOTHER_SEX] = (owner, unit) => IsAlly(owner, unit) && (owner.Status.sex, unit.Status.sex)
            is (Character_status.ESex.MAN, Character_status.ESex.WOMAN) or (Character_status.ESex.WOMAN, Character_status.ESex.MAN),
        [EEffectGroup.ENEMY] = (owner, unit) => !IsAlly(owner, unit),
    };

    public static bool CheckOpponentStatus(Character owner, Character opponent, EStatusOpponent status) => status == EStatusOpponent.SEX_SAME
        ? owner.Status.sex == opponent.Status.sex
        : !OpponentTests.TryGetValue(status, out var test) || test(opponent);

    public static bool CheckStatus(EEffectStatus status, Character unit) => !TargetTests.TryGetValue(status, out var test) || test(unit);

    public static bool CheckAttribute(EEffectAttribute kind, Character unit) => !KindTests.TryGetValue(kind, out var test) || test(unit);

    /// <summary>
    /// A code without an entry matches nobody, so a new side must be added to Sides before it can
    /// reach anyone.
    /// </summary>
    public static bool CheckFaction(EEffectGroup side, Character owner, Character unit) => Sides.TryGetValue(side, out var test) && test(owner, unit);

    public static bool CheckRange(Character owner, EEffectRange range, Character unit)
    {
        // The difference may be negative on either axis, hence the absolute values below.
        var offset = owner.GetPosPoint() - unit.GetPosPoint();
        return !Ranges.TryGetValue(range, out var test) || test(Math.Abs(offset.x), Math.Abs(offset.y));
    }

    /// <summary>Side by side, or one above the other.</summary>
    public static bool AreAdjacent(Character one, Character other) =>
        one.GetPosIndex() != other.GetPosIndex() && CheckRange(one, EEffectRange.DIAMOND_1, other);

    /// <summary>Each row gives its tests to a code and to those after it.</summary>
    static Dictionary<T, Func<Character, bool>> Table<T>(params (T First, Func<Character, bool>[] Tests)[] rows) where T : struct, Enum
    {
        // Enum.GetValues sorts by numeric value, so the numbers of the members decide which codes
        // follow, not their order in the source.
        var codes = Enum.GetValues<T>();
        // Zip stops at the shorter sequence: a row ends with its tests, and tests beyond the last
        // code are dropped silently. If two rows cover the same code, ToDictionary throws while
        // the class is being initialised, which makes all of its checks unusable.
        return rows.SelectMany(row => codes.Skip(Array.IndexOf(codes, row.First)).Zip(row.Tests)).ToDictionary();
    }
}
