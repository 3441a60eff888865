namespace Game.Battle;

/// <summary>What became of a passive effect when its moment came.</summary>
public enum PassiveVerdict
{
    Acts,

    /// <summary>The whole skill rests: in a chain, or because its owner is being pushed away.</summary>
    SkillRests,

    Unlucky,
    UsedUp,
    NobodyInReach,
    OwnerCannotAct,
    OtherCommand,
    OwnerUnfit,
    OpponentUnfit,
    OtherResult,
}
