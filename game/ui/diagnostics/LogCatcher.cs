namespace Korvid;

/// <summary>For developers: the last lines of the log, over every screen.</summary>
public sealed class LogCatcher : Component
{
    const string TemplatePath = "Prefabs/UI/Common/LogCatcher";

    public Text Lines = null!;

    public static void Show() => Live.Scenes.Keep(Template.Create<LogCatcher>(TemplatePath).Node);

    protected override void FrameStep() => Lines.Value = string.Join('\n', Log.Latest.Select(line => $"<color={ColorOf(line)}>{line}</color>"));

    static string ColorOf(string line) => line.StartsWith("error") ? "red" : line.StartsWith("warning") ? "yellow" : "white";
}
