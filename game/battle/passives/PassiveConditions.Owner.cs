/*
 * Decides whether the owner of a passive skill meets the skill's condition on itself. CheckOwner
 * answers directly the codes that need a second unit or the skill's percentage, and leaves the
 * others to OwnerTests, whose tests take the owner alone. Neighbours, InBattle and Not build many
 * of those tests by turning a question about one unit into one about the units around the owner.
 * Unlike the opponent and target checks, a code that is neither handled directly nor in the table
 * fails here. GoesOn asks the same question again for effects already laid on a unit, so a change
 * here also affects how long they last.
 */
using static Game.Battle.UnitTraits;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

// What the owner of a passive skill must be like, and who must stand around it.
static partial class PassiveConditions
{
    /// <summary>
    /// A row names only its first code; its further tests go to the codes that follow in the enum.
    /// ADJUCENT_ENEMY_MORE_THAN_ONE thus asks for more than 1 enemy, the next code for more than 2
    /// and the one after for more than 3. Inserting or moving an enum member shifts these meanings
    /// without a compile error. States is split at 12 because its two parts begin at different
    /// codes. In the NOT_EXISTS_ALLIES row the owner counts as its own ally, so a count of 1 means
    /// that it is alone.
    /// </summary>
    static readonly Dictionary<EStatusSelf, Func<Character, bool>> OwnerTests = Table<EStatusSelf>(
        (EStatusSelf.ANY_POSITIVE, AnyState),
        (EStatusSelf.HP_LESS_EQUAL_5, Health),
        (EStatusSelf.DEBUFF_POISON, States[..12]),
        (EStatusSelf.ADJACENT_MULTI_ENEMY, [owner => CountNeighbours(owner, IsEnemy) > 1]),
        (EStatusSelf.ADJUCENT_ENEMY_MORE_THAN_ONE, [
            owner => CountNeighbours(owner, IsEnemy) > 1,
            owner => CountNeighbours(owner, IsEnemy) > 2,
            owner => CountNeighbours(owner, IsEnemy) > 3]),
        (EStatusSelf.ALLY_COUNT_BETTER, [owner => CompareSides(owner) > 0, owner => CompareSides(owner) < 0]),
        (EStatusSelf.ADJACENT_FIRE_ALLY, [.. Neighbours(IsAlly, UnitTraits.Elements), .. Neighbours(IsEnemy, UnitTraits.Elements), .. Neighbours(IsAnybody, UnitTraits.Elements)]),
        (EStatusSelf.ADJACENT_MAN_ALLY, [.. Neighbours(IsAlly, Sexes), .. Neighbours(IsEnemy, Sexes), .. Neighbours(IsAnybody, Sexes)]),
        (EStatusSelf.ADJACENT_FLY_ALLY, [.. Neighbours(IsAlly, [Flies]), .. Neighbours(IsEnemy, [Flies]), .. Neighbours(IsAnybody, [Flies])]),
        (EStatusSelf.ADJACENT_SWORD_ALLY, [.. Neighbours(IsAlly, Weapons), .. Neighbours(IsEnemy, Weapons), .. Neighbours(IsAnybody, Weapons)]),
        (EStatusSelf.NOT_EXISTS_ALLIES, [owner => Count(owner, IsAlly) == 1, owner => Count(owner, IsAlly) > 1]),
        (EStatusSelf.EXISTS_MAN_IN_ALLIES, [.. InBattle(IsOtherAlly, Sexes[..2]), .. InBattle(IsOtherAlly, UnitTraits.Elements)]),
        (EStatusSelf.EXISTS_MAN_IN_ENEMIES, [.. InBattle(IsEnemy, Sexes[..2]), .. InBattle(IsEnemy, [IsBoss]), .. InBattle(IsEnemy, UnitTraits.Elements)]),
        (EStatusSelf.NOT_EXISTS_MAN_IN_ALLIES, [.. Not(InBattle(IsOtherAlly, Sexes[..2])), .. Not(InBattle(IsOtherAlly, UnitTraits.Elements))]),
        (EStatusSelf.NOT_EXISTS_MAN_IN_ENEMIES, [.. Not(InBattle(IsEnemy, Sexes[..2])), .. Not(InBattle(IsEnemy, [IsBoss])), .. Not(InBattle(IsEnemy, UnitTraits.Elements))]),
        (EStatusSelf.ENEMY_COUNT_ONE, [owner => Count(owner, IsEnemy) == 1]),
        (EStatusSelf.NOT_POSITIVE, NoBuffOrDebuff),
        (EStatusSelf.ANY_NEGATIVE_OR_ABNORMAL, DebuffOrBadState),
        (EStatusSelf.BUFF_AUTOHEAL, States[12..]));

