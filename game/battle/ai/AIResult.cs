namespace Game.Battle;

/// <summary>What a mind has decided: where the unit goes, what it does there, and at which square it aims. -1 stands for nothing.</summary>
public sealed record AIResult(int DecisionPosIndex = -1, int UseCommandIndex = -1, int basePointPosIndex = -1);
