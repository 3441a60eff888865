/*
 * One figure is loaded and created in the constructor, and each test plays motions on it, steps
 * time and compares the callbacks noted in the shared log with what is expected by then. The waits
 * are chosen around the lengths of the motions: attack1 ends between 0.4 and 0.6 seconds, and
 * attack1 followed by attack2 between 0.75 and 0.9. Changing the figure's animation data therefore
 * means checking these times again.
 */
using Game.Chara;
using static Game.Chara.Motion.Id;

namespace Tests;

public sealed class MotionTests : IDisposable
{
    readonly CharaStage game = new();
    readonly CharaSprite figure;
    readonly List<string> log = [];

    public MotionTests()
    {
        game.Load(SetupInfo.Default with { CharaId = 1 });
        figure = CharaSprite.Create(1, null);
    }

    public void Dispose() => game.Dispose();

    Action Note(string text) => () => log.Add(text);

    string NameOn(Motion.Track track) => figure.GetSkeletonAnimation().Tracks!.Current((int)track)?.Name ?? "";

    /// <summary>
    /// Time passes as whole frames at 60 per second, so 0.15 is 9 frames. Rounding keeps a product
    /// just below a whole number from losing a frame.
    /// </summary>
    void Seconds(double seconds) => game.Stage.Step(frames: (int)Math.Round(seconds * 60));

    [Fact]
    public void A_motion_asked_for_at_once_is_played_before_it_calls_back()
    {
        figure.PlayMotion(ATTACK_1, Note("struck"));
        Seconds(0.4);
        Assert.Equal("attack1", NameOn(Motion.Track.MAIN));
        Assert.True(figure.IsPlayingMotion());
        Assert.Empty(log);

        Seconds(0.2);
        Assert.Equal(["struck"], log);
        Assert.False(figure.IsPlayingMotion());
        Assert.Equal("attack1", NameOn(Motion.Track.MAIN));      // the last pose stays
    }

    [Fact]
    public void Chained_motions_call_back_after_the_last()
    {
        figure.PlayMotion([ATTACK_1, ATTACK_2], Note("struck twice"));
        Seconds(0.75);
        Assert.Empty(log);

        Seconds(0.15);
        Assert.Equal(["struck twice"], log);
    }

    [Fact]
    public void Who_goes_round_with_a_motion_already_goes_on()
    {
        figure.PlayMotion(IDLING);
        Seconds(0.5);
        // The track entry is kept so that Assert.Same can tell a motion that goes on from one that
        // was started again under the same name.
        var idling = figure.GetSkeletonAnimation().Tracks!.Current(0);

        figure.PlayMotion(ENTRY, Note("idle"));     // has no motion of its own
        Seconds(0.05);

        Assert.Equal(["idle"], log);
        Assert.Same(idling, figure.GetSkeletonAnimation().Tracks!.Current(0));
    }

    [Fact]
    public void An_interrupted_motion_calls_back_and_the_next_one_is_waited_for()
    {
        figure.PlayMotion(ATTACK_1, Note("interrupted"));
        figure.PlayMotion(FLUTTER);
        Seconds(0.1);
        // Only 0.1 seconds have passed, too few for attack1 to end by itself, so its callback here
        // comes from being interrupted. The flutter runs on its own track and is not displaced by
        // the attack.
        figure.PlayMotion(ATTACK_2, Note("through"));
        Seconds(0.1);
        Assert.Equal(["interrupted"], log);
        Assert.Equal("blend-flutter", NameOn(Motion.Track.FLUTTER));

        Seconds(0.3);
        Assert.Equal(["interrupted", "through"], log);
    }

    [Fact]
    public void A_motion_that_the_figure_lacks_keeps_the_pose_and_is_over_at_once()
    {
        figure.PlayMotion(ATTACK_1);
        Seconds(0.6);
        figure.PlayMotion(JUMP, Note("jumped"));
        // A chain made wholly of motions the figure lacks calls back too, and the arm stays at the
        // 90 degrees where attack1 left it.
        figure.PlayMotion([POWER_UP, STEP_IN], Note("stepped in"));
        Seconds(0.1);

        Assert.Equal(["jumped", "stepped in"], log);
        Assert.Equal(90, ArmTurn(), 0.1);
    }

    [Fact]
    public void A_speed_counts_for_one_play_alone()
    {
        // At five times the speed attack1 fits into 0.15 seconds. Were the speed kept for the next
        // play, "slow" would be logged within the 0.4 seconds that follow.
        figure.PlayMotion(MotionDataBase.GetData(ATTACK_1) with { TimeScale = 5 }, Note("fast"));
        Seconds(0.15);
        figure.PlayMotion(ATTACK_1, Note("slow"));
        Seconds(0.4);
        Assert.Equal(["fast"], log);
    }

    [Fact]
    public void The_colour_animation_has_the_last_word_until_it_is_reset()
    {
        figure.GetColorAnim().LoopColor(Color.Black, 1);
        // This colour is set after the loop began, yet red reads 0.5 after half a second: the loop
        // overrides it until ResetColor.
        figure.SetColor(Color.Clear);
        Seconds(0.5);
        Assert.Equal(0.5, figure.GetColor().R, 0.05);

        figure.GetColorAnim().ResetColor();
        figure.SetColor(Color.Clear);
        Seconds(0.1);
        Assert.Equal(Color.Clear, figure.GetColor());
    }

    double ArmTurn()
    {
        // The turn is the angle of the first row of the bone's matrix, in degrees.
        var skeleton = figure.GetExt().GetSkeleton();
        ref readonly var arm = ref skeleton.PlaceOf(skeleton.FindBone("arm"));
        return Math.Atan2(arm.M12, arm.M11) * 180 / Math.PI;
    }
}
