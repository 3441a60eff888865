namespace Game.Battle;

/// <summary>Where a party stands when it enters, and what its formation gives it.</summary>
public sealed class BattleFormationController(BattleController battle)
{
    readonly Dictionary<FACTION, FormationData?> known = [];

    public BattleController Battle => battle;

    /// <summary>The formation of the party, or of an opponent in the arena. Other enemies have none.</summary>
    public FormationData? GetFormationData(FACTION side)
    {
        if (!known.TryGetValue(side, out var formation))
            known[side] = formation = battle.Data.GetFormationData(side);
        return formation;
    }

    /// <summary>The square of each place in the deck, also where the place is empty. An opponent stands at the other edge of the map.</summary>
    public List<Point> GetPositions(FACTION side)
    {
        if (GetFormationData(side) is not { } formation)
            return [];
        var lastColumn = battle.GetMapManager().Columns - 1;
        return side == FACTION.ENEMY
            ? formation.formationPositions.ConvertAll(square => square with { x = lastColumn - square.x })
            : formation.formationPositions;
    }

    /// <summary>Whether a unit that enters on this square stands in the front line of its formation.</summary>
    public bool GetFormationFrontFlag(FACTION side, Point square) => GetFormationData(side) != null
        && (side == FACTION.ENEMY ? square.x != 0 : square.x == Formation.offSetX);

    /// <summary>What its formation gives a unit of the front or the back line.</summary>
    public FormationData.FormationEffect FindFormationEffect(FACTION side, bool isFront) =>
        GetFormationData(side) is not { } formation ? default : isFront ? formation.GetVanguard : formation.GetRearguard;
}
