namespace Game.Battle;

/// <summary>One unit on the field, or the body of a thing that can be hit or acts.</summary>
public sealed partial class Character : ICombatant
{
    /// <summary>The square of whoever is off the field.</summary>
    public const int OffTheField = -7;

    readonly long id;
    readonly int createIndex;

    /// <summary>Stands on its square, and has no values yet.</summary>
    /// <param name="createIndex">Who it is, in saves and where units are equally fast; -1 for the body of a thing that does nothing.</param>
    public Character(BattleController battle, CharaSetupInfo info, int createIndex)
    {
        (Battle, id, this.createIndex) = (battle, info.CharaId, createIndex);
        Enhanced = new EnhancedStatus(Status, new StatusEnhancer(this));
        State = new CharacterState(this);
        TempState = new CharacterState(this);
        Status.faction = info.Faction;
        AI.IsActive = info.isAI;
        var map = battle.GetMapManager();
        var isOnMap = info.spawnPoint is { x: >= 0, y: >= 0 } point && point.x < map.Columns && point.y < map.Rows;
        InitPosIndex = isOnMap ? map.GetCalcIndexFromPoint(info.spawnPoint) : OffTheField;
        SetPosIndex(InitPosIndex);
        Face();
    }

    public BattleController Battle { get; }

    public FACTION Faction => Status.faction;

    public bool IsPlayer => IsMyFaction(FACTION.PLAYER);

    public bool IsEnemy => IsMyFaction(FACTION.ENEMY);

    public bool IsGimmick => IsMyFaction(FACTION.GIMMICK);

    public bool IsBoss => Status.isBoss != 0;

    /// <summary>The square on which the unit was placed.</summary>
    public int InitPosIndex { get; }

    /// <summary>Whoever was placed off the field feels no states.</summary>
    public bool IsOutside => InitPosIndex == OffTheField;

    /// <summary>A back attack reads it.</summary>
    public bool FacesRight { get; set; }

    public Character_status Status { get; } = new();

    public EnhancedStatus Enhanced { get; }

    public CharacterState State { get; }

    /// <summary>The states in which the unit died. They can still be stolen.</summary>
    public CharacterState TempState { get; }

    public BaseAI AI { get; } = new();

    public CharaSituation CharaSituation { get; } = new();

    /// <summary>The kind of unit, by which its data is found; -1 for a thing without a unit.</summary>
    public long GetID() => id;

    /// <summary>Who it is, in saves and where units are equally fast.</summary>
    public int GetCreateIndex() => createIndex;

    public bool IsMyFaction(FACTION sides) => (Faction & sides) != 0;

    /// <summary>The side against which the unit fights; a gimmick fights against both.</summary>
    public FACTION GetEnemyFaction() => Faction switch
    {
        FACTION.PLAYER => FACTION.ENEMY,
        FACTION.ENEMY => FACTION.PLAYER,
        FACTION.GIMMICK => FACTION.PLAYER | FACTION.ENEMY,
        _ => FACTION.INVALID,
    };

    /// <summary>Its square; <see cref="OffTheField"/> off the field.</summary>
    public int GetPosIndex() => Status.currentPosIndex;

    public Point GetPosPoint() => Battle.GetMapManager().GetCalcPointFromIndex(GetPosIndex());

    /// <param name="isKnockBack">The unit was pushed. It remembers from where, however often that happens.</param>
    public void SetPosIndex(int square, bool isKnockBack = false)
    {
        if (!isKnockBack)
            Status.prevPosIndex = square;
        Status.currentPosIndex = square;
    }

    float ICombatant.GetBonusFromGimmick(GimmickType panel) =>
        Battle.GetMapManager().FindGimmick(GetPosIndex()) is { } ground && ground.Code == panel ? (ground.GetGridRuneValue() + 100) / 100f : 1;

    // The party looks left and its enemies right.
    void Face() => FacesRight = IsEnemy;
}
