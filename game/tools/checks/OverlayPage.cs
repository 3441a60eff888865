/*
 * Switches debug overlays on and off while other screens are in use. Start lays out the form, and
 * Add ties each switch to whether the overlay's singleton exists: on creates it, off destroys its
 * node. The buttons below write log lines and raise a low memory notice, to try the overlays.
 */
namespace Game.Tools;

/// <summary>What lies over every screen while one works on it: the log, memory and frames, and errors as they happen.</summary>
public sealed class OverlayPage() : ToolPage(ToolGroup.Checks, "畫面資訊")
{
    static readonly string[] Kinds = ["全部", "warning", "error"];

    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        Add<LogCatcher>("紀錄", LogCatcher.Show);
        // Entry 0 becomes an empty mark; without a LogCatcher the choice is dropped.
        Form.Choice("標出顏色", Kinds, kind => LogCatcher.Instance?.Marked = kind == 0 ? "" : Kinds[kind]);
        Add<AllocMem>("記憶體與幀數", AllocMem.Create);
        Add<ErrorWatch>("錯誤視窗", ErrorWatch.Create);
        Form.Section("試試看");
        Form.Actions(("一般", () => Log.Info("一般的紀錄")), ("警告", () => Log.Warn("警告")), ("錯誤", () => Log.Error("錯誤")));
        Form.Actions(("當作記憶體不足", Live.Stage.NotifyMemoryLow));
    }

    void Add<T>(string name, Action create) where T : SingletonBehaviour<T> => Form.Switch(name, SingletonBehaviour<T>.Instance != null, isOn =>
    {
        if (isOn)
            create();
        else if (SingletonBehaviour<T>.Instance is { } overlay)
            overlay.Node.Destroy();
    });
}
