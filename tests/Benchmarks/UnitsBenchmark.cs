using System.Diagnostics;
using Engine;
using Game;
using Game.Data;
using Game.Data.Model;
using Game.UI;
using Tests;
using static Game.UI.ChangeScenePrefabController;
using MemberAccount = Game.Member.MemberAccount;
using Stage = Engine.Stage;

namespace Benchmarks;

/// <summary>The unit list of somebody who owns 300: what opening it takes of the main thread, and a frame while it scrolls.</summary>
public sealed class UnitsBenchmark : Benchmark
{
    const int Units = 300, Rows = Units / 5;

    public override string Name => "units";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-units-");
        using (var stage = new Stage(new HeadlessDevice(folder.FullName), new FolderStore(Path.Combine(ContentFolder, "builtin"), Path.Combine(ContentFolder, "builtin.txt"))))
        {
            SharedObject.Init();
            GameLayers.Register();
            var texts = TextManager.Instance!.StartRoutine(TextManager.Instance.Setup(TextManager.LANGUAGE.JAPANESE));
            while (!texts.IsDone)
                stage.Step(1.0 / 60);
            Own();

            // The first time also reads the template and compiles the page.
            Open(stage);
            var list = Open(stage);
            Print("open", Enumerable.Range(0, 9).Select(_ => Time(() => list = Open(stage))).Order().ElementAt(4), "ms");

            var step = list.Pitch;
            void Scroll()
            {
                if (list.Scroll.Scrolled <= 0)
                    step = list.Pitch;
                if (list.Scroll.Scrolled >= (Rows - 8) * list.Pitch)
                    step = -list.Pitch;
                list.Scroll.Scrolled += step;
                stage.Step(1.0 / 60);
            }

            // Down and up, while the pictures come.
            for (var i = 0; i < Rows * 4; i++)
                Scroll();
            Print("ms", Median(Scroll), "ms");
            Print("allocated", Allocated(Scroll, calls: 1000), "bytes");
        }
        folder.Delete(recursive: true);
    }

    /// <summary>As the guild does it, until the page can be touched.</summary>
    static InfiniteScrollCustom Open(Stage stage)
    {
        Live.Find("Pages")?.DestroyNow();
        var node = new SceneNode("Pages") { Active = false };
        var pages = node.AddComponent<ChangeScenePrefabController>();
        pages.First = ScenePrefab.Char;
        pages.OriginalPrefabList.Add(new PageTemplate { Id = pages.First, Template = new TemplateLink("UI/Unit/Prefabs/UnitListCanvas") });
        node.Active = true;
        while (pages.NowScene != pages.First || !pages.IsEnableSceneControl)
            stage.Step(1.0 / 60);
        return ((UnitListController)pages.NowSceneObject!).infiniteScroll;
    }

    static double Time(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Everybody whom the game knows, several times over.</summary>
    static void Own()
    {
        MemberAccount.Reset("7");
        SampleData.LoadMaster();
        SampleData.LoadPlayer();
        var mine = DatabaseUser.CreateAsMyAccount();
        var masters = mine.GetAll<Unit>().Values.ToList();
        mine.Register(Enumerable.Range(1, Units).Select(id => new MemberCard
        {
            id = id, m_card_id = masters[id % masters.Count].id, rare = id % 6 + 1, lv = id % 100 + 1, lv_max = 100, limit_break_num = id % 4,
        }).ToList());
        new SceneNode("home").AddComponent<DataStorageWhenChangeScenePrefab>().Reload();
    }
}
