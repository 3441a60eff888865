using System.Diagnostics;

namespace Game.UI.Kit;

/// <summary>
/// Shows one page of the guild at a time, and knows the way back. Pages are made when they are first wanted and kept. A
/// page that has something to finish may refuse to be left; the change is repeated when it says so.
/// </summary>
public sealed partial class ChangeScenePrefabController : SingletonBehaviour<ChangeScenePrefabController>
{
    /// <summary>In which a page comes in over the one before it.</summary>
    const double BlendSeconds = 0.12;

    /// <summary>For so long the game's end waits for a page that has something to finish.</summary>
    const double LongestEnd = 3;

    readonly Dictionary<ScenePrefab, BasePagePrefab> pages = [];
    readonly BackStack back = new();
    BasePagePrefab? seen;

    /// <summary>Pages that are needed no more, and still stand behind the one that comes in.</summary>
    readonly List<SceneNode> gone = [];

    PageChange? refused;
    PageChange? following;
    bool isChanging;

    public List<PageTemplate> OriginalPrefabList = [];

    /// <summary>The page that the scene begins with.</summary>
    public ScenePrefab First = ScenePrefab.HomeInitial;

    public enum ChangeSceneType
    {
        Normal = 0,
        Back = 1,
        DeleteOldScene = 2,
    }

    public ScenePrefab NowScene { get; private set; } = ScenePrefab.Home;

    public BasePagePrefab? NowSceneObject { get; private set; }

    /// <summary>Told after every change of page.</summary>
    public Signal<ScenePrefab> SceneChanged { get; } = new();

    /// <summary>Told when pages can't be changed for a while, with false, and when they can again: header and footer take no touches meanwhile.</summary>
    public Signal<bool> SceneControlChanged { get; } = new();

    /// <summary>Whether pages can be changed now.</summary>
    public bool IsEnableSceneControl { get; private set; } = true;

    /// <summary>Where the back key would lead.</summary>
    public ScenePrefab BackTarget => back.Top;

    /// <summary>Goes on to a page.</summary>
    /// <param name="deleteFlg">The page that is left won't be needed again.</param>
    /// <param name="given">What the next page is about, as its <see cref="BasePagePrefab{T}"/> says.</param>
    /// <param name="backSceneId">Where it leads back to, if not to the page that is left.</param>
    public void ChangeScene(ScenePrefab nextSceneId, bool deleteFlg = false, object? given = null, ScenePrefab backSceneId = ScenePrefab.None) =>
        Start(new PageChange(ChangeSceneType.Normal, nextSceneId, deleteFlg, given) { BackTo = backSceneId });

    /// <summary>Goes to a page and lets go of all others: the way back begins anew.</summary>
    public void ChangeSceneAndDeleteOldScene(ScenePrefab nextSceneId, object? given = null, ScenePrefab backSceneId = ScenePrefab.None) =>
        Start(new PageChange(ChangeSceneType.DeleteOldScene, nextSceneId, DeletesOld: true, given) { BackTo = backSceneId });

    /// <summary>Goes back to where the player came from.</summary>
    public void BackScene(bool deleteFlg = false, object? given = null) =>
        Start(new PageChange(ChangeSceneType.Back, back.Top, deleteFlg, given));

    /// <summary>Repeats the change that a page has refused, once.</summary>
    public void RetrySceneChange()
    {
        var again = refused;
        refused = null;
        // A page with nothing to wait for says so at once.
        if (isChanging)
            following = again;
        else if (again != null)
            Start(again);
    }

    public void EnableSceneControl() => SwitchControl(true);

    /// <summary>For whatever must not be interrupted.</summary>
    public void DisableSceneControl() => SwitchControl(false);

    protected override IEnumerator StartSteps()
    {
        yield return null;
        ChangeScene(First);
    }

    /// <summary>Goes to a page as if the player had come on this way.</summary>
    internal void ChangeSceneOnWay(ScenePrefab nextSceneId, ScenePrefab backSceneId, ScenePrefab[] way, bool deleteFlg) =>
        Start(new PageChange(ChangeSceneType.Normal, nextSceneId, deleteFlg, Given: null) { BackTo = backSceneId, Way = way });

    void Start(PageChange change)
    {
        if (!CanStart(change))
            return;
        if (isChanging)
            following = change;
        else
            StartRoutine(Run(change));
    }

    /// <summary>Lets the open page finish what it has to, before it goes without another one taking its place.</summary>
    public IEnumerator Settle()
    {
        var page = NowSceneObject;
        if (page == null || page.IsChangeScene())
            yield break;
        page.CancelChangeScene();
        yield return Delay.Until(() => page == null || page.IsChangeScene());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Live.Stage.Quitting += SettleAtEnd;
    }

    protected override void OnDestroyed()
    {
        Live.Stage.Quitting -= SettleAtEnd;
        base.OnDestroyed();
    }

    /// <summary>Whoever closes the window keeps what the page has shown as done.</summary>
    void SettleAtEnd()
    {
        var settling = StartRoutine(Settle());
        for (var start = Stopwatch.GetTimestamp(); !settling.IsDone && Stopwatch.GetElapsedTime(start).TotalSeconds < LongestEnd; Thread.Sleep(1))
            Live.Stage.Step(1.0 / Live.Clock.TargetRate);
    }

