using System.Numerics;
using Engine;

namespace Tests;

public sealed class ListTests : IDisposable
{
    readonly UiStage ui = new();
    readonly Dictionary<SceneNode, int> filled = [];
    int fills;

    public void Dispose() => ui.Dispose();

    /// <summary>A list whose window is 200 wide and 300 high, with cells of 60 x 40.</summary>
    RecyclingList Make<T>(int count, Action<T>? lay = null, bool isHorizontal = false, bool isEndless = false, SceneNode? parent = null) where T : Layout, new()
    {
        var view = ui.Add("List", 100, 100, 200, 300, parent);
        var scroll = view.AddComponent<ScrollView>();
        (scroll.Horizontal, scroll.Vertical, scroll.Movement) = (isHorizontal, !isHorizontal, ScrollMovement.Clamped);
        scroll.Content = ui.Add("Content", 0, 0, 200, 300, view);
        var content = scroll.Content.Rect!;
        content.AnchorMin = content.AnchorMax = content.Pivot = new Vector2(0, 1);
        content.Anchored = Vector2.Zero;
        var layout = scroll.Content.AddComponent<T>();
        lay?.Invoke(layout);
        var list = view.AddComponent<RecyclingList>();
        (list.Cell, list.Count, list.IsEndless) = (ui.Add("Cell", 0, 0, 60, 40), count, isEndless);
        list.Cell.Active = false;
        list.Fill = (index, cell) => (filled[cell], fills) = (index, fills + 1);
        return list;
    }

    public static TheoryData<string, int, bool, bool> Shapes => new()
    {
        { "a column", 1, false, false },
        { "a grid of three", 3, false, false },
        { "a row", 1, true, false },
        { "a row without an end", 1, true, true },
    };

    [Theory, MemberData(nameof(Shapes))]
    public void Whatever_is_in_view_stands_in_its_place_with_its_own_thing_on_it(string shape, int lanes, bool isHorizontal, bool isEndless)
    {
        const int Count = 100, Pitch = 50;
        var list = lanes > 1
            ? Make<Grid>(Count, grid => (grid.CellSize, grid.Spacing, grid.Constraint, grid.ConstraintCount) = (new Vector2(60, 40), new Vector2(5, 10), GridConstraint.Columns, lanes))
            : isHorizontal ? Make<Row>(Count, row => row.Spacing = -10, isHorizontal, isEndless) : Make<Column>(Count, column => column.Spacing = 10);
        list.Reload();
        var dice = new Random(7);

        for (var i = 0; i < 60; i++)
        {
            list.Scroll.Scrolled = isEndless ? dice.Next(-9000, 9000) : dice.Next(0, Count / lanes * Pitch - 300);
            ui.Stage.Step();
            var (start, length) = (list.Scroll.Scrolled, isHorizontal ? 200 : 300);
            for (var line = (int)Math.Floor(start / Pitch); line * Pitch < start + length; line++)
                for (var lane = 0; lane < lanes; lane++)
                {
                    var place = isHorizontal ? new Vector2(line * Pitch, 0) : new Vector2(lane * 65, line * Pitch);
                    var cell = list.Scroll.Content!.Children.Single(cell => cell.Active && Corner(cell) == place);
                    Assert.Equal((line * lanes + lane + Count * 10) % Count, filled[cell]);
                }
        }
        Assert.InRange(list.Scroll.Content!.Children.Count, 1, 13 * lanes);
        Assert.NotEmpty(shape);
    }

    [Fact]
    public void A_list_that_has_become_shorter_stays_where_there_is_still_something()
    {
        var list = Make<Column>(100);
        list.Reload();
        list.ScrollTo(50);
        Assert.Equal(50 * 40, list.Scroll.Scrolled);
        list.Reload(keepPosition: true);
        Assert.Equal(50 * 40, list.Scroll.Scrolled);

        list.Count = 20;
        list.Reload(keepPosition: true);
        Assert.Equal(20 * 40 - 300, list.Scroll.Scrolled);
        Assert.Equal(Enumerable.Range(10, 10), list.Shown.Select(shown => shown.Index));
        list.Count = 0;
        list.Reload();
        Assert.DoesNotContain(list.Scroll.Content!.Children, cell => cell.Active);
    }

    [Fact]
    public void A_page_that_is_switched_off_is_filled_once_it_is_seen()
    {
        var page = ui.Add("Page", 0, 0, 480, 800);
        page.Active = false;
        var list = Make<Column>(100, parent: page);
        list.Reload();
        list.ScrollTo(30);
        Assert.Equal(0, fills);

        page.Active = true;
        ui.Stage.Step();
        Assert.Equal(30 * 40, list.Scroll.Scrolled);
        Assert.Contains(30, filled.Values);
    }

    [Theory]
    [InlineData(60, false, 1)]      // two fifths of a page
    [InlineData(40, false, 0)]
    [InlineData(180, false, 1)]
    [InlineData(-60, false, 0)]     // nothing stands before the first
    [InlineData(-60, true, 4)]
    public void A_pull_turns_pages_as_far_as_it_went(int pull, bool isEndless, int expected)
    {
        var pages = MakePages(isEndless);
        ui.Press(290, 200);
        ui.Move(290 - 10 * Math.Sign(pull), 200);
        ui.Move(290 - 10 * Math.Sign(pull) - pull, 200);
        ui.Stage.Step(frames: 30);
        ui.Release(290 - 10 * Math.Sign(pull) - pull, 200);
        ui.Stage.Step(frames: 60);

        Assert.Equal(expected, pages.PageInView);
        Assert.Equal(0, pages.Scrolled % 150, 0.01f);
    }

    [Fact]
    public void Without_an_end_it_takes_the_shorter_way()
    {
        var pages = MakePages(isEndless: true);
        pages.GoTo(4);
        ui.Stage.Step(frames: 60);
        Assert.Equal((4, -150), (pages.PageInView, pages.Scrolled));
        pages.GoTo(0);
        ui.Stage.Step(frames: 60);
        Assert.Equal((0, 0), (pages.PageInView, pages.Scrolled));
    }

    PagedView MakePages(bool isEndless)
    {
        var view = ui.Add("View", 100, 100, 200, 300);
        var pages = view.AddComponent<PagedView>();
        pages.Content = ui.Add("Pages", 0, 0, 150 * 4 + 200, 300, view);
        pages.Movement = isEndless ? ScrollMovement.Unrestricted : ScrollMovement.Elastic;
        pages.SetPages(5, 150, isEndless);
        return pages;
    }

    /// <summary>Counted from the upper left corner of the content, downwards.</summary>
    static Vector2 Corner(SceneNode cell) => new(cell.Rect!.OffsetMin.X, -cell.Rect.OffsetMax.Y);
}
