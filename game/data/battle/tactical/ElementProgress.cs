namespace Game.Data.Battle.Tactical;

/// <summary>How much of an effect's turns and uses has gone by. The battle save keeps it.</summary>
public sealed class ElementProgress
{
    /// <summary>The turns and the uses.</summary>
    public List<ProgressCounter> progressList = [new(), new()];

    public ElementProgress()
    {
    }

    public ElementProgress(uint startTurn, uint turns, uint times) =>
        progressList = [new ProgressCounter(startTurn, startTurn + turns), new ProgressCounter(0, times)];

    public ProgressCounter GetTurn() => progressList[0];

    public ProgressCounter GetTimes() => progressList[1];

    /// <summary>What is limited by both turns and uses lasts until both are used up.</summary>
    public bool IsEffective()
    {
        var limited = progressList.FindAll(counter => counter.IsLimited);
        return limited.Count == 0 || limited.Exists(counter => !counter.IsFinished);
    }
}
