/*
 * Tests the controller that opens pages, keeps the way back and puts old pages away. The
 * constructor registers two small page templates in memory, starts the controller and waits for
 * Home; after that Go and Back each make one change and let it settle. TestPage plays a page that
 * is slow, busy or failing, as its settings say, and logs its starts and ends. NumberedPage
 * records the values it was handed. The log and the start hook are static for each thread, so the
 * constructor resets them before it steps any frames.
 */
using System.Collections;
using Game.UI;
using Game.UI.Kit;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Tests;

public sealed class PageStackTests : IDisposable
{
    /// <summary>
    /// The ids that share the TestPage template. Gacha must stay out, since a test needs an id that
    /// the controller has no template for.
    /// </summary>
    static readonly ScenePrefab[] Known = [ScenePrefab.Home, ScenePrefab.HomeInitial, ScenePrefab.Char, ScenePrefab.CharDetaill, ScenePrefab.Equip];

    readonly FrameStage frame = new();
    readonly ChangeScenePrefabController pages;

    public PageStackTests()
    {
        var store = new MemoryStore();
        store.Add("TestPage.xml", """<node><component type="Canvas"/><component type="TestPage"/></node>""");
        store.Add("NumberedPage.xml", """<node><component type="Canvas"/><component type="NumberedPage"/></node>""");
        // The store has to be in front before the controller looks for its first page.
        frame.Stage.Resources.AddInFront(store);
        // Off until the list and the first page are set, because the controller opens that page
        // once it is switched on.
        var node = new SceneNode("pages") { Active = false };
        pages = node.AddComponent<ChangeScenePrefabController>();
        pages.OriginalPrefabList = [.. Known.Select(id => new PageTemplate { Id = id, Template = new TemplateLink("TestPage") })];
        pages.First = ScenePrefab.Home;
        pages.OriginalPrefabList.Add(new PageTemplate { Id = ScenePrefab.CharSkill, Template = new TemplateLink("NumberedPage") });
        node.Active = true;
        TestPage.Log.Clear();
        TestPage.WhenStarted = null;
        frame.Stage.StepUntil(() => pages.NowSceneObject != null);
        Settle();
    }

    /// <summary>
    /// Throws while a NumberedPage is open, so tests of that page read NowSceneObject themselves.
    /// </summary>
    TestPage Now => (TestPage)pages.NowSceneObject!;

    public void Dispose() => frame.Dispose();

    [Fact]
    public void The_back_key_leads_back_the_whole_way_to_pages_as_they_were_left()
    {
        Go(ScenePrefab.Char);
        var list = Now;
        Go(ScenePrefab.CharDetaill);
        Assert.False(list.IsDisp);

        Back();
        Assert.Same(list, Now);
        Assert.True(list.IsDisp);
        Back();
        Assert.Equal(ScenePrefab.Home, pages.NowScene);
        // Home is the end of the way back, and another press changes nothing.
        Back();
        Assert.Equal(ScenePrefab.Home, pages.NowScene);
        // The same page object is used again, yet it is started and ended anew for each visit.
        Assert.Equal(["start Char", "end Char", "start Char", "end Char"], TestPage.Log.Where(line => line.EndsWith(" Char")));
    }

    [Fact]
    public void A_page_that_refuses_to_be_left_repeats_the_change_when_it_can()
    {
        Go(ScenePrefab.Char);
        Now.IsBusy = true;
        Go(ScenePrefab.Equip);
        // The refusal leaves both the page and the way back as they were and is told to the page
        // once.
        Assert.Equal((ScenePrefab.Char, ScenePrefab.Home, 1), (pages.NowScene, pages.BackTarget, Now.Cancelled));
        Assert.True(pages.IsEnableSceneControl);

        Now.IsBusy = false;
        pages.RetrySceneChange();
        Settle();
        Assert.Equal((ScenePrefab.Equip, ScenePrefab.Char), (pages.NowScene, pages.BackTarget));
        // The remembered change is used up by the first retry, so this one does nothing.
        pages.RetrySceneChange();
        Settle();
        Assert.Equal(ScenePrefab.Equip, pages.NowScene);
    }

