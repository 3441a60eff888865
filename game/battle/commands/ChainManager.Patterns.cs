/*
 * Looks for a chain pattern around one of the targets. Find tries the quarter turns in order and,
 * within each, the targets in list order, so the first complete match wins. IsInPlace and IsFit
 * check the executor before the helpers are matched to squares, which are offsets from the target.
 * Nothing is marked here: the caller gets the target and partners and sets their chain flags.
 */
using static Game.Battle.ChainStatus;

namespace Game.Battle;

// How patterns are found on the field.
public sealed partial class ChainManager
{
    const int AnyUnit = 0;
    const int NearUnit = 1;

    // A breakthrough leads through a line: helpers may stand anywhere in it.
    static readonly int[] RowsOfBreakthrough = [1, 2, 3, 4, -1, -2, -3, -4];

    // Most patterns stand on either side of the target, these on all four.
    static int QuarterTurns(ChainType type) =>
        type is ChainType.TRIANGLE or ChainType.COVERING_FIRE or ChainType.CROSS_FIRE or ChainType.SALVO ? 1 : 2;

    /// <summary>The first target around which the pattern is complete, in whatever direction, and who helps.</summary>
    (Character Target, List<Character> Partners)? Find(ChainType type, Character executor, List<Character> targets, List<Character> helpers)
    {
        // Callers must have made sure that the battle has chains, since GetChainModel gives null
        // otherwise.
        var chain = GetChainModel(type)!;
        var place = chain.GetPosition(ChainPositionType.EXECUTOR)[0];
        var cells = chain.GetPosition(ChainPositionType.HELPER);
        for (var turn = 0; turn < 4; turn += QuarterTurns(type))
            foreach (var target in targets)
            {
                if (!IsInPlace(type, chain, executor, target, GridGeometry.Turn(place.GetPoint(), turn)) || !IsFit(executor, place))
                    continue;
                if (type == ChainType.BACK_ATTACK)
                    return (target, []);
                // The breakthrough's squares already depend on the executor's side, so they aren't
                // turned.
                var squares = type == ChainType.FRONTAL_BREAKTHROUGH
                    ? LineOfBreakthrough(executor, target)
                    : cells.ConvertAll(cell => GridGeometry.Turn(cell.GetPoint(), turn));
                var partners = squares
                    .Select((square, i) => helpers.Find(unit => unit.GetPosPoint() == target.GetPosPoint() + square && IsFit(unit, cells.ElementAtOrDefault(i))))
                    .OfType<Character>().ToList();
                // Squares may stay empty as long as enough helpers are found.
                if (partners.Count >= chain.need_helper_num && (type != ChainType.PHALANX || IsLine(executor, partners)))
                    return (target, partners);
            }
        return null;
    }

    static bool IsInPlace(ChainType type, Chain chain, Character executor, Character target, Point place)
    {
        // An attack from behind ignores the pattern's square; only the direction check below
        // limits it.
        if (type == ChainType.BACK_ATTACK ? target.IsGimmick : executor.GetPosPoint() != target.GetPosPoint() + place)
            return false;
        // Positive on the side the target faces; in the same column it is 0, which fails both BACK
        // and FRONT.
        var ahead = (executor.GetPosPoint().x - target.GetPosPoint().x) * (target.FacesRight ? 1 : -1);
        return chain.target_direction switch
        {
            ChainTargetDirectionType.BACK => ahead < 0,
            ChainTargetDirectionType.FRONT => ahead > 0,
            _ => true,
        };
    }

    /// <summary>A square may ask for a unit that strikes from near or from afar, or for one weapon.</summary>
    static bool IsFit(Character unit, Chain.Position? cell)
    {
        // Hundreds give the reach, the rest the weapon: 102 asks for a near unit with weapon 2,
        // 100 for any near unit. Below 100 anyone fits.
        var demand = cell?.type % ChainPositionType.CHECK_TYPE_RANGE ?? AnyUnit;
        if (demand / 100 == AnyUnit)
            return true;
        var weapon = unit.Status.atktype;
        return Unit.IsNearRangeAttack(weapon) == (demand / 100 == NearUnit) && (demand % 100 == AnyUnit || (int)weapon == demand % 100);
    }

    static bool IsLine(Character executor, List<Character> partners) =>
        new[] { new Point(0, -1), new Point(0, 1) }.All(side => partners.Exists(unit => unit.GetPosPoint() == executor.GetPosPoint() + side));

    /// <summary>
    /// With the target at x 5 and the executor at 3, the column is -1, so helpers stand at x 4.
    /// </summary>
    static List<Point> LineOfBreakthrough(Character executor, Character target)
    {
        var column = target.GetPosPoint().x > executor.GetPosPoint().x ? -1 : 1;
        return [.. RowsOfBreakthrough.Select(row => new Point(column, row))];
    }
}
