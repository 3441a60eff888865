/*
 * Checks PassiveConditions on one small battlefield by asking, for each code of an enum, whether
 * it holds, and comparing the complete list with the expected one. The constructor sets the scene,
 * and xUnit makes a new instance for each test, so every test gets it afresh and Dispose ends it.
 * The tests hand their checks to AssertHolding, which does the comparing. A change to the scene
 * can alter several expected lists at once.
 */
using Game.Battle;
using static Game.Data.Character_status.ESex;
using static Game.Data.Model.PassiveSkill;

namespace Tests.Battles;

/// <summary>Each case is a scene, and all the codes that hold in it.</summary>
public sealed class PassiveConditionTests : IDisposable
{
    /// <summary>
    /// Capitals are the owner's side, small letters the enemies. H has C, a and b beside him, while
    /// D stands two columns and one row away, so D counts for the EXISTS codes but not for the
    /// ADJACENT ones.
    /// </summary>
    readonly SkillField field = new("""
        . a . .
        b H C .
        . . . D
        """);

    public PassiveConditionTests()
    {
        Describe(field['H'], MAN, ElementAttribute.Type.Fire, AttackType.SWORD);
        Describe(field['C'], WOMAN, ElementAttribute.Type.Water, AttackType.BOOK);
        Describe(field['D'], MAN, ElementAttribute.Type.Light, AttackType.GUN);
        Describe(field['a'], UNKNOWN, ElementAttribute.Type.Tree, AttackType.BOW);
        Describe(field['b'], MAN, ElementAttribute.Type.Normal, AttackType.AX);
        field['a'].Status.isFlying = true;
        field['b'].Status.isBoss = 1;
        // 420 HP meet the limits from 50 to 90 percent and, with the 45 percent that the owner's
        // test passes, the dynamic one too.
        field['H'].Status.hp = 420;
        field['H'].Status.spd = 90;
        field.Use(field['a'], [field['H']], SkillField.Effect(CommandEffectType.BARRIER, 1), SkillField.Effect(CommandEffectType.REGENE, 1));
        field.Use(field['H'], [field['b']], SkillField.Effect(CommandEffectType.POISON, 1), SkillField.Effect(CommandEffectType.DEBUFF_SPD, 1));
    }

    public void Dispose() => field.Dispose();

    /// <summary>
    /// The owner doesn't count among his own allies: H is of Fire, yet NOT_EXISTS_FIRE_IN_ALLIES
    /// holds. ALLY_COUNT_BETTER comes from three units (H, C, D) against two.
    /// </summary>
    [Fact]
    public void Conditions_on_the_owner_hold_where_they_should() => AssertHolding<EStatusSelf>(
        """
        DEFAULT ANY_POSITIVE NOT_ABNORMAL SPD_WORSE ADJACENT ADJACENT_MULTI_ENEMY
        HP_LESS_EQUAL_50 HP_LESS_EQUAL_60 HP_LESS_EQUAL_70 HP_LESS_EQUAL_80 HP_LESS_EQUAL_90 BUFF_BARRIER
        ADJUCENT_ENEMY_MORE_THAN_ONE HP_LESS_EQUAL_DYNAMIC ALLY_COUNT_BETTER
        ADJACENT_WATER_ALLY ADJACENT_TREE_ENEMY ADJACENT_WATER_CHARACTER ADJACENT_TREE_CHARACTER
        ADJACENT_WOMAN_ALLY ADJACENT_MAN_ENEMY ADJACENT_UNKNOWN_ENEMY ADJACENT_MAN_CHARACTER ADJACENT_WOMAN_CHARACTER ADJACENT_UNKNOWN_CHARACTER
        ADJACENT_FLY_ENEMY ADJACENT_FLY_CHARACTER
        ADJACENT_BOOK_ALLY ADJACENT_AX_ENEMY ADJACENT_BOW_ENEMY ADJACENT_AX_CHARACTER ADJACENT_BOW_CHARACTER ADJACENT_BOOK_CHARACTER
        EXISTS_ALLIES EXISTS_MAN_IN_ALLIES EXISTS_WOMAN_IN_ALLIES EXISTS_WATER_IN_ALLIES EXISTS_LIGHT_IN_ALLIES
        EXISTS_MAN_IN_ENEMIES EXISTS_BOSS_IN_ENEMIES EXISTS_TREE_IN_ENEMIES
        NOT_EXISTS_FIRE_IN_ALLIES NOT_EXISTS_TREE_IN_ALLIES NOT_EXISTS_DARKNESS_IN_ALLIES
        NOT_EXISTS_WOMAN_IN_ENEMIES NOT_EXISTS_FIRE_IN_ENEMIES NOT_EXISTS_WATER_IN_ENEMIES NOT_EXISTS_LIGHT_IN_ENEMIES NOT_EXISTS_DARKNESS_IN_ENEMIES
        NOT_NEGATIVE NOT_NEGATIVE_OR_ABNORMAL BUFF_AUTOHEAL
        """,
        status => PassiveConditions.CheckOwner(status, field['H'], field['b'], percent: 45));

