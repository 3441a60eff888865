using System.Numerics;
using Engine;

namespace Tests;

public sealed class PointerTests : IDisposable
{
    static readonly PointerKind[] Usual = [PointerKind.Down, PointerKind.Up, PointerKind.Click, PointerKind.Exit];
    static readonly PointerKind[] Dragging = [PointerKind.BeginDrag, PointerKind.Drag, PointerKind.EndDrag];

    readonly UiStage ui = new();
    readonly List<string> log = [];

    public void Dispose() => ui.Dispose();

    /// <summary>Writes what happens to a node as "Name: Kind".</summary>
    void Watch(SceneNode node, params PointerKind[] kinds)
    {
        var trigger = node.AddComponent<EventTrigger>();
        foreach (var kind in kinds)
            trigger.Add(kind, _ => log.Add($"{node.Name}: {kind}"));
    }

    Button AddButton(string name, float x, float y, SceneNode? parent = null)
    {
        var button = ui.Add(name, x, y, 100, 50, parent).AddComponent<Button>();
        button.Clicked.Add(() => log.Add(name + " clicked"));
        return button;
    }

    [Fact]
    public void A_tap_however_long_is_down_up_click_exit()
    {
        Watch(AddButton("A", 0, 0).Node, Usual);

        ui.Press(50, 25);
        ui.Stage.Step(frames: 120);
        ui.Release(52, 25);

        Assert.Equal(["A: Down", "A: Up", "A clicked", "A: Click", "A: Exit"], log);
    }

    [Fact]
    public void Pulling_a_list_by_a_button_takes_the_press_from_the_button()
    {
        var view = ui.Add("List", 0, 0, 200, 300);
        var content = ui.Add("Content", 0, -300, 200, 600, view);
        view.AddComponent<ScrollView>().Content = content;
        Watch(AddButton("A", 0, 400, content).Node, PointerKind.Down, PointerKind.Up, PointerKind.Click);

        ui.Press(50, 125);
        ui.Move(50, 145);
        log.Add("moved");
        ui.Release(50, 145);
        Assert.Equal(["A: Down", "A: Up", "moved"], log);

        log.Clear();
        ui.Tap(50, 145);
        Assert.Contains("A clicked", log);
    }

    [Theory]
    [InlineData(true, 0.2, 135f, 150f)]
    [InlineData(false, 0.4, 135f, 150f)]        // held too long
    [InlineData(false, 0.2, 135f, 160f)]
    [InlineData(false, 0.2, 135f, 200f, 135f)]  // scrolled on purpose, and back
    public void A_short_tap_that_slips_in_a_list_still_counts(bool counts, double seconds, params float[] way)
    {
        var view = ui.Add("List", 0, 0, 200, 300);
        var scroll = view.AddComponent<ScrollView>();
        (scroll.Content, scroll.Slip) = (ui.Add("Content", 0, -300, 200, 600, view), 30);
        AddButton("A", 0, 400, scroll.Content);

        ui.Press(50, 125);
        ui.Stage.Step((int)(seconds * 60));
        foreach (var y in way)
            ui.Move(50, y);
        ui.Release(50, way[^1]);

        Assert.Equal(counts ? ["A clicked"] : [], log);
    }

    [Theory]
    [InlineData(100, true)]
    [InlineData(800, false)]
    public void Whoever_stops_a_list_that_runs_taps_nothing_in_it(float speed, bool counts)
    {
        var view = ui.Add("List", 0, 0, 200, 300);
        var scroll = view.AddComponent<ScrollView>();
        scroll.Content = ui.Add("Content", 0, -300, 200, 600, view);
        AddButton("A", 0, 400, scroll.Content);
        scroll.Velocity = new(0, speed);

        ui.Press(50, 125);
        ui.Release(50, 125);
        ui.Tap(50, 125);

        Assert.Equal(counts ? ["A clicked", "A clicked"] : ["A clicked"], log);
        Assert.Equal(Vector2.Zero, scroll.Velocity);
    }

    [Fact]
    public void An_icon_dropped_on_a_slot_reaches_the_slot_first()
    {
        Watch(ui.Add("Slot", 200, 0, 50, 50), PointerKind.Enter, PointerKind.Drop, PointerKind.Exit);
        var icon = ui.Add("Icon", 0, 0, 50, 50);
        icon.AddComponent<CanvasGroup>().TakesTouches = true;
        Watch(icon, [.. Usual, .. Dragging]);

        ui.Press(25, 25);
        ui.Move(32, 25);
        Assert.Equal(["Icon: Down"], log);
        icon.GetComponent<CanvasGroup>()!.TakesTouches = false;
        ui.Move(225, 25);
        ui.Release(225, 25);

        Assert.Equal(["Icon: Down", "Icon: Exit", "Slot: Enter", "Icon: BeginDrag", "Icon: Drag", "Icon: Up", "Slot: Drop", "Icon: EndDrag", "Slot: Exit"], log);
    }

    [Fact]
    public void Switching_input_off_or_leaving_the_game_ends_a_press_without_a_click()
    {
        Watch(AddButton("A", 0, 0).Node, Usual);
        Watch(ui.Add("Icon", 200, 0, 50, 50), Dragging);

        ui.Press(50, 25);
        ui.Stage.Events.SwitchOff();
        ui.Stage.Events.SwitchOn();
        ui.Release(50, 25);
        Assert.Equal(["A: Down", "A: Exit"], log);

        log.Clear();
        ui.Press(50, 25);
        ui.Stage.NotifyPaused(true);
        Assert.False(ui.Stage.Held.IsHeld());
        ui.Release(50, 25);
        Assert.Equal(["A: Down", "A: Exit"], log);

        log.Clear();
        ui.Press(225, 25);
        ui.Move(245, 25);
        ui.Stage.Events.SwitchOff();
        Assert.Equal(["Icon: BeginDrag", "Icon: Drag", "Icon: EndDrag"], log);
    }

