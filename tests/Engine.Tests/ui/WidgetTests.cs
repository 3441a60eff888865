using System.Numerics;
using Engine;

namespace Tests;

public sealed class WidgetTests : IDisposable
{
    readonly UiStage ui = new();
    readonly List<object> log = [];

    public void Dispose() => ui.Dispose();

    [Fact]
    public void A_value_set_by_code_is_told_once_and_only_if_it_changes()
    {
        var toggle = ui.Add("Toggle", 0, 0, 50, 50).AddComponent<Toggle>();
        toggle.Changed.Add(value => log.Add(value));
        var slider = ui.Add("Slider", 0, 100, 100, 20).AddComponent<Slider>();
        slider.Max = 10;
        slider.Changed.Add(value => log.Add(value));

        (toggle.IsOn, slider.Value) = (false, 0);
        Assert.Empty(log);
        (toggle.IsOn, slider.Value) = (true, 20);
        (toggle.IsOn, slider.Value) = (true, 10);
        Assert.Equal([true, 10f], log);
    }

    [Fact]
    public void The_click_entry_of_a_tapped_toggle_sees_the_new_value()
    {
        var toggle = ui.Add("Toggle", 0, 0, 50, 50).AddComponent<Toggle>();
        toggle.Node.AddComponent<EventTrigger>().Add(PointerKind.Click, _ => log.Add(toggle.IsOn));

        ui.Tap(25, 25);

        Assert.Equal([true], log);
    }

    [Fact]
    public void Of_a_group_one_toggle_is_on()
    {
        var group = ui.Canvas.Node.AddComponent<ToggleGroup>();
        var toggles = Enumerable.Range(0, 3).Select(i => ui.Add("Tab" + i, i * 50, 0, 50, 50).AddComponent<Toggle>()).ToArray();
        foreach (var toggle in toggles)
            toggle.Group = group;

        toggles[0].IsOn = true;
        ui.Tap(75, 25);
        ui.Tap(75, 25);
        Assert.Equal([false, true, false], toggles.Select(toggle => toggle.IsOn));

        group.AllowsNone = true;
        ui.Tap(75, 25);
        Assert.DoesNotContain(toggles, toggle => toggle.IsOn);
    }

    [Fact]
    public void A_slider_follows_the_finger_inside_its_track()
    {
        var slider = ui.Add("Slider", 100, 100, 200, 20).AddComponent<Slider>();
        slider.Fill = ui.Add("Fill", 0, 0, 0, 20, slider.Node);
        (slider.Min, slider.Max, slider.IsWhole) = (1, 5, true);

        ui.Press(210, 110);
        Assert.Equal(3, slider.Value);
        Assert.Equal(0.5f, slider.Fill.Rect!.AnchorMax.X);
        ui.Move(900, 700);
        Assert.Equal(5, slider.Value);
    }

    (ScrollView Scroll, UiRect Content) AddList(ScrollMovement movement)
    {
        var scroll = ui.Add("List", 0, 0, 200, 300).AddComponent<ScrollView>();
        scroll.Movement = movement;
        scroll.Content = ui.Add("Content", 0, 0, 200, 900, scroll.Node);
        var content = scroll.Content.Rect!;
        content.AnchorMin = content.AnchorMax = content.Pivot = new Vector2(0, 1);
        content.Anchored = Vector2.Zero;
        return (scroll, content);
    }

    [Fact]
    public void A_thrown_list_glides_on_and_a_touch_stops_it()
    {
        var (scroll, content) = AddList(ScrollMovement.Elastic);

        ui.Press(100, 100);
        for (var y = 100; y <= 200; y += 20)
            ui.Move(100, y);
        ui.Release(100, 200);
        var released = content.Anchored.Y;
        Assert.InRange(released, 70, 100);
        ui.Stage.Step(frames: 20);
        Assert.InRange(content.Anchored.Y, released + 50, 599);

        ui.Press(100, 100);
        var held = content.Anchored.Y;
        ui.Stage.Step(frames: 20);
        Assert.Equal(held, content.Anchored.Y);
    }

