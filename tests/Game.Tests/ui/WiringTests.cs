/*
 * Tests how buttons, toggles, flick panels and colour gradients react to real pointer input and
 * drawing. Add puts the component under test on a node called Control below a shared canvas, and
 * the frame helper presses or taps it by that name. Handlers write to a log or a list, which is
 * compared once enough frames have passed.
 */
using System.Numerics;
using Game.UI;

namespace Tests;

public sealed class WiringTests : IDisposable
{
    readonly FrameStage frame = new();
    readonly SceneNode canvas = new("Canvas");
    readonly List<string> log = [];

    public WiringTests() => canvas.AddComponent<Canvas>();

    public void Dispose() => frame.Dispose();

    /// <summary>
    /// 30 frames stay below the second and 62 go just past it.
    /// </summary>
    [Theory]
    [InlineData(30, "tap")]
    [InlineData(62, "long")]
    public void A_button_held_for_a_second_does_something_else(int frames, string expected)
    {
        Add<Button>().SetButtonOnClickAndOnLongClick(() => log.Add("tap"), () => log.Add("long"));
        frame.Press("Control");
        frame.Stage.Step(frames);
        frame.Release("Control");
        // The extra frames would show a handler that comes late or a tap that follows a long
        // press.
        frame.Stage.Step(frames: 60);
        Assert.Equal([expected], log);
    }

    [Fact]
    public void A_held_button_repeats_faster_and_faster_and_rests_while_it_cannot_be_used()
    {
        var times = new List<double>();
        var button = Add<Button>();
        button.SetButtonOnClickAndOnLongClick(null, () => times.Add(Live.Clock.Time), new RepeatedleSetting(true, 1, 0.2f, 0.2f));
        var start = Live.Clock.Time;
        frame.Press("Control");
        frame.Stage.Step(frames: 120);
        // The first call comes after 1 second and the next 0.8 seconds later, so the gap has
        // shrunk by 0.2.
        Assert.Equal([1.0, 1.8], times.Select(time => Math.Round(time - start, 1)));

        button.Interactable = false;
        frame.Stage.Step(frames: 120);
        Assert.Equal(2, times.Count);
        button.Interactable = true;
        frame.Stage.Step(frames: 30);
        // The pointer was never released, so the hold goes on by itself once the button can be
        // used again, and one more call fits into 30 frames.
        Assert.Equal(3, times.Count);
    }

    [Fact]
    public void A_toggle_tells_every_change_and_with_an_event_list_every_tap()
    {
        var toggle = Add<Toggle>();
        toggle.SetToggleOnClick(() => log.Add("old"));
        // Wiring again replaces the earlier handler: "old" is missing from the log below.
        toggle.SetToggleOnClick(() => log.Add("changed"));
        toggle.IsOn = true;
        frame.Tap("Control");
        // One entry is from setting IsOn in code and one from the tap.
        Assert.Equal(["changed", "changed"], log);

        log.Clear();
        // The earlier handler has to go, or its entries would mix with those of the new wiring.
        toggle.Changed.Clear();
        toggle.Node.AddComponent<EventTrigger>();
        toggle.SetToggleOnClick(() => log.Add("tapped"));
        toggle.IsOn = !toggle.IsOn;
        frame.Tap("Control");
        // With an EventTrigger on the node, setting IsOn in code stays silent and only the tap is
        // told.
        Assert.Equal(["tapped"], log);
    }

    /// <summary>
    /// The limit itself doesn't count: 31 is a swipe and 30 is none. At -10, -40 only the vertical
    /// part is long enough, and an even diagonal such as 40, 40 has no direction at all.
    /// </summary>
    [Theory]
    [InlineData(31, 0, FlickPanel.DIRECTION.NOT_MOVE, FlickPanel.DIRECTION.RIGHT)]
    [InlineData(30, 0, FlickPanel.DIRECTION.NOT_MOVE, FlickPanel.DIRECTION.NOT_MOVE)]
    [InlineData(-10, -40, FlickPanel.DIRECTION.DOWN, FlickPanel.DIRECTION.NOT_MOVE)]
    [InlineData(40, 40, FlickPanel.DIRECTION.NOT_MOVE, FlickPanel.DIRECTION.NOT_MOVE)]
    public void A_swipe_has_one_direction_or_none(int right, int up, FlickPanel.DIRECTION vertical, FlickPanel.DIRECTION horizontal)
    {
        var told = new List<(FlickPanel.DIRECTION, FlickPanel.DIRECTION)>();
        Add<FlickPanel>().FlickCallback = (v, h) => told.Add((v, h));
        var middle = Live.Stage.Screen.Size / 2;
        frame.Send(RawInputKind.PointerDown, middle);
        frame.Send(RawInputKind.PointerUp, middle + new Vector2(right, up));
        Assert.Equal([(vertical, horizontal)], told);
    }

    [Fact]
    public void Two_colours_run_into_each_other_from_top_to_bottom()
    {
        var gradient = Add<GradientColor>();
        (gradient.gradientMode, gradient.firstColor, gradient.secondColor) = (GradientColor.GradientMode.GlobalFullRect, Color.White, Color.Black);
        frame.Stage.Step();
        var corners = frame.Stage.Cameras.Collect(Live.Stage.Interface.Camera!).Vertices.ToArray();
        // The last four vertices are the control's rectangle, its two upper corners before the two
        // lower ones.
        Assert.Equal([Color.White, Color.White, Color.Black, Color.Black], corners[^4..].Select(corner => Unpack(corner.Color)));
    }

    /// <summary>
    /// The name must stay Control, since Press, Release and Tap look for it. The node covers 200 by
    /// 200 around the middle of the canvas, where the swipes begin.
    /// </summary>
    T Add<T>() where T : Component, new()
    {
        var node = new SceneNode("Control");
        node.SetParent(canvas, keepWorld: false);
        node.AddRect().Size = new Vector2(200);
        node.AddComponent<Image>();
        return node.AddComponent<T>();
    }

    /// <summary>
    /// Takes the bytes from the lowest upwards, so 0x04030201 is handed on as 1, 2, 3, 4.
    /// </summary>
    static Color Unpack(uint color) => Color.FromBytes((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
}
