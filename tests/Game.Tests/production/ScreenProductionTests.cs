/*
 * Checks that a ScreenProduction gives back all it took from a page, whether it plays to its end,
 * is unknown, fails in preparation or loses its node. Each case hides a button and lifts a circle
 * to another layer, then steps the stage and compares.
 */
using Game.Production;
using Game.UI.Kit;

namespace Tests;

public sealed class ScreenProductionTests : IDisposable
{
    readonly TestProductions stage = new();
    readonly SceneNode page = new("page");

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("it has played", nameof(ShortProduction))]
    [InlineData("there is no such production", "nobodyKnowsIt")]
    [InlineData("it could not be prepared", nameof(ShortProduction))]
    [InlineData("its page has gone", nameof(ShortProduction))]
    public void All_is_as_before_when(string what, string name)
    {
        // The branches below compare the case's text literally, so a text changed only in
        // InlineData would skip its branch unnoticed.
        var pages = new SceneNode("pages").AddComponent<ChangeScenePrefabController>();
        var (button, circle, layer) = (Add("button"), Add("circle"), new SceneNode("layer"));
        var place = circle.Transform.LocalPosition;

        var playing = ScreenProduction.Play(null, name, screen =>
        {
            screen.Hide(button);
            screen.Lift(circle, layer);
            // Thrown after Hide and Lift, so that there is something to put back.
            if (what == "it could not be prepared")
                throw new InvalidOperationException("broken");
        });
        if (what == "it has played")
            Assert.False(pages.IsEnableSceneControl);
        if (what == "its page has gone")
            playing.Node.DestroyNow();
        stage.Stage.Step(frames: 30);

        Assert.True(((IPending)playing).IsDone && pages.IsEnableSceneControl && button.Active);
        Assert.Equal((page, place), (circle.Parent, circle.Transform.LocalPosition));
        Assert.Equal(0, stage.Manager.GetProductionCount());
    }

    SceneNode Add(string name)
    {
        var node = new SceneNode(name);
        node.SetParent(page, keepWorld: false);
        // A place other than zero, so that a circle put back without its position is noticed.
        node.AddRect().Anchored = new(40, 20);
        return node;
    }
}

/// <summary>Found by its name.</summary>
public sealed class ShortProduction : SkillProductionBase
{
    protected override System.Collections.IEnumerator Action()
    {
        // Keeps it running long enough to see scene control off, yet well within the 30 frames
        // stepped.
        yield return WaitFrame(5);
        Exit();
    }
}
