/*
 * Tests windows, message dialogs and banners: how they close, what the back key does to them and
 * when a waiting routine goes on. Windows are built by hand under one shared page node, so a test
 * can switch off or destroy the page beneath them. A closed window fades before it is destroyed,
 * so the tests step frames between closing and checking that it is gone.
 */
using System.Collections;
using Game.UI;
using Game.UI.Kit;

namespace Tests;

public sealed class WindowTests : IDisposable
{
    /// <summary>
    /// Frames to step so that a fade is surely over before the result is checked.
    /// </summary>
    const int Moving = 20;

    readonly FrameStage frame = new();
    readonly SceneNode page = new("page");

    public void Dispose() => frame.Dispose();

    [Fact]
    public void The_back_key_closes_the_foremost_window_and_each_goes_when_it_has_faded()
    {
        var (lower, upper) = (Open(), Open());
        frame.PressBackKey();
        Assert.True(lower.IsOpen);
        Assert.False(upper.IsOpen);
        // Closing has two stages: IsOpen is false at once, but the object stays until its fade is
        // over.
        Assert.True(upper != null);

        frame.Stage.Step(Moving);
        Assert.True(upper == null);
        frame.PressBackKey();
        frame.Stage.Step(Moving);
        Assert.True(lower == null);
    }

    [Theory]
    [InlineData("in its first frame")]
    [InlineData("twice")]
    [InlineData("on a page that is switched off")]
    [InlineData("on a page that is switched off before it has gone")]
    [InlineData("with its page")]
    public void It_can_be_closed_in_every_state(string when)
    {
        var window = Open();
        if (when != "in its first frame")
            frame.Stage.Step(Moving);
        page.Active = when != "on a page that is switched off";
        if (when == "with its page")
            page.Destroy();
        else
            window.Close();
        if (when == "twice")
            window.Close();
        // One frame lets the closing begin, so that the page below is switched off in the middle
        // of it.
        frame.Stage.Step();
        if (when.EndsWith("before it has gone"))
            page.Active = false;
        frame.Stage.Step(Moving);
        // A destroyed page compares equal to null and is left alone.
        if (page != null)
            page.Active = true;
        frame.Stage.Step();

        // The comparison with null is true for a destroyed component although the C# object still
        // exists, which is why IsOpen can be read after it.
        Assert.True(window == null && !window!.IsOpen);
        BackButtonControllerUtility.ClearAction();
        // Nothing is asserted after this; the key only has to find no trace of the window that
        // would throw.
        frame.PressBackKey();
    }

    [Fact]
    public void A_routine_goes_on_when_what_it_has_opened_is_answered()
    {
        var log = new List<string>();
        frame.Stage.Run(Steps());

        frame.Stage.Step(Moving);
        frame.Tap("OkButton");
        frame.Stage.Step(Moving);
        frame.Tap("YesButton");
        frame.Stage.Step(Moving);
        frame.PressBackKey();
        frame.Stage.Step();
        // OkButton lets the first wait end, YesButton answers the first question with True, and
        // the back key counts as a refusal of the second.
        Assert.Equal(["told", "True", "False"], log);

        IEnumerator Steps()
        {
            yield return MessageDialogCanvas.Tell("獲得道具。");
            log.Add("told");
            for (var i = 0; i < 2; i++)
            {
                var asked = MessageDialogCanvas.Ask("要使用嗎？");
                yield return asked;
                log.Add(asked.IsAccepted.ToString());
            }
        }
    }

    /// <summary>It doesn't stand there half faded when its place comes back, and nobody waits for its end.</summary>
    [Fact]
    public void A_banner_is_over_when_what_it_lies_on_is_put_away()
    {
        var banner = OneShotBanner.Create<OneShotBanner>("UI/Unit/Prefabs/UnitStrongly/LvUp", page).Play();
        frame.Stage.Step(Moving);
        Assert.False(banner.IsPlayEnd);

        page.Active = false;
        frame.Stage.Step();
        page.Active = true;
        // The banner counts as ended and has left the page, though its animation was cut off.
        Assert.Equal((true, 0), (banner.IsPlayEnd, page.Children.Count));
    }

    Window Open()
    {
        // The node stays off until all its components are attached, so the window doesn't come
        // alive without its canvas and its motion.
        var node = new SceneNode("window") { Active = false };
        node.SetParent(page, keepWorld: false);
        node.AddComponent<Canvas>();
        node.AddComponent<WindowMotion>().Window = node.AddComponent<CanvasGroup>();
        var window = node.AddComponent<Window>();
        node.Active = true;
        return window;
    }

    sealed class Window : GameWindow;
}