    [Theory]
    [InlineData(ScrollMovement.Elastic, true)]
    [InlineData(ScrollMovement.Clamped, false)]
    public void A_list_pulled_past_its_start_comes_back(ScrollMovement movement, bool gives)
    {
        var (scroll, content) = AddList(movement);

        ui.Press(100, 200);
        ui.Move(100, 180);
        ui.Move(100, 80);
        Assert.Equal(gives, content.Anchored.Y < -30);
        Assert.InRange(content.Anchored.Y, -100, 0);

        ui.Release(100, 80);
        ui.Stage.Step(frames: 60);
        Assert.Equal(0, content.Anchored.Y, 0.01f);
        Assert.Equal(1, scroll.Share.Y, 0.01f);
    }

    [Fact]
    public void A_bar_moves_its_list_and_follows_it()
    {
        var (scroll, content) = AddList(ScrollMovement.Elastic);
        var bar = ui.Add("Bar", 200, 0, 20, 300).AddComponent<ScrollBar>();
        bar.Handle = ui.Add("Handle", 0, 0, 20, 0, bar.Node);
        scroll.VerticalBar = bar;
        ui.Stage.Step();
        Assert.Equal((1, 1 / 3f), (bar.Value, bar.Size));

        ui.Tap(210, 50);
        Assert.Equal((0, 600), (bar.Value, content.Anchored.Y));
        bar.Changed.Add(value => log.Add(value));
        content.Anchored = new Vector2(0, 300);
        ui.Stage.Step();
        Assert.Equal([0.5f], log);
    }

    /// <summary>A box whose list has room for three options.</summary>
    DropDown AddDropDown(int bottom, int options)
    {
        var box = ui.Add("Box", 100, bottom, 100, 40).AddComponent<DropDown>();
        (box.Options, box.Model) = ([.. Enumerable.Range(0, options).Select(option => $"{option}")], ui.Add("Model", 0, -120, 100, 120, box.Node));
        var content = ui.Add("Content", 0, 0, 100, 120, box.Model);
        content.Rect!.Pivot = content.Rect.AnchorMin = content.Rect.AnchorMax = new Vector2(0, 1);
        content.Rect.Anchored = Vector2.Zero;
        content.AddComponent<Column>();
        content.AddComponent<FitContent>().Height = true;
        ui.Add("Row", 0, 0, 100, 40, content).AddComponent<Button>();
        box.Model.AddComponent<ScrollView>().Content = content;
        box.Model.Active = false;
        return box;
    }

    [Fact]
    public void A_choice_from_an_open_list_closes_it()
    {
        var box = AddDropDown(bottom: 500, options: 3);
        box.Changed.Add(value => log.Add(value));

        ui.Tap(150, 520);
        Assert.Equal(3, box.Node.FindPath("Dropdown List/Content")!.Children.Count);
        ui.Tap(150, 440);
        Assert.Equal([1], log);
        Assert.False(box.IsOpen);

        ui.Tap(150, 520);
        ui.Tap(400, 100);
        Assert.False(box.IsOpen);
    }

    [Fact]
    public void A_long_list_opens_at_the_present_choice()
    {
        var box = AddDropDown(bottom: 500, options: 50);
        box.Value = 30;

        ui.Tap(150, 520);
        ui.Tap(150, 400);

        Assert.Equal(31, box.Value);
    }

    [Fact]
    public void A_list_without_room_below_opens_above()
    {
        var box = AddDropDown(bottom: 20, options: 3);

        ui.Tap(150, 40);
        ui.Tap(150, 120);

        Assert.Equal(1, box.Value);
    }

    (InputField Field, Text Label) AddField()
    {
        var field = ui.Add("Field", 100, 600, 200, 40).AddComponent<InputField>();
        var label = new SceneNode("Label");
        label.SetParent(field.Node, keepWorld: false);
        label.AddRect().Stretch();
        field.Label = label.AddComponent<Text>();
        (field.Label.Size, field.Label.Align) = (10, Alignment.Left);
        field.Changed.Add(text => log.Add(text));
        field.Ended.Add(text => log.Add("end " + text));
        return (field, field.Label);
    }

    [Fact]
    public void A_name_is_put_together_by_an_input_method()
    {
        var (field, label) = AddField();
        ui.Type("lost");
        ui.Tap(150, 620);
        ui.Type("汐");

        ui.Send(new RawInput(RawInputKind.Composition) { Text = "ㄧㄣ", Caret = 2 });
        Assert.Equal(("汐", "汐ㄧㄣ"), (field.Value, label.Value));
        // While letters are being put together, keys belong to the input method.
        ui.Press(Key.Backspace);
        ui.Send(new RawInput(RawInputKind.Composition), new RawInput(RawInputKind.Text) { Text = "音" });
        Assert.Equal("汐音", label.Value);

        ui.Tap(20, 20);
        Assert.Equal(["汐", "汐音", "end 汐音"], log);
        Assert.Null(ui.Stage.Input.TextArea);
    }

