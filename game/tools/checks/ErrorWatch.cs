namespace Game.Tools;

/// <summary>Shows each error as it happens, one at a time, and keeps it for the notice to other developers.</summary>
public sealed class ErrorWatch : SingletonBehaviour<ErrorWatch>
{
    const string Error = "error: ";

    string last = "";
    MessageDialogCanvas? window;

    public static void Create() => Live.Scenes.Keep(new SceneNode(nameof(ErrorWatch)).AddComponent<ErrorWatch>().Node);

    protected override void FrameStep()
    {
        // The same text may come again: each line is an object of its own.
        var errors = Array.FindAll(Log.Latest, static line => line.StartsWith(Error));
        foreach (var error in errors[(Array.FindLastIndex(errors, line => ReferenceEquals(line, last)) + 1)..])
        {
            last = error;
            SlackNotice.AppendText(error);
            if (window == null)
                window = MessageDialogCanvas.Tell(error);
        }
    }
}