    [Fact]
    public void A_page_finishes_what_it_has_shown_when_the_player_closes_the_window()
    {
        Go(ScenePrefab.Char);
        (Now.IsBusy, Now.FramesToFinish) = (true, 20);

        // No frame is stepped by the test after this call, so the call itself must run the 20
        // frames that the page needs.
        frame.Stage.NotifyQuitting();

        Assert.Equal((false, 1), (Now.IsBusy, Now.Cancelled));
    }

    [Fact]
    public void Letting_go_of_all_pages_leaves_the_new_one_and_the_way_home()
    {
        Go(ScenePrefab.Char);
        Go(ScenePrefab.CharDetaill);
        pages.ChangeSceneAndDeleteOldScene(ScenePrefab.Equip);
        Settle();

        // All older page objects are gone, CharDetaill too, although the way back still leads
        // there. It is therefore built anew on return.
        Assert.Equal([Now.Node], pages.Node.Children);
        Back();
        Assert.Equal(ScenePrefab.CharDetaill, pages.NowScene);
        // Char has dropped out of the way back, so Home follows directly.
        Back();
        Assert.Equal(ScenePrefab.Home, pages.NowScene);
    }

    [Fact]
    public void The_first_page_may_lead_on_while_it_is_still_being_opened()
    {
        // The page asks for the next change from within its own start, before the change that
        // opened it is over.
        TestPage.WhenStarted = id =>
        {
            if (id == ScenePrefab.HomeInitial)
                pages.ChangeScene(ScenePrefab.Home, deleteFlg: true);
        };
        Go(ScenePrefab.HomeInitial);
        Assert.Equal((ScenePrefab.Home, true), (pages.NowScene, pages.IsEnableSceneControl));
        Assert.Single(pages.Node.Children);
    }

    [Theory]
    [InlineData("a page that fails")]
    [InlineData("a page that the scene doesn't have")]
    public void The_player_is_told_and_stays_when_there_is(string what)
    {
        TestPage.WhenStarted = id => throw new InvalidOperationException(id.ToString());
        // Char fails while it starts, and Gacha has no template at all. Both must end with a
        // message and Home still usable.
        Go(what == "a page that fails" ? ScenePrefab.Char : ScenePrefab.Gacha);
        Assert.NotNull(Live.Find(nameof(MessageDialogCanvas)));
        Assert.Equal((ScenePrefab.Home, true, true), (pages.NowScene, Now.IsDisp, pages.IsEnableSceneControl));

        TestPage.WhenStarted = null;
        Go(ScenePrefab.Char);
        // The failed attempt left no entry on the way back.
        Assert.Equal((ScenePrefab.Char, ScenePrefab.Home), (pages.NowScene, pages.BackTarget));
    }

    [Fact]
    public void A_page_is_seen_until_the_next_one_is_ready_but_takes_no_touches()
    {
        Go(ScenePrefab.Char);
        var first = Now;
        // This stays with the page object and takes effect only when Char is opened a second time.
        Now.FramesToPrepare = 30;
        pages.ChangeScene(ScenePrefab.Equip);
        // Settle would step too far here: the page that was left is still displayed in the frame
        // when control returns.
        frame.Stage.StepUntil(() => pages.IsEnableSceneControl);
        Assert.Equal((true, false, true), (first.IsDisp, TakesTouches(first), TakesTouches(Now)));
        var left = Now;
        pages.ChangeScene(ScenePrefab.Char);
        // 20 of the 30 frames that Char needs, so the old page must still be visible.
        frame.Stage.Step(frames: 20);
        Assert.True(left.IsDisp);
        Settle();
        Assert.Equal((true, false), (TakesTouches(first), TakesTouches(left)));
    }

