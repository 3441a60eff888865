/*
 * Measures a page built round an InfiniteScrollCustom, while a derived benchmark names the page,
 * its template and the records to show. Run prepares texts, master data and the player, then opens
 * the page repeatedly through Open and keeps the last list for scrolling. The local Scroll moves
 * that list by one row and steps the stage, turning round at both ends.
 */
using System.Diagnostics;
using Game.App;
using Game.UI.Kit;
using Tests;
using static Game.UI.Kit.ChangeScenePrefabController;
using Stage = Engine.Stage;

namespace Benchmarks;

/// <summary>A page with a long list: what opening it takes of the main thread, and a frame while it scrolls.</summary>
public abstract class ListPageBenchmark : Benchmark
{
    protected abstract ScenePrefab Page { get; }

    protected abstract string Template { get; }

    /// <summary>Gives the player what the list shows.</summary>
    protected abstract void Own(DatabaseUser mine);

    public sealed override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-list-");
        using (var stage = new Stage(new HeadlessDevice(folder.FullName), new FolderStore(Path.Combine(ContentFolder, "builtin"), Path.Combine(ContentFolder, "builtin.txt"))))
        {
            SharedObject.Init();
            GameLayers.Register();
            // The texts are set up by a routine, so the stage has to be stepped until it is done.
            var texts = TextManager.Instance!.StartRoutine(TextManager.Instance.Setup(TextManager.LANGUAGE.JAPANESE));
            while (!texts.IsDone)
                stage.Step(1.0 / 60);
            MemberAccount.Reset("7");
            SampleData.LoadMaster();
            SampleData.LoadPlayer();
            Own(DatabaseUser.CreateAsMyAccount());
            // Comes after Own, so the storage loads the records that Own has added.
            new SceneNode("home").AddComponent<DataStorageWhenChangeScenePrefab>().Reload();

            // The first time also reads the template and compiles the page.
            Open(stage);
            var list = Open(stage);
            // The fifth of nine sorted times is the median. Each opening destroys the page before
            // it, so list must be replaced every time.
            Print("open", Enumerable.Range(0, 9).Select(_ => Time(() => list = Open(stage))).Order().ElementAt(4), "ms");

            // The end is the content's height less the view's: 3000 in a view of 800 can scroll by
            // 2200.
            var (step, end) = (list.Pitch, list.Scroll.Content!.AddRect().Height - list.Scroll.Node.AddRect().Height);
            void Scroll()
            {
                if (list.Scroll.Scrolled <= 0)
                    step = list.Pitch;
                if (list.Scroll.Scrolled >= end)
                    step = -list.Pitch;
                list.Scroll.Scrolled += step;
                stage.Step(1.0 / 60);
            }

            // Down and up, while the pictures come.
            for (var i = 0; i < end / list.Pitch * 4; i++)
                Scroll();
            // The loop above has made about two trips down and up, which stay out of the figures.
            Print("ms", Median(Scroll), "ms");
            Print("allocated", Allocated(Scroll, calls: 1000), "bytes");
        }
        folder.Delete(recursive: true);
    }

    /// <summary>As the guild does it, until the page can be touched.</summary>
    InfiniteScrollCustom Open(Stage stage)
    {
        // The old page goes at once, so that only one node called "Pages" exists when the next is
        // made.
        Live.Find("Pages")?.DestroyNow();
        // Kept inactive until First and the template list are set, so the controller does not
        // start without them.
        var node = new SceneNode("Pages") { Active = false };
        var pages = node.AddComponent<ChangeScenePrefabController>();
        pages.First = Page;
        pages.OriginalPrefabList.Add(new PageTemplate { Id = pages.First, Template = new TemplateLink(Template) });
        node.Active = true;
        // Being the current page is not enough: the opening counts as finished only when control
        // is enabled too.
        while (pages.NowScene != pages.First || !pages.IsEnableSceneControl)
            stage.Step(1.0 / 60);
        return pages.NowSceneObject!.Node.GetInTree<InfiniteScrollCustom>()!;
    }

    static double Time(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
