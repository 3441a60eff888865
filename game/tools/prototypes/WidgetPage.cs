/*
 * Tries small parts of the interface on one form, with nothing shared between the trials but the
 * form itself. The text and the table need only the form, while the pages and the cloud come from
 * one prefab that is instantiated here.
 */
namespace Game.Tools;

/// <summary>The smallest trials: a text that is kept, numbered rows, four pages, a cloud that begins anew, and a node that is watched.</summary>
public sealed class WidgetPage() : ToolPage(ToolGroup.Prototypes, "小元件")
{
    const int Rows = 30, Pages = 4;

    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        var text = Form.Field("文字");
        var saved = Form.Fact("存下的文字");
        // The right side is read before anything is assigned, so the text is kept before its field
        // is emptied.
        Form.Actions(("存下文字", () => (saved.Value, text.Value) = (text.Value, "")));

        var table = Form.Table(["編號"], row => [$"{row + 1:00}"]);
        table.Count = Rows;
        table.Reload();

        var widgets = Live.Instantiate(Live.Resources.Load<SceneNode>("Prototypes/Widgets"), Form.Space(130))!;
        var paging = widgets.GetInTree<PagedView>()!;
        // The first child's width stands for all four pages.
        paging.SetPages(Pages, paging.Content!.Children[0].Rect!.Width);
        Form.Actions([.. Enumerable.Range(0, Pages).Select(page => ($"到{page}", (Action)(() => paging.GoTo(page))))]);

        var cloud = widgets.Find("Cloud")!;
        // Only events that come after the handlers are set are told.
        var watcher = cloud.AddComponent<TutorialObjectEventWatcher>();
        (watcher.Started, watcher.Shown, watcher.Hidden) = (_ => Form.Tell("開始了"), _ => Form.Tell("出現了"), _ => Form.Tell("不見了"));
        Form.Actions(("重新噴出", () =>
        {
            foreach (var system in cloud.GetAllInTree<ParticleSystem>())
                system.Restart();
        }), ("藏起來／拿出來", () => cloud.Active = !cloud.Active));
    }
}
