namespace Game.UI;

/// <summary>For developers: the last lines of the log, over every screen.</summary>
public sealed class LogCatcher : SingletonBehaviour<LogCatcher>
{
    const string TemplatePath = "Prefabs/UI/Common/LogCatcher";

    public Text Lines = null!;

    /// <summary>"warning" or "error" leaves the other lines white; "" colours both.</summary>
    public string Marked { get; set; } = "";

    public static void Show() => Live.Scenes.Keep(Template.Create<LogCatcher>(TemplatePath).Node);

    protected override void FrameStep() => Lines.Value = string.Join('\n', Log.Latest.Select(line => $"<color={ColorOf(line)}>{line}</color>"));

    string ColorOf(string line) => !line.StartsWith(Marked) ? "white" : line.StartsWith("error") ? "red" : line.StartsWith("warning") ? "yellow" : "white";
}