    [Fact]
    public void Conditions_on_the_opponent_hold_where_they_should() => AssertHolding<EStatusOpponent>(
        "DEFAULT ANY_NEGATIVE ANY_ABNORMAL SEX_SAME ELEMENT_NORMAL SEX_MAN BOSS NOT_FLY HP_EQUAL_100 DEBUFF_POISON EQUIP_AX",
        status => PassiveConditions.CheckOpponentStatus(field['H'], field['b'], status));

    [Fact]
    public void Conditions_on_a_target_hold_where_they_should()
    {
        AssertHolding<EEffectStatus>(
            "DEFAULT ANY_NEGATIVE ANY_ABNORMAL HP_RATIO_EQUAL_100 ANY_NEGATIVE_OR_ABNORMAL POISON DEBUFF_SPD NOT_POSITIVE",
            status => PassiveConditions.CheckStatus(status, field['b']));
        AssertHolding<EEffectAttribute>(
            "DEFAULT ELEMENT_TREE SEX_UNKNOWN NOT_BOSS FLY EQUIP_BOW",
            kind => PassiveConditions.CheckAttribute(kind, field['a']));
    }

    [Fact]
    public void Reach_and_side_are_seen_from_the_owner()
    {
        // A square goes by the larger distance, here 2 columns, and a diamond by the sum, 2 + 1 =
        // 3. So D is within SQUARE_2 but needs DIAMOND_3.
        AssertHolding<EEffectRange>(
            "DEFAULT SQUARE_2 SQUARE_3 RANGE_ALL DIAMOND_3",
            range => PassiveConditions.CheckRange(field['H'], range, field['D']));
        AssertHolding<EEffectGroup>(
            "ALLY_OTHER ALLY ONE_ALLY_OTHER_SELF ONE_ALLY_OTHER_SELF_MIN_HP_RATE ALLY_ANOTHER_SEX",
            side => PassiveConditions.CheckFaction(side, field['H'], field['C']));
        AssertHolding<EEffectGroup>("ENEMY", side => PassiveConditions.CheckFaction(side, field['H'], field['a']));
        // For the owner himself only ALLY holds. CheckFaction doesn't say yes to SELF, not even
        // here.
        AssertHolding<EEffectGroup>("ALLY", side => PassiveConditions.CheckFaction(side, field['H'], field['H']));
    }

    /// <summary>
    /// Enum.GetValues goes by numeric value, so the expected names have to stand in that order. A
    /// code that holds without being named fails the test just like a named one that doesn't hold.
    /// Splitting at null means at white space, which lets a list run over several lines.
    /// </summary>
    static void AssertHolding<T>(string expected, Func<T, bool> holds) where T : struct, Enum => Assert.Equal(
        expected.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries),
        Enum.GetValues<T>().Where(holds).Select(code => $"{code}"));

    static void Describe(Character unit, Character_status.ESex sex, ElementAttribute.Type element, AttackType weapon) =>
        (unit.Status.sex, unit.Status.attribute, unit.Status.atktype) = (sex, ElementAttribute.Create(element), weapon);
}
