/*
 * Drags a finger across the watch page and checks that the view follows when the drag begins in
 * the lower part, but stays put when it begins on the form. Drag sends the raw input, and Looking
 * opens the page's view to the test.
 */
using System.Numerics;
using Game.Tools;

namespace Tests;

public sealed class WatchPageTests : IDisposable
{
    readonly FrameStage frame = new();

    public void Dispose() => frame.Dispose();

    [Fact]
    public void A_finger_takes_along_what_is_looked_at_but_not_from_the_form()
    {
        frame.Stage.Resources.AddInFront(new FolderStore(Path.Combine(BuiltContent.Folder, "../../tests/demo")));
        var page = Live.Instantiate(Live.Resources.Load<SceneNode>("Tools/Watch"))!.AddComponent<Looking>();
        frame.Stage.Step(frames: 2);

        Drag(new Vector2(384, 900));
        var way = page.Seen.Rect!.Anchored;
        Drag(new Vector2(384, 300));

        Assert.True(way is { X: > 20, Y: > 20 }, $"{way}");
        Assert.Equal(way, page.Seen.Rect.Anchored);
    }

    /// <summary>
    /// Five moves of 20 add up to 100 in both directions, where the finger is lifted.
    /// </summary>
    void Drag(Vector2 from)
    {
        frame.Send(RawInputKind.PointerDown, from);
        for (var step = 1; step <= 5; step++)
            frame.Send(RawInputKind.PointerMoved, from + new Vector2(20 * step));
        frame.Send(RawInputKind.PointerUp, from + new Vector2(100));
    }

    sealed class Looking() : WatchPage(ToolGroup.Figures, "")
    {
        public SceneNode Seen => View;
    }
}
