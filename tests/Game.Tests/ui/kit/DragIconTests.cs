/*
 * Tests carrying icons from place to place with raw pointer events. The constructor lays out two
 * places, each with an icon of the same number as its child, and every drop on a place is logged
 * as "icon on place". Press, Move and Release send the single events and Drag joins them, so a
 * test can disturb the page between two of them. DragIcon.Carried is static and must be empty
 * again after each drag, or no other icon could be lifted.
 */
using System.Numerics;
using Game.UI.Kit;

namespace Tests;

public sealed class DragIconTests : IDisposable
{
    const int Size = 100;

    readonly FrameStage frame = new();
    readonly SceneNode screen = new("screen");
    readonly List<string> log = [];

    public DragIconTests()
    {
        screen.AddComponent<Canvas>();
        for (var i = 0; i < 2; i++)
            AddPlace(i);
        frame.Stage.Step();
    }

    public void Dispose() => frame.Dispose();

    [Fact]
    public void A_place_is_told_who_was_put_on_it_and_the_icon_lies_where_it_was()
    {
        var icon = Icon(0);
        var (home, place) = (icon.Node.Parent, icon.Transform.Position);
        Drag(from: 0, to: 1);
        Assert.Equal(["0 on 1"], log);
        // A drop only reports. The icon is back under its old parent at once, so whoever handles
        // Dropped has to make the change itself.
        Assert.Same(home, icon.Node.Parent);
        Assert.Equal(place, icon.Transform.Position);
        Assert.Null(DragIcon.Carried);
    }

    [Fact]
    public void Dropped_beside_all_places_it_glides_home()
    {
        var place = Icon(0).Transform.Position;
        Press(0);
        Move(new(0, 300));
        Release(new(0, 300));
        // The icon is still on its way in the frame of the release, and 12 frames later it lies
        // exactly where it began.
        Assert.NotEqual(place, Icon(0).Transform.Position);
        frame.Stage.Step(frames: 12);
        Assert.Equal(place, Icon(0).Transform.Position);
        Assert.Empty(log);
    }

    [Fact]
    public void An_icon_that_goes_while_it_is_carried_lets_others_be_carried()
    {
        Press(0);
        Move(new(0, 300));
        Assert.Same(Icon(0), DragIcon.Carried);
        // The icon goes without getting a release, so it has to clear Carried by itself.
        Icon(0).Node.DestroyNow();
        Release(new(0, 300));

        Assert.Null(DragIcon.Carried);
        Drag(from: 1, to: 0);
        Assert.Equal(["1 on 0"], log);
    }

    [Fact]
    public void A_page_that_is_left_in_the_middle_has_everything_in_its_place_again()
    {
        var home = Icon(0).Node.Parent;
        Press(0);
        Move(new(0, 300));
        // The release below comes while the page is off, so switching it off must already end the
        // drag.
        screen.Active = false;
        Release(new(0, 300));
        screen.Active = true;
        Assert.Same(home, Icon(0).Node.Parent);
        Drag(from: 0, to: 1);
        Assert.Equal(["0 on 1"], log);
    }

    [Fact]
    public void An_icon_in_a_list_scrolls_with_it_until_it_is_pulled_out()
    {
        var list = Add("list", screen, 0);
        // The list lies 200 below the row of places, so that pulling the icon up to a place takes
        // it out of the list.
        list.Rect!.Anchored = new Vector2(0, -200);
        var content = Add("content", list, 0);
        // The content is four times as high as the list, which gives it room to scroll.
        content.Rect!.Size = new Vector2(Size, 4 * Size);
        list.AddComponent<ScrollView>().Content = content;
        var icon = Add("listed", content, 0).AddComponent<ListedDragIcon>();
        // Neither place has this number, so the log can't confuse the icon with the other two.
        icon.Place = -1;
        frame.Stage.Step();

        var start = screen.GetComponent<Canvas>()!.ToScreen(icon.Transform.Position);
        frame.Send(RawInputKind.PointerDown, start);
        // 30 along the list still belongs to scrolling, and nothing is carried yet.
        Move(start + new Vector2(0, 30));
        Assert.Null(DragIcon.Carried);
        Move(PlaceOf(1));
        Assert.Same(icon, DragIcon.Carried);
        Release(PlaceOf(1));
        Assert.Equal(["-1 on 1"], log);
        Assert.Same(content, icon.Node.Parent);
    }

    [Fact]
    public void A_tap_that_trembles_is_a_tap()
    {
        Icon(0).Node.AddComponent<Button>().Clicked.Add(() => log.Add("tap"));
        Press(0);
        // 12 to the side is too little to start a drag, so the click still counts and no drop is
        // logged.
        Move(PlaceOf(0) + new Vector2(12, 0));
        Release(PlaceOf(0) + new Vector2(12, 0));
        Assert.Equal(["tap"], log);
    }

    void AddPlace(int number)
    {
        // The places lie at x = -100 and x = 100. With a width of 100 they leave a gap between
        // them.
        var place = Add($"place{number}", screen, number * 200 - 100);
        var target = place.AddComponent<DropPlace>();
        target.Place = number;
        target.Dropped.Add(icon => log.Add($"{icon.Place} on {number}"));
        Add($"icon{number}", place, 0).AddComponent<DragIcon>().Place = number;
    }

    static SceneNode Add(string name, SceneNode parent, float x)
    {
        var node = new SceneNode(name);
        node.SetParent(parent, keepWorld: false);
        (node.AddRect().Anchored, node.Rect!.Size) = (new Vector2(x, 0), new Vector2(Size));
        node.AddComponent<Image>();
        return node;
    }

    /// <summary>
    /// Looks the icon up by name at each call, so it is found wherever a drag has put it, but this
    /// throws once it is destroyed.
    /// </summary>
    static DragIcon Icon(int number) => Live.Find($"icon{number}")!.GetComponent<DragIcon>()!;

    /// <summary>
    /// Pointer events need screen coordinates, so the place's position is converted by the canvas.
    /// </summary>
    Vector2 PlaceOf(int number) => screen.GetComponent<Canvas>()!.ToScreen(Live.Find($"place{number}")!.Transform.Position);

    void Drag(int from, int to)
    {
        Press(from);
        Move(PlaceOf(to));
        Release(PlaceOf(to));
    }

    void Press(int number) => frame.Send(RawInputKind.PointerDown, PlaceOf(number));

    void Move(Vector2 place) => frame.Send(RawInputKind.PointerMoved, place);

    void Release(Vector2 place) => frame.Send(RawInputKind.PointerUp, place);
}
