namespace Game.Battle;

/// <summary>A unit to be placed.</summary>
/// <param name="Faction">The side that it fights on.</param>
/// <param name="CharaId">The kind of unit; -1 for the body of a thing that has none.</param>
/// <param name="spawnPoint">Its square. Whoever stands outside the map is off the field.</param>
public sealed record CharaSetupInfo(FACTION Faction, long CharaId, Point spawnPoint)
{
    public const long INVALID_ID = -1;

    /// <summary>The enemy as its wave describes it; none for a unit with a card.</summary>
    public BattleReady.Monster? Monster { get; init; }

    /// <summary>Nobody leads it.</summary>
    public bool isAI { get; init; } = Faction == FACTION.ENEMY;

    /// <summary>It stands in the front line of its formation.</summary>
    public bool isFormationFront { get; init; }

    /// <summary>What the battle makes of the unit's attacks.</summary>
    public float SkillAttackValueRate { get; init; } = 1;

    /// <summary>A unit as this battle takes it in.</summary>
    public static CharaSetupInfo Create(BattleController battle, FACTION side, long id, Point square, BattleReady.Monster? monster = null) => new(side, id, square)
    {
        Monster = monster,
        isAI = side == FACTION.ENEMY || (side == FACTION.PLAYER && battle.GetBattleSettings().IsAuto),
        isFormationFront = battle.GetFormationController().GetFormationFrontFlag(side, square),
        SkillAttackValueRate = side == FACTION.GIMMICK ? 1 : battle.Data.GetSkillAttackValueRate(id),
    };
}