    bool CanStart(PageChange change)
    {
        if (change.Type == ChangeSceneType.Back)
            return IsEnableSceneControl;
        // A page that is open already can still be handed something else to show.
        if (change.Next == NowScene && change.Next != ScenePrefab.Home && (change.Type != ChangeSceneType.DeleteOldScene || change.Given == null))
            return false;
        // The first page only decides where to go, also while it is still being opened.
        return IsEnableSceneControl || change.Next == ScenePrefab.HomeInitial || NowScene == ScenePrefab.HomeInitial;
    }

    IEnumerator Run(PageChange change)
    {
        isChanging = true;
        for (PageChange? next = change; next != null; (next, following) = (following, null))
        {
            DisableSceneControl();
            yield return StartRoutine(Change(next));
        }
        isChanging = false;
        EnableSceneControl();
    }

    IEnumerator Change(PageChange change)
    {
        var (left, leftId) = (NowSceneObject, NowScene);
        if (left != null && !left.IsChangeScene())
        {
            refused = change;
            left.CancelChangeScene();
            yield break;
        }
        left?.SetEnableOfGraphicRaycaster(false);
        var opening = StartRoutine(Open(change));
        yield return opening;
        if (opening.HasFailed)
        {
            left?.SetEnableOfGraphicRaycaster(true);
            Drop(change.Next, left, leftId);
            yield break;
        }
        // The page that is left is still seen for a moment, and takes no touches before it is opened again.
        NowSceneObject!.SetEnableOfGraphicRaycaster(true);
        refused = null;
        TakeWay(change, leftId);
        if (left != null && left != NowSceneObject)
        {
            left.HoldBackKey(false);
            Guard.Run(left, static page => ((BasePagePrefab)page).EndScene());
        }
        SceneChanged.Invoke(NowScene);
        if (NowSceneObject!.DidShow() is { } last)
            yield return StartRoutine(last);
        LetGo(change, left);
        if (left != NowSceneObject)
            Show(NowSceneObject);
    }

    /// <summary>It comes in softly, and can be touched at once.</summary>
    void Show(BasePagePrefab page)
    {
        seen = page;
        page.Node.SiblingIndex = Node.Children.Count - 1;
        page.Disp();
        var group = page.Node.AddComponentWithCheck<CanvasGroup>();
        group.Alpha = 0;
        group.FadeTo(1, BlendSeconds).InRealTime().OnComplete(HideOthers);
    }

    /// <summary>The next page may be on its way already: until it is ready, this one stays.</summary>
    void HideOthers()
    {
        foreach (var page in pages.Values)
            if (page != seen)
                page.Hide();
        gone.ForEach(page => page.Destroy());
        gone.Clear();
    }

    /// <summary>Makes the page ready behind the present one.</summary>
    IEnumerator Open(PageChange change)
    {
        if (!pages.TryGetValue(change.Next, out var page))
        {
            var template = FindTemplate(change.Next).Template.Request();
            yield return template;
            page = pages[change.Next] = Live.Instantiate(template.Result!.GetComponent<BasePagePrefab>(), Node)!;
            (page.Id, page.Name) = (change.Next, page.GetType().Name);
            page.Hide();
            // Its parts start in the next frame.
            yield return null;
            if (page.Setup() is { } building)
                yield return building;
        }
        page.Node.Active = true;
        // Windows that the page opens from now on have the key before it.
        page.HoldBackKey(true);
        (NowSceneObject, NowScene) = (page, change.Next);
        if (page.Prepare(change.Given) is { } preparing)
            yield return preparing;
    }

    /// <summary>A page that can't be opened is made anew the next time; the player stays where they are.</summary>
    void Drop(ScenePrefab id, BasePagePrefab? left, ScenePrefab leftId)
    {
        (NowSceneObject, NowScene) = (left, leftId);
        if (pages.Remove(id, out var broken) && broken != left)
            broken.Node.Destroy();
        if (left == null)
            Recovery.ToTitleAfter(TextManager.Get(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED));
        else
            MessageDialogCanvas.Tell(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED);
    }

    void TakeWay(PageChange change, ScenePrefab left)
    {
        var target = change.BackTo != ScenePrefab.None ? change.BackTo : change.Next == ScenePrefab.Home ? ScenePrefab.Home : left;
        if (change.Type == ChangeSceneType.Back)
            back.Pop();
        else if (change.Type == ChangeSceneType.DeleteOldScene)
            back.Reset(target);
        else
        {
            if (change.Way != null)
                back.Reset(change.Way);
            back.Push(target);
        }
    }

    void LetGo(PageChange change, BasePagePrefab? left)
    {
        foreach (var (id, page) in pages)
            if (page != NowSceneObject && (change.Type == ChangeSceneType.DeleteOldScene || change.DeletesOld && page == left))
            {
                pages.Remove(id);
                if (page == left)
                    gone.Add(page.Node);
                else
                    page.Node.Destroy();
            }
    }

    PageTemplate FindTemplate(ScenePrefab id) =>
        OriginalPrefabList.Find(template => template.Id == id) ?? throw new InvalidOperationException($"The scene names no template for the page {id}.");

    void SwitchControl(bool isOn)
    {
        // While the game is covered, the back key belongs to whatever covers it.
        if (!MinimumProgressDisplay.IsRunning && !FullScreenProgressDisplay.IsRunning && NowLoading.Instance is not { IsRunning: true })
        {
            if (isOn)
                BackButtonControllerUtility.Enable();
            else
                BackButtonControllerUtility.Disable();
        }
        if (IsEnableSceneControl == isOn)
            return;
        IsEnableSceneControl = isOn;
        SceneControlChanged.Invoke(isOn);
    }
}