    /// <param name="other">Whom the owner is compared with.</param>
    /// <param name="percent">What its HP is compared with, where the code leaves it to the skill.</param>
    public static bool CheckOwner(EStatusSelf status, Character owner, Character other, int percent) => status switch
    {
        EStatusSelf.DEFAULT => true,
        EStatusSelf.SPD_BETTER => owner.Enhanced.TotalSpeed(owner) > other.Enhanced.TotalSpeed(other),
        EStatusSelf.SPD_WORSE => owner.Enhanced.TotalSpeed(owner) < other.Enhanced.TotalSpeed(other),
        EStatusSelf.HP_BETTER => owner.Status.hp > other.Status.hp,
        EStatusSelf.ADJACENT => AreAdjacent(owner, other),
        EStatusSelf.NOT_ADJACENT => !AreAdjacent(owner, other),
        EStatusSelf.HP_GREATER_EQUAL_DYNAMIC => HpRate(owner) >= percent / 100f,
        EStatusSelf.HP_LESS_EQUAL_DYNAMIC => HpRate(owner) <= percent / 100f,
        _ => OwnerTests.TryGetValue(status, out var test) && test(owner),
    };

    /// <summary>
    /// True for the owner itself as well; use IsOtherAlly where it must not count.
    /// </summary>
    static bool IsAlly(Character owner, Character unit) => unit.IsMyFaction(owner.Faction);

    /// <summary>
    /// Leaves the owner out, so its own sex or element cannot satisfy a question about its allies.
    /// </summary>
    static bool IsOtherAlly(Character owner, Character unit) => unit != owner && IsAlly(owner, unit);

    /// <summary>
    /// Asks for membership of the opposing faction, whereas EEffectGroup.ENEMY accepts whoever is
    /// not an ally.
    /// </summary>
    static bool IsEnemy(Character owner, Character unit) => unit.IsMyFaction(owner.GetEnemyFaction());

    /// <summary>
    /// Takes both units only to fit the shape of a side test.
    /// </summary>
    static bool IsAnybody(Character owner, Character unit) => true;

    /// <summary>
    /// Goes through all units without leaving out the dead; a test that needs only the living must
    /// see to that itself.
    /// </summary>
    static int Count(Character owner, Func<Character, Character, bool> side) => owner.Battle.GetCharaManager().GetAll().Count(unit => side(owner, unit));

    /// <summary>
    /// The owner is not counted even where the side includes it, because AreAdjacent rejects two
    /// units on the same position.
    /// </summary>
    static int CountNeighbours(Character owner, Func<Character, Character, bool> side) =>
        Count(owner, (_, unit) => side(owner, unit) && AreAdjacent(owner, unit));

    // Only the living count here.
    static int CompareSides(Character owner)
    {
        // Uses GetByFaction rather than Count, which would let the fallen weigh in.
        var units = owner.Battle.GetCharaManager();
        // Positive when the owner's side is larger: 3 against 2 gives 1. Equal sides give 0 and
        // meet neither of the two codes that ask.
        return units.GetByFaction(owner.Faction).Count - units.GetByFaction(owner.GetEnemyFaction()).Count;
    }

    /// <summary>For each test: whether a unit of a side that passes it stands next to the owner.</summary>
    static IEnumerable<Func<Character, bool>> Neighbours(Func<Character, Character, bool> side, Func<Character, bool>[] tests) =>
        tests.Select<Func<Character, bool>, Func<Character, bool>>(test => owner => Count(owner, (_, unit) => side(owner, unit) && test(unit) && AreAdjacent(owner, unit)) > 0);

    /// <summary>For each test: whether a unit of a side that passes it is in the battle.</summary>
    static IEnumerable<Func<Character, bool>> InBattle(Func<Character, Character, bool> side, Func<Character, bool>[] tests) =>
        tests.Select<Func<Character, bool>, Func<Character, bool>>(test => owner => Count(owner, (_, unit) => side(owner, unit) && test(unit)) > 0);

    /// <summary>
    /// Turns round the whole answer, so after InBattle it means that no unit passes the test, not
    /// that some unit fails it. It therefore holds when the side has nobody to ask.
    /// </summary>
    static IEnumerable<Func<Character, bool>> Not(IEnumerable<Func<Character, bool>> tests) =>
        tests.Select<Func<Character, bool>, Func<Character, bool>>(test => owner => !test(owner));
}
