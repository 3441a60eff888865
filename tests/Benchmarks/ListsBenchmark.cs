/*
 * Scrolls a grid of 2,000 unit cells and checks that each shows the right face. MakeUnits
 * registers the cards and reads them back as UICharacter, and Fill binds them to the list and
 * notes the expected picture names. Fill must run before the first Scroll, which uses the list it
 * sets. Scroll moves one row, steps the stage and collects the camera, and IsWrong compares the
 * shown cells with the noted names.
 */
using System.Diagnostics;
using Game.App;
using Game.UI.Kit;
using Tests;
using Stage = Engine.Stage;

namespace Benchmarks;

/// <summary>A list of 2,000 units in real rows, scrolled by one row a frame: the whole frame but for the graphics card.</summary>
public sealed class ListsBenchmark : Benchmark
{
    const int Units = 2000, Columns = 5;

    /// <summary>
    /// The expected sprite name for each list index, written by Fill and read by IsWrong.
    /// </summary>
    readonly string[] faces = new string[Units];
    InfiniteScrollCustom list = null!;
    /// <summary>
    /// The next move, positive for down and negative for up. It starts at zero, but the first
    /// Scroll finds the list at the top and sets it.
    /// </summary>
    float step;

    public override string Name => "lists";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-lists-");
        using (var stage = new Stage(new HeadlessDevice(folder.FullName), new FolderStore(Path.Combine(ContentFolder, "builtin"))))
        {
            SharedObject.Init();
            var texts = TextManager.Instance!.StartRoutine(TextManager.Instance.Setup(TextManager.LANGUAGE.JAPANESE));
            while (!texts.IsDone)
                stage.Step(1.0 / 60);
            var camera = stage.Interface.Camera!;
            Fill(MakeUnits());
            var wrong = 0;
            void Scroll()
            {
                if (list.Scroll.Scrolled <= 0)
                    step = list.Pitch;
                // There are 2000 / 5 = 400 rows, and the turn comes 6 rows before that, at row
                // 394.
                if (list.Scroll.Scrolled >= (Units / Columns - 6) * list.Pitch)
                    step = -list.Pitch;
                list.Scroll.Scrolled += step;
                stage.Step(1.0 / 60);
                stage.Cameras.Collect(camera);
            }

            // Down and up once, while the pictures come.
            for (var i = 0; i < Units / Columns * 2; i++)
            {
                Scroll();
                // Counts cells per frame: one cell that keeps a wrong face for three frames adds
                // three.
                wrong += list.Shown.Count(shown => IsWrong(shown.Index, shown.Cell));
            }
            Print("ms", Median(Scroll), "ms");
            Print("allocated", Allocated(Scroll, calls: 1000), "bytes");
            Print("wrong", wrong, "");
        }
        folder.Delete(recursive: true);
    }

    void Fill(List<UICharacter> units)
    {
        // Keeps what follows the last slash, so "a/b/face" gives "face". Without a slash
        // LastIndexOf gives -1, and the range starts at 0 and keeps the whole path.
        for (var i = 0; i < Units; i++)
            faces[i] = units[i].IconPath[(units[i].IconPath.LastIndexOf('/') + 1)..];
        var page = new SceneNode("page").AddComponent<Canvas>().Node;
        var view = Live.Instantiate(Live.Resources.Load<SceneNode>("Kit/scroll-grid"), page)!;
        view.AddRect().Stretch();
        list = view.AddComponent<InfiniteScrollCustom>();
        (list.Cell, list.Count) = (Live.Resources.Load<SceneNode>("UI/Unit/Parts/UnitCell"), Units);
        // Bound before Reload, so the first cells can be filled. The index is the same one that
        // faces uses.
        list.Bind<UnitIconController>((index, icon) => icon.UpdateItem(index, units[index]));
        var start = Stopwatch.GetTimestamp();
        list.Reload();
        Print("open", Stopwatch.GetElapsedTime(start).TotalMilliseconds, "ms");
    }

    /// <summary>
    /// A cell whose picture has not come yet has no sprite and does not count as wrong.
    /// </summary>
    bool IsWrong(int index, SceneNode cell) => cell.GetInTree<UnitIconController>()!.IconImage.Image.Sprite is { } face && face.Name != faces[index];

    /// <summary>Everybody whom the game knows, many times over.</summary>
    static List<UICharacter> MakeUnits()
    {
        MemberAccount.Reset("7");
        SampleData.LoadMaster();
        var mine = DatabaseUser.CreateAsMyAccount();
        var masters = mine.GetAll<Unit>().Values.ToList();
        // The remainders mix the cards: id 7 gets rare 2, lv 8 and limit_break_num 3. The master
        // data must hold at least one Unit, or the remainder by Count throws.
        mine.Register(Enumerable.Range(1, Units).Select(id => new MemberCard
        {
            id = id, m_card_id = masters[id % masters.Count].id, rare = id % 6 + 1, lv = id % 100 + 1, lv_max = 100, limit_break_num = id % 4,
        }).ToList());
        var home = new SceneNode("home").AddComponent<DataStorageWhenChangeScenePrefab>();
        home.Reload();
        return [.. home.HaveUnitList.Values];
    }
}