    [Fact]
    public void A_page_is_about_what_it_was_handed_until_it_is_handed_something_else()
    {
        Go(ScenePrefab.CharSkill, 3);
        var page = (NumberedPage)pages.NowSceneObject!;
        Go(ScenePrefab.Equip);
        Back();
        Back();
        Go(ScenePrefab.CharSkill, 4);
        pages.ChangeSceneAndDeleteOldScene(ScenePrefab.CharSkill, 5, ScenePrefab.Home);
        Settle();
        // The second 3 comes from going back to the page, which is handed its old value again. The
        // 4 and the 5 are new values, and one page object has seen all four.
        Assert.Equal([3, 3, 4, 5], page.Seen);

        Back();
        // The page takes an int, so a string can't open it and the player stays at Home.
        Go(ScenePrefab.CharSkill, "four");
        Assert.Equal(ScenePrefab.Home, pages.NowScene);
    }

    static bool TakesTouches(TestPage page) => page.Node.GetComponent<Canvas>()!.TakesTouches;

    /// <summary>
    /// Waits until the change is over, so tests that look into the middle of a change call
    /// ChangeScene directly.
    /// </summary>
    void Go(ScenePrefab id, object? given = null)
    {
        pages.ChangeScene(id, given: given);
        Settle();
    }

    void Back()
    {
        frame.PressBackKey();
        Settle();
    }

    /// <summary>Until the change has ended; the back key rests for some frames after each use.</summary>
    void Settle()
    {
        frame.Stage.StepUntil(() => pages.IsEnableSceneControl);
        frame.Stage.Step(frames: 10);
    }
}

/// <summary>Found by its name from the template above.</summary>
public sealed class TestPage : BasePagePrefab
{
    /// <summary>
    /// An initializer on a thread static field would run for one thread only, so Log makes the list
    /// on first use in each thread.
    /// </summary>
    [ThreadStatic] static List<string>? log;

    public static List<string> Log => log ??= [];

    /// <summary>
    /// The attribute is meant for the hidden field behind the property, which gives each thread a
    /// hook of its own.
    /// </summary>
    [field: ThreadStatic]
    internal static Action<ScenePrefab>? WhenStarted { get; set; }

    internal int FramesToPrepare { get; set; } = 1;

    internal bool IsBusy { get; set; }

    /// <summary>After being told that somebody wants to leave; without it, it stays busy.</summary>
    internal int FramesToFinish { get; set; }

    internal int Cancelled { get; private set; }

    /// <summary>
    /// The hook runs after the log entry and before the waiting, so it may throw or ask for another
    /// page while this one is still opening.
    /// </summary>
    protected override IEnumerator StartScene()
    {
        Log.Add($"start {Id}");
        WhenStarted?.Invoke(Id);
        for (var i = 0; i < FramesToPrepare; i++)
            yield return null;
    }

    public override bool IsChangeScene() => !IsBusy;

    /// <summary>
    /// Called after IsChangeScene has refused. It only ends the busy state, after FramesToFinish
    /// frames, and leaves repeating the change to the caller.
    /// </summary>
    public override void CancelChangeScene()
    {
        Cancelled++;
        if (FramesToFinish > 0)
            StartRoutine(Finish());
    }

    public override void EndScene() => Log.Add($"end {Id}");

    IEnumerator Finish()
    {
        for (var i = 0; i < FramesToFinish; i++)
            yield return null;
        IsBusy = false;
    }
}

/// <summary>
/// A page that is opened with a number. It keeps every value in order, which shows both how often
/// it was started and with what.
/// </summary>
public sealed class NumberedPage : BasePagePrefab<int>
{
    internal List<int> Seen { get; } = [];

    protected override IEnumerator? StartScene(int given)
    {
        Seen.Add(given);
        // There is nothing to wait for, so no routine is handed back.
        return null;
    }
}
