/*
 * Plays the motions of a small skeleton, written as JSON in File, and checks events, poses and
 * drawn corners. The constructor puts the plan on a SkeletonRenderer and writes the events of its
 * tracks to log; tests set motions, step the stage and read the arm's angle with Turn or the
 * corners with Draw. A frame is 1/60 s, and the first step after a motion is set shows it at its
 * set Time without moving on, so one second takes 61 steps. Lengths in the JSON are pixels, 100 to
 * one unit of the world.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class SkeletonTests : IDisposable
{
    /// <summary>An arm 100 pixels above the ground that holds a flag: half of it hangs on the hand.</summary>
    const string File = """
        {
          "bones": [ { "name": "root" }, { "name": "arm", "parent": "root", "y": 100 }, { "name": "hand", "parent": "arm", "x": 50 } ],
          "slots": [ { "name": "flag", "bone": "arm", "picture": "flag" }, { "name": "badge", "bone": "root" } ],
          "skins": [
            { "name": "base", "pictures": [
              { "slot": "flag", "name": "flag", "region": "flag", "x": 0, "y": 100, "points": [0, 0, 50, 0, 50, 20], "triangles": [0, 1, 2], "holds": [[1, 1], [2, 1], [1, 0.5, 2, 0.5]] },
              { "slot": "badge", "name": "star", "region": "flag", "x": 0, "y": 0 } ] } ],
          "motions": [
            { "name": "wave", "seconds": 1, "bones": { "arm": { "turn": [0, 0, 90, 90, 1, 90, 90, 90] } }, "slots": { "flag": { "alpha": [0, 0.5, 0, 0] } } },
            { "name": "rest", "also": ["idle"], "seconds": 0.5, "bones": { "arm": { "y": [0, 100, 0, 0] } } },
            { "name": "show", "seconds": 1, "slots": { "badge": { "pictures": [ { "time": 0.5, "picture": "star" } ] } }, "orders": [ { "time": 0, "slots": ["badge", "flag"] } ] },
            { "name": "breeze", "seconds": 1, "adds": true, "bones": { "arm": { "turn": [0, 10, 0, 0], "width": [0, 2, 0, 0] } } }
          ]
        }
        """;

    static readonly Atlas Drawing = new([new Sprite(new Texture(50, 20)) { Name = "flag" }], 0);

    readonly TestStage stage = new();
    readonly SkeletonRenderer figure;
    readonly MotionTracks tracks;
    readonly List<string> log = [];

    public SkeletonTests()
    {
        figure = new SceneNode("figure").AddComponent<SkeletonRenderer>();
        // Set before Tracks is read in the next line, for the tracks play the motions of this
        // plan.
        figure.Plan = SkeletonPlan.Read(Drawing, File);
        tracks = figure.Tracks!;
        tracks.Started += motion => log.Add($"{motion.Name} starts");
        tracks.Interrupted += motion => log.Add($"{motion.Name} is interrupted");
        tracks.Completed += motion => log.Add($"{motion.Name} is through");
        tracks.Ended += motion => log.Add($"{motion.Name} ends");
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Setting_a_motion_tells_both_at_once_and_the_old_one_ends_when_it_has_faded()
    {
        tracks.Set(0, "wave", loops: true);
        stage.Step(frames: 2);
        log.Clear();

        var rest = tracks.Set(0, "rest", loops: true);
        Assert.Equal(["wave is interrupted", "rest starts"], log);
        rest.MixSeconds = 0.1f;     // written after the call, and counts
        // 0.1 s is six frames: after five the log still has its two lines, and the sixth step adds
        // the end of wave.
        stage.Step(frames: 5);
        Assert.Equal(2, log.Count);
        stage.Step();

        Assert.Equal("wave ends", log[^1]);
    }

    [Fact]
    public void Motion_plays_through_once_or_every_round_and_its_last_pose_stays()
    {
        tracks.Set(0, "wave");
        tracks.Set(1, "rest", loops: true);
        log.Clear();

        stage.Step(frames: 61);
        // The loop of 0.5 s comes round in steps 31 and 61. In step 61 both motions are through,
        // and the lower track reports first.
        Assert.Equal(["rest is through", "wave is through", "rest is through"], log);
        stage.Step(frames: 10);

        Assert.Equal(90, Turn(), 0.01f);
        Assert.True(tracks.Current(0)!.IsComplete);
    }

    [Fact]
    public void Hidden_figure_moves_on_and_is_not_drawn()
    {
        var camera = new SceneNode("camera").AddComponent<Camera>();
        tracks.Set(0, "wave");
        figure.Enabled = false;

        stage.Step(frames: 61);

        Assert.Contains("wave is through", log);
        Assert.Equal(0, stage.Cameras.Collect(camera).Vertices.Length);
        figure.Enabled = true;
        // Three corners are the flag's one triangle; the badge has no picture here.
        Assert.Equal(3, stage.Cameras.Collect(camera).Vertices.Length);
    }

    [Fact]
    public void Motion_that_goes_round_for_days_still_moves()
    {
        // Around a million, neighbouring float values lie 0.0625 s apart, so adding a frame of
        // 1/60 s to a plain float would change nothing. Thirty frames past the first step must
        // still reach half the turn, 45 degrees.
        tracks.Set(0, "wave", loops: true).Time = 1_000_000;
        stage.Step(frames: 31);

        Assert.Equal(45, Turn(), 0.01f);
    }

    [Fact]
    public void Waiting_motions_follow_when_those_before_them_have_played_through()
    {
        tracks.Set(0, "rest");
        tracks.Add(0, "wave");
        // Due when wave has played its 1 s and another 0.5 s has gone: 0.5 + 1 + 0.5 = 2 s, near
        // step 121. The checks stand at steps 116 and 126. Idle is a second name of rest, and the
        // track reports the name it was given.
        tracks.Add(0, "idle", loops: true, delay: 0.5f);
        log.Clear();

        stage.Step(frames: 31);
        Assert.Equal(["rest is through", "rest is interrupted", "wave starts"], log);
        stage.Step(frames: 85);
        Assert.Equal("wave", tracks.Current(0)!.Name);
        stage.Step(frames: 10);

        Assert.Equal("idle", tracks.Current(0)!.Name);
    }

    [Fact]
    public void Motion_that_is_not_there_keeps_the_pose_and_is_through_with_the_next_step()
    {
        tracks.Set(0, "wave").Time = 0.5f;
        stage.Step();
        // An unknown name holds the pose and, though asked to loop, is through just once in twenty
        // steps.
        tracks.Set(0, "nowhere", loops: true);
        log.Clear();

        stage.Step(frames: 20);

        Assert.Equal(["nowhere is through"], log);
        Assert.Equal(45, Turn(), 0.01f);
        Assert.Contains("nowhere", Assert.Single(stage.LogLines));
    }

    [Fact]
    public void Change_of_motion_passes_through_the_poses_between()
    {
        tracks.Set(0, "wave").Time = 1;
        stage.Step(frames: 2);

        // Twelve frames of mixing. Rest does not turn the arm, so the angle goes from 90 back to
        // the plan's 0, and six steps are half of the way.
        tracks.Set(0, "rest", loops: true).MixSeconds = 0.2f;
        stage.Step(frames: 6);
        Assert.Equal(45, Turn(), 0.5f);
        stage.Step(frames: 7);

        Assert.Equal(0, Turn());
    }

    [Fact]
    public void Higher_tracks_take_over_only_what_they_move_and_breezes_add_to_it()
    {
        tracks.Set(0, "wave").Time = 1;
        tracks.Set(1, "breeze", loops: true);

        stage.Step(frames: 2);

        Assert.Equal(100, Turn(), 0.01f);
        // The hand is 50 pixels from the arm, 0.5 units, and breeze's width of 2 makes that 1. The
        // arm's own height of 1 is taken off M32 first.
        ref readonly var hand = ref figure.Skeleton!.PlaceOf(figure.Skeleton.FindBone("hand"));
        Assert.Equal(1, new Vector2(hand.M31, hand.M32 - 1).Length(), 0.001f);      // the arm is twice as long
    }

    [Fact]
    public void Points_follow_the_bones_that_hold_them_and_colours_their_slot()
    {
        figure.Transform.LocalScale = new Vector3(-1, 1, 1);
        figure.Skeleton!.Tint = new Color(1, 0, 0);
        tracks.Set(0, "wave").Time = 1;
        stage.Step();

        // Corner 1 hangs on the hand, which the turn of 90 degrees brings to (0, 150) pixels.
        // Corner 2 is (50, 20) from the arm and turns to (-20, 50), so it stands at (-0.2, 1.5),
        // and the mirrored node makes that 0.2. Arm and hand hold it by halves and agree, as the
        // hand has no turn of its own.
        var corners = Draw();

        Assert.Equal(new Vector3(0, 1, 0), corners[0].Position);
        Assert.Equal(0, Vector3.Distance(new(0, 1.5f, 0), corners[1].Position), 0.0001f);
        Assert.Equal(0, Vector3.Distance(new(0.2f, 1.5f, 0), corners[2].Position), 0.0001f);
        Assert.Equal(Vertex.Pack(new Color(1, 0, 0, 0.5f)), corners[0].Color);
    }

    [Fact]
    public void Slots_change_picture_and_order_with_the_motion_and_by_hand()
    {
        tracks.Set(0, "show").Time = 0.6f;
        stage.Step();
        // Four corners of the star and three of the flag. The flag begins at height 1, so a first
        // corner at 0 shows that the badge is now drawn before it.
        Assert.Equal(7, Draw().Length);
        Assert.Equal(0, Draw()[0].Position.Y);

        // A name that no picture has leaves the star in place, while null empties the slot, so the
        // star's four corners remain.
        figure.Skeleton!.SetPicture("badge", "nothing like that");
        figure.Skeleton.SetPicture("flag", null);
        stage.Step();
        Assert.Equal(4, Draw().Length);

        figure.Skeleton.ResetPicture("flag");
        stage.Step();
        Assert.Equal(7, Draw().Length);
    }

    [Fact]
    public void Follower_stands_on_its_bone_and_is_mirrored_with_the_skeleton()
    {
        var follower = new SceneNode("spark").AddComponent<BoneFollower>();
        (follower.Target, follower.Bone) = (figure, "hand");
        figure.Transform.Position = new Vector3(3, 0, 2);
        tracks.Set(0, "wave").Time = 1;
        stage.Step();
        Assert.Equal(new Vector3(3, 1.5f, 2), follower.Transform.Position);
        Assert.Equal(90, follower.Transform.LocalAngles.Z, 0.01f);

        figure.Transform.LocalScale = new Vector3(-1, 1, 1);
        follower.Follow();

        // With x mirrored, a turn of 270 degrees makes the x axis point up, as the bone does:
        // minus (cos 270, sin 270) is (0, 1).
        Assert.Equal(270, follower.Transform.LocalAngles.Z, 0.01f);
        Assert.Equal(-1, follower.Transform.LocalScale.X);
    }

    [Fact]
    public void Canvas_shows_the_skeleton_in_authored_pixels()
    {
        var image = new SceneNode("canvas").AddComponent<Canvas>().Node.AddComponent<SkeletonImage>();
        image.Plan = figure.Plan;
        var camera = new SceneNode("camera").AddComponent<Camera>();
        stage.Interface.Camera = camera;

        image.Tracks!.Set(0, "wave").Time = 1;
        stage.Step();

        var corners = stage.Cameras.Collect(camera).Vertices;
        var canvas = image.Transform;
        // The last three corners are the image's, and the middle one hangs on the hand, at (0,
        // 150) pixels. The figure itself still has its unmoved pose.
        Assert.Equal(0, Vector3.Distance(new(0, 150, 0), canvas.ToLocal(corners[^2].Position)), 0.01f);
    }

    [Fact]
    public void Ghosts_stay_where_the_skeleton_was_and_fade()
    {
        var ghosts = figure.Node.AddComponent<SkeletonGhosts>();
        (ghosts.Interval, ghosts.FadeSpeed, ghosts.Most) = (0.1f, 1, 3);
        stage.Step();
        figure.Transform.Position = new Vector3(5, 0, 0);
        // Half a second makes more than three ghosts at 0.1 s each, so the one left at x = 0 has
        // been pushed out.
        stage.Step(frames: 30);

        var list = new DrawList();
        ghosts.Draw(list, new SceneNode("camera").AddComponent<Camera>());

        Assert.Equal(3 * 3, list.Vertices.Length);
        Assert.All(list.Vertices.ToArray(), corner => Assert.True(corner.Position.X >= 5));
        // Older ghosts come first and have faded further, which makes their packed colour the
        // smaller number.
        Assert.True(list.Vertices[0].Color < list.Vertices[^1].Color);
    }

    [Fact]
    public void Damaged_file_is_told_by_what_is_wrong_in_it()
    {
        var broken = File.Replace("\"parent\": \"arm\"", "\"parent\": \"leg\"");

        var error = Assert.Throws<InvalidDataException>(() => SkeletonPlan.Read(Drawing, broken));

        Assert.Contains("leg", error.Message);
    }

    /// <summary>
    /// Angle of the arm's x axis in degrees, between -180 and 180, taken from the first row of its
    /// matrix.
    /// </summary>
    float Turn()
    {
        ref readonly var arm = ref figure.Skeleton!.PlaceOf(figure.Skeleton.FindBone("arm"));
        return MathF.Atan2(arm.M12, arm.M11) * 180 / MathF.PI;
    }

    /// <summary>
    /// Draws the figure alone, without the stage's cameras, and copies the corners out of the list.
    /// </summary>
    Vertex[] Draw()
    {
        var list = new DrawList();
        figure.Draw(list, new SceneNode("camera").AddComponent<Camera>());
        list.Finish();
        return list.Vertices.ToArray();
    }
}