    [Fact]
    public void High_priority_overrules_low()
    {
        var events = ui.Stage.Events;

        events.SwitchOff(highPriority: true);
        events.SwitchOff();
        events.SwitchOn();
        Assert.False(events.IsOn);

        events.SwitchOn(highPriority: true);
        events.SwitchOff();
        events.SwitchOn();
        Assert.True(events.IsOn);
    }

    [Fact]
    public void Touches_reach_only_what_takes_them()
    {
        SceneNode[] Cover(Action<SceneNode> change)
        {
            var cover = ui.Add("Cover", 0, 0, 100, 100);
            change(cover);
            var hits = ui.Stage.Events.FindAt(new Vector2(50, 50)).ToArray();
            cover.DestroyNow();
            return hits;
        }
        var below = ui.Add("Below", 0, 0, 100, 100);

        Assert.Equal(["Cover", "Below"], Cover(cover => cover.GetComponent<Image>()!.Color = Color.Clear).Select(node => node.Name));
        Action<SceneNode>[] hidden =
        [
            cover => cover.GetComponent<Image>()!.Enabled = false,
            cover => cover.GetComponent<Image>()!.TakesTouches = false,
            cover => cover.Transform.LocalScale = Vector3.Zero,
            cover => cover.AddComponent<CanvasGroup>().TakesTouches = false,
            cover => (cover.AddComponent<CanvasGroup>().TakesTouches, cover.AddComponent<Canvas>().SortingOrder) = (false, 5),
            cover => cover.AddComponent<Canvas>().TakesTouches = false,
            cover => cover.AddComponent<Canvas>().Enabled = false,
            cover => cover.SiblingIndex = 0,
        ];
        Assert.All(hidden, change => Assert.Same(below, Cover(change)[0]));
    }

    [Fact]
    public void A_button_that_is_not_interactable_or_disabled_does_not_click()
    {
        var button = AddButton("A", 0, 0);

        button.Interactable = false;
        ui.Tap(50, 25);
        ui.Stage.Events.Click(button.Node);
        (button.Interactable, button.Enabled) = (true, false);
        ui.Tap(50, 25);
        Assert.Empty(log);

        button.Enabled = true;
        ui.Stage.Events.Click(button.Node);
        Assert.Equal(["A clicked"], log);
    }

    [Theory]
    [InlineData("is covered", 0.05, 90, "A")]
    [InlineData("is covered", 0.25, 110, "A")]
    [InlineData("is covered", 0.35, 90, "A Cover")]
    [InlineData("is covered", 0.05, 150, "A Cover")]         // another place
    [InlineData("is covered slowly", 0.02, 90, "A")]         // in one long frame
    [InlineData("goes", 0.05, 90, "A")]                      // what lay behind
    [InlineData("means something else", 0.05, 90, "A")]
    [InlineData("stays", 0.02, 90, "A A")]
    [InlineData("stays", 0.02, 110, "A Beside")]             // neighbours that were there all the time
    public void The_second_tap_of_a_double_one_reaches_only_what_was_there(string change, double seconds, float x, string reached)
    {
        AddButton("Behind", 0, 0);
        AddButton("Beside", 100, 0);
        var button = AddButton("A", 0, 0);
        button.Clicked.Add(() =>
        {
            if (change == "goes")
                button.Node.Destroy();
            else if (change == "means something else")
                ui.Stage.Events.EndDoubleTap();
            else if (change.StartsWith("is covered", StringComparison.Ordinal))
                AddButton("Cover", 0, 0).Node.AddRect().Size = new Vector2(200, 50);
        });

        ui.Tap(90, 25);
        if (change == "is covered slowly")
            ui.Stage.Step(0.8);
        ui.Stage.Step((int)(seconds * 60));
        ui.Tap(x, 25);

        Assert.Equal(reached, string.Join(' ', log).Replace(" clicked", ""));
    }

    [Fact]
    public void A_tap_that_comes_too_soon_is_no_touch_at_all_but_pulls_lists()
    {
        var view = ui.Add("List", 0, 0, 200, 300);
        view.Active = false;
        Watch(view, [.. Usual, .. Dragging]);
        AddButton("A", 0, 0).Clicked.Add(() => view.Active = true);
        view.SiblingIndex = 1;

        ui.Tap(50, 25);
        ui.Press(50, 25);
        Assert.False(ui.Stage.Held.WentDown() || ui.Stage.Held.Touches.Count > 0);
        ui.Move(50, 60);
        ui.Release(50, 60);

        Assert.Equal(["A clicked", "List: BeginDrag", "List: Drag", "List: EndDrag", "List: Exit"], log);
    }

    [Fact]
    public void A_click_that_switches_input_off_still_ends_with_one_exit()
    {
        var button = AddButton("A", 0, 0);
        Watch(button.Node, Usual);
        button.Clicked.Add(() => ui.Stage.Events.SwitchOff());

        ui.Tap(50, 25);

        Assert.Equal(["A: Down", "A: Up", "A clicked", "A: Click", "A: Exit"], log);
    }

    [Fact]
    public void A_press_that_was_over_between_two_frames_counts_for_one_whole_frame()
    {
        AddButton("A", 0, 0);
        var input = ui.Stage.Held;

        ui.Tap(50, 25);
        Assert.True(input.WentDown() && input.IsHeld() && input.WentUp());
        Assert.Equal(["A clicked"], log);
        Assert.True(input.Touches is [{ WentDown: true, WentUp: true }]);

        ui.Stage.Step();
        Assert.False(input.WentDown() || input.IsHeld() || input.WentUp());
        Assert.Empty(input.Touches);
    }
}
