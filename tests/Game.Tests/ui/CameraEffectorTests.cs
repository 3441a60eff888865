/*
 * Applies effects to a camera and follows them by stepping the stage, from running through
 * finished to an effect that doesn't exist.
 */
using Game.UI;

namespace Tests;

public sealed class CameraEffectorTests
{
    const int Fade = 1, Tint = 2;

    [Fact]
    public void An_effect_runs_its_time_and_stays_until_the_next_one()
    {
        using var stage = new TestStage();
        var (fade, tint) = (new Material(), new Material());
        // Gives only this material the property for elapsed time; tint goes without.
        fade.Set("_ElapsedTime", 0);
        var camera = new SceneNode("camera").AddComponent<Camera>();
        var effector = camera.Node.AddComponent<CameraEffector>();
        effector.SetMaterialMap(new() { [Fade] = fade, [Tint] = tint });

        Assert.True(effector.IsFinishedDuration);
        effector.Apply(Fade, Color.Black, seconds: 0.5f);
        // Half a second is 30 steps at 60 a second: 29 are too few, and 31 give 0.517 seconds,
        // within the range below.
        stage.Step(29);
        Assert.False(effector.IsFinishedDuration);
        stage.Step(2);
        Assert.True(effector.IsFinishedDuration);
        Assert.Same(fade, camera.AfterDrawing);
        Assert.InRange(fade.GetFloat("_ElapsedTime"), 0.5f, 0.53f);

        // A material that doesn't ask for the time comes to its end, too.
        effector.Apply(Tint, Color.White, seconds: 0.1f);
        stage.Step(7);
        Assert.True(effector.IsFinishedDuration);

        // No material belongs to this number, so the previous one must also be taken off the
        // camera.
        effector.Apply(404);
        Assert.False(effector.CanApply);
        Assert.Null(camera.AfterDrawing);
    }
}
