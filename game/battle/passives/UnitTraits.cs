/*
 * Builds tables of yes-or-no tests on one unit, so that a condition given as a number can be
 * answered by picking a test by its position. The position is the meaning: reordering, inserting
 * or dropping an entry changes which test a code reaches. Tables over a list of values come from
 * For, and States takes its order from the keys of PassiveSkill's table. The tables are built once
 * with the class, but each test reads the unit when it is called.
 */
using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>What can be asked of a single unit. Where several stand together, it is in the order of the game's codes.</summary>
static class UnitTraits
{
    public static readonly Func<Character, bool>[] Elements = For<ElementAttribute.Type>(
        element => unit => ElementOf(unit) == element,
        ElementAttribute.Type.Fire, ElementAttribute.Type.Water, ElementAttribute.Type.Tree, ElementAttribute.Type.Light, ElementAttribute.Type.Darkness);

    public static readonly Func<Character, bool>[] Sexes = For<Character_status.ESex>(
        sex => unit => unit.Status.sex == sex,
        Character_status.ESex.MAN, Character_status.ESex.WOMAN, Character_status.ESex.UNKNOWN);

    public static readonly Func<Character, bool>[] Weapons = For<AttackType>(
        weapon => unit => unit.Status.atktype == weapon,
        AttackType.SWORD, AttackType.SPEAR, AttackType.AX, AttackType.FIST, AttackType.BOW, AttackType.GUN, AttackType.WAND, AttackType.BOOK);

    /// <summary>From 5 to 90 percent, and whole.</summary>
    public static readonly Func<Character, bool>[] Health =
    [
        .. For<float>(share => unit => HpRate(unit) <= share, 0.05f, 0.1f, 0.15f, 0.2f, 0.25f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f, 0.8f, 0.9f),
        unit => unit.Status.hp == unit.Status.maxHp,
    ];

    /// <summary>A buff, a debuff, no bad state, a bad state.</summary>
    public static readonly Func<Character, bool>[] AnyState = [HasBuff, HasDebuff, unit => !HasBadState(unit), HasBadState];

    /// <summary>
    /// The second test negates the first, so exactly one of the two holds for a unit.
    /// </summary>
    public static readonly Func<Character, bool>[] DebuffOrBadState = [HasDebuffOrBadState, unit => !HasDebuffOrBadState(unit)];

    /// <summary>
    /// These two are independent: a unit with both a buff and a debuff fails both, one with neither
    /// passes both.
    /// </summary>
    public static readonly Func<Character, bool>[] NoBuffOrDebuff = [unit => !HasBuff(unit), unit => !HasDebuff(unit)];

    public static readonly Func<Character, bool>[] Boss = [IsBoss, unit => !IsBoss(unit)];

    public static readonly Func<Character, bool>[] Flight = [Flies, unit => !Flies(unit)];

    /// <summary>From poison to the barrier, then from the healing state to slower movement.</summary>
    public static readonly Func<Character, bool>[] States = For<Group.Id>(
        state => unit => unit.State.HasState(state),
        [.. PassiveSkill.StateGroupByEffectStatusTable.OrderBy(row => row.Key).Select(row => row.Value)]);

    /// <summary>
    /// The Health tests compare this share with upper limits, so they overlap: at 0.1 the tests
    /// from 10 to 90 percent hold, but not the one for 5.
    /// </summary>
    public static float HpRate(Character unit) => LongValueStatus.CalcRate(unit.Status.hp, unit.Status.maxHp);

    /// <summary>
    /// A unit without an attribute counts as Normal, which Elements has no test for, so it fails
    /// all five.
    /// </summary>
    public static ElementAttribute.Type ElementOf(Character unit) => unit.Status.attribute?.GetElementAttributeType() ?? ElementAttribute.Type.Normal;

    public static bool IsBoss(Character unit) => unit.Status.isBoss != 0;

    public static bool Flies(Character unit) => unit.Status.isFlying;

    static bool HasBuff(Character unit) => unit.State.HasBuff();

    static bool HasDebuff(Character unit) => unit.State.HasDebuff();

    static bool HasBadState(Character unit) => unit.State.HasBadStatus();

    static bool HasDebuffOrBadState(Character unit) => HasDebuff(unit) || HasBadState(unit);

    /// <summary>
    /// Keeps the order of the values: the test at index 2 of Elements is the one for Tree.
    /// </summary>
    static Func<Character, bool>[] For<T>(Func<T, Func<Character, bool>> test, params T[] values) => Array.ConvertAll(values, value => test(value));
}
