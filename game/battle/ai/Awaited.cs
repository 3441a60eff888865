namespace Game.Battle;

// What the course of a battle asks of the minds. Whoever brings them deletes this file.
public sealed partial class AIController
{
    /// <summary>What was decided last.</summary>
    public AIResult Result { get; } = new();

    /// <summary>One unit's turn.</summary>
    public void Execute(Character unit) => throw new NotImplementedException();
}

/// <summary>Where a unit goes, what it does there and at which square it aims; -1 for nothing.</summary>
public sealed class AIResult
{
    public ResultData Data { get; } = new();

    public sealed class ResultData
    {
        public int DecisionPosIndex = -1;
        public int basePointPosIndex = -1;
        public int UseCommandIndex = -1;
    }
}
