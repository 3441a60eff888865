namespace Game.Framework;

/// <summary>
/// Runs requested commands on the fixed step: all that wait start in one step, and those that take longer are kept
/// until they report that they have finished.
/// </summary>
public class Processor : BaseBehaviour
{
    readonly Queue<Command> queue = new();
    readonly List<Command> keeper = [];
    DataSet? dataSet;

    public bool IsRunning { get; private set; }

    /// <summary>Whether each command waits until the one before it has finished.</summary>
    public bool IsStepwise { get; set; }

    /// <summary>Makes a processor on a new node that bears the name of its class.</summary>
    public static T Create<T>() where T : Processor, new() => AddToSceneNode<T>(new SceneNode(typeof(T).Name));

    public static T AddToSceneNode<T>(SceneNode node) where T : Processor, new() => node.AddComponent<T>();

    public void Run() => IsRunning = true;

    public void Stop() => IsRunning = false;

    public void SetDataSet(DataSet newDataSet) => dataSet = newDataSet;

    public DataSet? GetDataSet() => dataSet;

    public void Request(Command command) => queue.Enqueue(command);

    /// <summary>Drops everything; what was dropped neither finishes nor calls back.</summary>
    public void CancelAll()
    {
        queue.Clear();
        keeper.Clear();
    }

    protected override void FixedStep()
    {
        keeper.RemoveAll(static command => command.IsFinish);
        if (!IsRunning)
            return;
        while ((!IsStepwise || keeper.Count == 0) && queue.TryDequeue(out var command))
        {
            command.Execute(dataSet);
            keeper.Add(command);
        }
        // A callback may cancel everything in the middle of the round.
        for (var i = 0; i < keeper.Count; i++)
            if (keeper[i] is ContinuableCommand { IsFinish: false } command)
                command.Update();
    }
}