    [Fact]
    public void Letters_are_checked_one_by_one_and_the_back_key_only_leaves_the_field()
    {
        var (field, _) = AddField();
        (field.Accepts, field.Limit) = (InputContent.Integer, 4);
        field.Check = (_, _, letter) => letter == '7' ? '\0' : letter;
        field.Focus();

        ui.Type("1a27345");
        Assert.Equal("1234", field.Value);
        ui.Press(Key.Left);
        ui.Press(Key.Backspace);
        Assert.Equal("124", field.Value);
        ui.Press(Key.SelectAll);
        ui.Press(Key.Cut);
        ui.Press(Key.Paste);
        ui.Press(Key.Paste);
        Assert.Equal("1241", field.Value);

        field.Check = (_, _, _) => throw new InvalidOperationException("broken check");
        ui.Type("5");
        Assert.Contains("broken check", ui.Stage.LogLines[^1]);

        ui.Press(Key.Escape);
        Assert.False(field.IsFocused || ui.Stage.Held.WentUp(Key.Escape));
        ui.Press(Key.Escape);
        Assert.True(ui.Stage.Held.WentUp(Key.Escape));

        field.Value = "";
        field.Focus();
        ui.Press(Key.Escape);
        Assert.True(!field.IsFocused && ui.Stage.Held.WentUp(Key.Escape));
    }

    [Fact]
    public void Shift_and_a_double_click_select()
    {
        var (field, _) = AddField();
        field.Focus();
        ui.Type("old name");

        ui.Send(new RawInput(RawInputKind.KeyDown) { Key = Key.Home, IsShifted = true });
        ui.Type("鴉 信使");
        Assert.Equal("鴉 信使", field.Value);
        ui.Tap(290, 620);
        ui.Tap(290, 620);
        ui.Press(Key.Delete);
        Assert.Equal("鴉 ", field.Value);
    }

    /// <summary>Two buttons in a row, and a field below them.</summary>
    [Fact]
    public void The_keyboard_reaches_every_control_and_confirms()
    {
        Button Add(string name, float x)
        {
            var button = ui.Add(name, x, 700, 80, 40).AddComponent<Button>();
            button.Clicked.Add(() => log.Add(name));
            return button;
        }

        var yes = Add("yes", 200);
        Add("no", 100);
        var (field, _) = AddField();
        yes.Confirms = true;

        ui.Press(Key.Enter);
        ui.Press(Key.Tab);
        ui.Press(Key.Enter);
        ui.Press(Key.Tab);
        ui.Press(Key.Tab);
        Assert.True(field.IsFocused);
        ui.Press(Key.Tab);
        Assert.False(field.IsFocused);
        ui.Press(Key.Space);
        Assert.Equal(["yes", "no", "end ", "no"], log);

        // What was typed is sent with the same key, once.
        ui.Press(Key.Tab);
        ui.Press(Key.Tab);
        ui.Send(new RawInput(RawInputKind.KeyDown) { Key = Key.Enter }, new RawInput(RawInputKind.KeyDown) { Key = Key.Enter, IsRepeated = true });
        Assert.Equal(["end ", "yes"], log[4..]);

        // What lies under something else can't be confirmed.
        ui.Add("Curtain", 0, 0, 480, 800).AddComponent<Image>();
        ui.Send(new RawInput(RawInputKind.PointerMoved));
        ui.Press(Key.Enter);
        Assert.Equal(6, log.Count);
    }

    [Fact]
    public void The_pointer_says_what_it_is_over()
    {
        ui.Add("Button", 0, 0, 50, 50).AddComponent<Button>();
        AddField();

        var looks = new[] { (25f, 25f), (150f, 620f), (400f, 300f) }.Select(place =>
        {
            ui.Send(new RawInput(RawInputKind.PointerMoved) { Position = new Vector2(place.Item1, place.Item2) });
            return ui.Stage.Input.PointerLook;
        });
        Assert.Equal([PointerLook.Hand, PointerLook.Text, PointerLook.Arrow], looks);
    }
}
