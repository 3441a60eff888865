/*
 * Builds the hub's menu from the concrete subclasses of ToolPage in the assembly, and shows the
 * chosen page in its place. Start makes one instance of each class, only to read its title,
 * section and availability; Open then hides the menu and adds a fresh component of the chosen
 * class to a new frame. Back goes the other way, from page to menu and from menu to the scene
 * below. The fields menu and page hold the canvas nodes of these two frames, and page is null
 * until a tool has been opened.
 */
using Game.Production;

namespace Game.Tools;

/// <summary>
/// The developers' hub: every tool is a tap away. It has the scene Debug for itself, and opens over any other one with
/// the button that stays once somebody was here.
/// </summary>
public sealed class DebugController : BaseBehaviour
{
    /// <summary>
    /// Ten below the system dialogs, so that these still come out above the hub when it lies over
    /// another scene.
    /// </summary>
    const int OverEverything = SortingOrderList.SYSTEM_DIALOG - 10;

    /// <summary>
    /// Start walks this table to build the sections, so the pages of a group without an entry here
    /// would not appear in the menu.
    /// </summary>
    static readonly Dictionary<ToolGroup, string> GroupNames = new()
    {
        [ToolGroup.Battle] = "戰鬥",
        [ToolGroup.Figures] = "角色",
        [ToolGroup.Shows] = "畫面與聲音",
        [ToolGroup.Player] = "玩家與存檔",
        [ToolGroup.Server] = "伺服器與下載",
        [ToolGroup.Checks] = "檢查",
        [ToolGroup.Prototypes] = "最早的畫面",
    };

    /// <summary>
    /// Start creates these through Activator, so each page class needs a public constructor without
    /// parameters.
    /// </summary>
    static readonly Type[] Pages = [.. typeof(ToolPage).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(ToolPage)) && !type.IsAbstract)];

    SceneNode menu = null!;
    SceneNode? page;

    /// <summary>Whether nothing of the game runs below.</summary>
    public static bool IsAtHome => Live.Scenes.ActiveName == SceneList.DEBUG;

    /// <summary>Opens it over whatever is there.</summary>
    public static DebugController Open() => new SceneNode(nameof(DebugController)).AddComponent<DebugController>();

    protected override void Start()
    {
        if (IsAtHome)
        {
            CleanUp();
            if (HubButton.Instance == null)
                HubButton.Create();
        }
        var form = AddFrame("Tools/Page", IsAtHome ? "開發工具" : $"開發工具：{Live.Scenes.ActiveName}");
        menu = form.Node.GetUpward<Canvas>()!.Node;
        if (!IsAtHome)
            form.Actions(("離開這個場景", () => SceneLoader.Instance!.ChangeScene(SceneList.DEBUG)), ("拍下畫面", () =>
            {
                // The hub goes first, and the button waits a frame before it takes the picture.
                // That routine runs on the button, so it doesn't end with this node.
                Node.Destroy();
                HubButton.Instance!.SavePicture();
            }));
        // A lookup gives an empty sequence for a group without available pages, so the loop below
        // needs no check.
        var pages = Pages.Select(type => (ToolPage)Activator.CreateInstance(type)!).Where(page => page.IsAvailable).ToLookup(page => page.Section);
        foreach (var (group, name) in GroupNames)
        {
            form.Section(name);
            form.Menu(pages[group].OrderBy(page => page.Title.Length).Select(page => (page.Title, (Action)(() => StartRoutine(Open(page))))), columns: 5);
        }
        BackButtonControllerUtility.AddAction(Back);
        if (ShareObjectManager.Instance?.GetData<ToolEntrance>() is not { Page: var first })
            return;
        // Taken out before it is used, so that the hub shows its menu the next time. First throws
        // if no available page has a class of that name.
        ShareObjectManager.Instance.RemoveData<ToolEntrance>();
        StartRoutine(Open(pages.SelectMany(group => group).First(page => page.GetType().Name == first)));
    }

    protected override void OnDestroyed() => BackButtonControllerUtility.RemoveAction(Back);

    /// <summary>Whoever comes out of a scene leaves its speed, its music and its cover behind.</summary>
    internal static void CleanUp()
    {
        BattleHelper.ResetTimeScale();
        SoundPlayer.StopBGM();
        if (NowLoading.Instance is { IsRunning: true } cover)
            cover.EndLoading();
    }

    IEnumerator Open(ToolPage chosen)
    {
        menu.Active = false;
        if (chosen.NeedsPlayer)
            yield return SignedIn.Enter(Node);
        var form = AddFrame(chosen.Frame, chosen.Title);
        // The chosen instance only lends its class and its texts. The page that runs is the
        // component added here, and it gets its form at once because its Start already puts rows
        // there.
        page = form.Node.GetUpward<Canvas>()!.Node;
        ((ToolPage)page.AddComponent(chosen.GetType())).Form = form;
    }

    ToolForm AddFrame(string template, string title)
    {
        var frame = Live.Instantiate(Live.Resources.Load<SceneNode>(template), Node)!;
        if (!IsAtHome)
            frame.GetComponent<Canvas>()!.SortingOrder = OverEverything;
        frame.Find("PageTitle")!.GetInTree<Text>()!.Value = title;
        var back = frame.Find("BackButton")!;
        // While the first frame is built, menu is still null: at home the menu therefore has no
        // back button, but its pages do. Over another scene both have one.
        back.Active = menu != null || !IsAtHome;
        back.GetInTree<Button>(includeInactive: true)!.SetButtonOnClick(Back, SoundPlayer.SE_CANCEL);
        return frame.Find("Content")!.AddComponent<ToolForm>();
    }

    void Back()
    {
        // What it shows alone leaves the screen covered, and the page uncovers it.
        if (page != null && !page.GetComponent<Canvas>()!.Enabled)
            return;
        if (page != null)
        {
            page.Destroy();
            page = null;
            menu.Active = true;
        }
        else if (!IsAtHome)
            Node.Destroy();
    }
}
