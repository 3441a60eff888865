namespace Game.Framework;

/// <summary>Data that all commands of one processor share; each user derives its own.</summary>
public abstract class DataSet;

/// <summary>A small piece of work that waits on a processor, runs, and reports when it has finished.</summary>
public abstract class Command
{
    Processor? processor;
    Action? finishedAction;

    public bool IsFinish { get; private set; }

    public static T Request<T>(T command, Processor processor) where T : Command
    {
        command.processor = processor;
        processor.Request(command);
        return command;
    }

    /// <summary>Runs a command at once, outside any queue.</summary>
    public static T ExecuteNow<T>(T command, DataSet? dataSet) where T : Command
    {
        command.Execute(dataSet);
        return command;
    }

    public abstract void Execute(DataSet? dataSet);

    /// <summary>Marks the work as done; the callback follows as a command of its own. A routine may say so before it ends.</summary>
    public virtual void Finish()
    {
        if (IsFinish)
            return;
        IsFinish = true;
        if (finishedAction is not null && processor != null)
            CallAction.Request(processor, finishedAction);
    }

    public void SetCallbackOnFinished(Action action) => finishedAction = action;

    protected T? GetDataSet<T>() where T : DataSet => processor == null ? null : processor.GetDataSet() as T;
}

/// <summary>A command that calls an action and is done.</summary>
public sealed class CallAction(Action action) : Command
{
    public static CallAction Request(Processor processor, Action action) => Request(new CallAction(action), processor);

    public override void Execute(DataSet? dataSet)
    {
        action();
        Finish();
    }
}

/// <summary>
/// A command whose work is a routine. The processor steps it once every fixed step and doesn't look at what it yields.
/// </summary>
public abstract class ContinuableCommand : Command
{
    IEnumerator? process;

    public bool IsInProcess => process is not null;

    public override void Execute(DataSet? dataSet) => process = ContinualExecute();

    public override void Finish()
    {
        base.Finish();
        process = null;
    }

    public void Update()
    {
        if (process is null || !process.MoveNext())
            Finish();
    }

    protected abstract IEnumerator ContinualExecute();
}
