using Game.Battle.Map.Gimmick;
using Game.Chara.Status;
using Game.TacticalState;

namespace Game.Battle;

/// <summary>One unit on the field, or the body of a thing that can be hit or acts.</summary>
public sealed partial class Character : ICombatant
{
    /// <summary>The square of whoever is off the field.</summary>
    public const int OffTheField = -7;

    public required BattleController Battle { get; init; }

    public FACTION Faction => Status.faction;

    /// <summary>The side against which the unit fights; a gimmick fights against both.</summary>
    public FACTION GetEnemyFaction() => Faction switch
    {
        FACTION.PLAYER => FACTION.ENEMY,
        FACTION.ENEMY => FACTION.PLAYER,
        FACTION.GIMMICK => FACTION.PLAYER | FACTION.ENEMY,
        _ => FACTION.INVALID,
    };

    /// <summary>A back attack reads it.</summary>
    public bool FacesRight { get; set; }

    public Character_status Status { get; } = new();

    public EnhancedStatus Enhanced => throw new NotImplementedException();

    public CharacterState State => throw new NotImplementedException();

    public BaseAI AI => throw new NotImplementedException();

    public bool IsDead => throw new NotImplementedException();

    /// <summary>Who it is, in saves and where units are equally fast.</summary>
    public int GetCreateIndex() => throw new NotImplementedException();

    /// <summary>Its square; <see cref="OffTheField"/> off the field.</summary>
    public int GetPosIndex() => Status.currentPosIndex;

    public void SetPosIndex(int square, bool isKnockBack = false) => throw new NotImplementedException();

    /// <summary>Shows nothing: whoever decides the hit tells the stage.</summary>
    public void Damage(long value) => throw new NotImplementedException();

    public void Cure(long value) => throw new NotImplementedException();

    float ICombatant.GetBonusFromGimmick(GimmickBase.Type panel) => throw new NotImplementedException();
}
